import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { ActionSheet, type ActionSheetProps } from './ActionSheet';
import type { BottomSheetRef } from './BottomSheet';

jest.useFakeTimers();

const save = { title: 'Save' };

test.each<[string, Omit<ActionSheetProps, 'modalRef'>, string, number]>([
  ['a row closes the sheet', { items: [save] }, 'Save', 1],
  ['a row may keep it open', { items: [{ ...save, autoCloseModal: false }] }, 'Save', 0],
  ['all rows may keep it open', { items: [save], autoClose: false }, 'Save', 0],
  ['Cancel closes it all the same', { items: [save], autoClose: false }, 'Cancel', 1],
  ['a disabled row does nothing', { items: [{ ...save, disable: true }] }, 'Save', 0],
])('%s', async (_case, props, row, closings) => {
  const sheet = createRef<BottomSheetRef>();
  const onDismiss = jest.fn();
  render(
    <BottomSheetModalProvider>
      <ActionSheet {...props} modalRef={sheet} onDismiss={onDismiss} />
    </BottomSheetModalProvider>,
  );
  act(() => sheet.current?.show());
  await act(() => jest.advanceTimersByTimeAsync(1000));
  fireEvent.press(screen.getByText(row));
  expect(onDismiss).toHaveBeenCalledTimes(closings);
});
