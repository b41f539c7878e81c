import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { BottomSheet, type BottomSheetRef } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['before it was ever shown', (sheet: BottomSheetRef) => sheet.dismiss()],
  [
    'before it had opened',
    (sheet: BottomSheetRef) => {
      sheet.show();
      sheet.dismiss();
    },
  ],
])('a sheet dismissed %s opens the next time', (_case, begin) => {
  const sheet = createRef<BottomSheetRef>();
  render(
    <BottomSheetModalProvider>
      <BottomSheet ref={sheet} title="Sizes">
        <Text>Large</Text>
      </BottomSheet>
    </BottomSheetModalProvider>,
  );
  act(() => begin(sheet.current!));
  act(() => sheet.current!.show());
  act(() => jest.runOnlyPendingTimers());
  expect(screen.getByText('Large')).toBeTruthy();
});
