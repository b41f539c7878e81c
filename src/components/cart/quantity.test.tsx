import NiceModal from '@ebay/nice-modal-react';
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CartItemAttributes } from './CartItemAttributes';
import { QuantityButton } from './QuantityButton';

jest.useFakeTimers();
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

const choose = async (option: string) => {
  fireEvent.press(screen.getByText(/^Quantity \d/));
  await settle();
  fireEvent.press(screen.getByRole('radio', { name: option }));
  fireEvent.press(screen.getByText('Done'));
  await settle();
};

test('a chosen quantity is passed on and shown; a removal is only passed on', async () => {
  const onChange = jest.fn();
  render(
    <BottomSheetModalProvider>
      <NiceModal.Provider>
        <QuantityButton quantity={14} allowRemove onChangeQuantity={onChange} />
      </NiceModal.Provider>
    </BottomSheetModalProvider>,
  );
  await choose('3');
  screen.getByText('Quantity 3');
  await choose('Remove');
  screen.getByText('Quantity 3');
  await choose('14');
  expect(onChange.mock.calls).toEqual([[3], [0], [14]]);
});

test('of a line’s attributes only the shopper’s own are shown', () => {
  const keys = ['Engraving', '_kelvo_trigger', 'gift_note'];
  render(<CartItemAttributes attributes={keys.map((key) => ({ key, value: `My ${key}` }))} />);
  expect(screen.getAllByText(/My/).map(({ props }) => props.children)).toEqual(['My Engraving']);
});
