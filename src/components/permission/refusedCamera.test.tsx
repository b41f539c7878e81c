import NiceModal from '@ebay/nice-modal-react';
import { act, renderAsync, screen } from '@testing-library/react-native';
import { lazy, Suspense, type ReactNode } from 'react';
import { MODAL_IDS } from '@/config/modalIds';
import { PermissionDeniedSheet } from './PermissionDeniedSheet';
import { useCameraPermission } from './useCameraPermission';

jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('@/testing/openSheets'));
jest.mock('@/platform/camera', () => ({
  cameraPermission: { read: async () => 'unasked', ask: async () => 'denied' },
}));

function Camera() {
  useCameraPermission({ titlePermission: 'No camera' });
  return null;
}
const page = (child?: ReactNode) => <NiceModal.Provider>{child}</NiceModal.Provider>;

test('whoever has left the camera is not told of it, also when the sheet’s code comes later', async () => {
  const fetching = new Promise((done) => setTimeout(done, 50));
  const Sheet = lazy(() => fetching.then(() => ({ default: PermissionDeniedSheet })));
  NiceModal.register(MODAL_IDS.PermissionDeniedSheet, (props: { id: string }) => (
    <Suspense>
      <Sheet title="" message="" {...props} />
    </Suspense>
  ));
  const { rerenderAsync } = await renderAsync(page(<Camera />));
  await rerenderAsync(page());
  await act(() => new Promise((done) => setTimeout(done, 100)));
  expect(screen.queryByText('No camera')).toBeNull();
});
