import NiceModal from '@ebay/nice-modal-react';
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dropdown } from '.';

jest.useFakeTimers();
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

const UNITS = [
  { label: 'Minute', value: 'minute' },
  { label: 'Day', value: 'day' },
];

test.each([
  ['Done hands over the chosen option', 'Day', 'Done', [['day']]],
  ['Done without a choice hands over what the field holds', undefined, 'Done', [['minute']]],
  ['Cancel hands over nothing', 'Day', 'Cancel', []],
])('%s', async (_case, option, answer, handedOver) => {
  const onChangeValue = jest.fn();
  render(
    <BottomSheetModalProvider>
      <NiceModal.Provider>
        <Dropdown options={UNITS} value="minute" onChangeValue={onChangeValue} />
      </NiceModal.Provider>
    </BottomSheetModalProvider>,
  );
  fireEvent.press(screen.getByText('Minute'));
  await settle();
  if (option) fireEvent.press(screen.getByText(option));
  fireEvent.press(screen.getByText(answer));
  await settle();
  expect(onChangeValue.mock.calls).toEqual(handedOver);
});
