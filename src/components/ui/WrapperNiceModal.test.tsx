import NiceModal from '@ebay/nice-modal-react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { WrapperNiceModal } from './WrapperNiceModal';

const Offer = NiceModal.create(() => (
  <WrapperNiceModal title="Offer">
    <Text>Ten percent off</Text>
  </WrapperNiceModal>
));
const show = () => act(() => void NiceModal.show(Offer));
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a closed modal is removed once it is out of sight, unless it is shown again before', () => {
  render(<NiceModal.Provider />);
  show();
  fireEvent.press(screen.getByLabelText('Close'));
  wait(400);
  show();
  wait(1000);
  screen.getByText('Ten percent off');

  fireEvent.press(screen.getByLabelText('Close'));
  wait(600);
  expect(screen.queryByText('Ten percent off')).toBeNull();
  show();
  screen.getByText('Ten percent off');
});
