import NiceModal from '@ebay/nice-modal-react';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ConfirmModal } from '@/components/confirm/ConfirmModal';
import { MarkAllReadSheet } from '@/screens/notification/MarkAllReadSheet';
import { SatisfactionFeedbackModal } from '@/screens/notification/SatisfactionFeedbackModal';
import { useCodePushStore } from '@/services/updates/codePushStore';
import { useAppStore } from '@/stores/appStore';
import { useDemoShop } from '@/testing/demoShop';
import { openScreen } from '@/testing/openScreen';
import { ModalUpdateApp } from './update/ModalUpdateApp';

const demo = useDemoShop();
const confirm = jest.fn();
const download = jest.fn(async () => ({ label: 'v2', install: async () => {} }));
const sent = (path: string) => () => demo.requests({ path }).length;

test.each([
  {
    button: 'Remove',
    open: () => NiceModal.show(ConfirmModal, { title: 'Remove?', onConfirm: confirm }),
    count: () => confirm.mock.calls.length,
  },
  {
    button: 'Submit',
    open: () => NiceModal.show(SatisfactionFeedbackModal, { is_enabled: true } as never),
    count: sent('feedback'),
  },
  { button: 'OK', open: () => NiceModal.show(MarkAllReadSheet), count: sent('update-all-read') },
  {
    button: 'Update now',
    open: () => {
      useCodePushStore.setState({ versionUpdate: { label: 'v2', download } as never });
      return NiceModal.show(ModalUpdateApp);
    },
    count: () => download.mock.calls.length,
  },
])('"$button", pressed twice, counts once', async ({ button, open, count }) => {
  useAppStore.getState().setDeviceToken('token');
  await openScreen(() => null);
  await act(async () => void open());
  const press = await screen.findByText(button);
  // an eager finger is faster than the next drawing
  await act(async () => {
    fireEvent.press(press);
    fireEvent.press(press);
  });
  await act(() => new Promise((done) => setTimeout(done, 200)));
  expect(count()).toBe(1);
});
