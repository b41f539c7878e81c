import { render, screen } from '@testing-library/react-native';
import { Text, useWindowDimensions } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';
import { PhoneWindow } from './PhoneWindow';

const Width = () => <Text>{useWindowDimensions().width} wide</Text>;

/** The frame is laid out by the phone; React Native tells of no new window. */
const draw = (width: number, height: number) => (
  <SafeAreaFrameContext.Provider value={{ x: 0, y: 0, width, height }}>
    <PhoneWindow />
    <Width />
  </SafeAreaFrameContext.Provider>
);

test('pages get wider with an iPhone that is unfolded, and narrower when it is closed', () => {
  const { rerender } = render(draw(466, 678));
  screen.getByText('466 wide');
  rerender(draw(951, 669));
  screen.getByText('951 wide');
  rerender(draw(466, 678));
  screen.getByText('466 wide');
});
