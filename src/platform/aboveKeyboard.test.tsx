import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Platform, StyleSheet, Text, View } from 'react-native';

const { prototype }: { prototype: { measure: jest.Mock } } = View;

test('on Android no gap stays when the keyboard has gone', async () => {
  Platform.OS = 'android';
  const { AboveKeyboard } = await import('./KeyboardRoom');
  const place = [0, 0, 390, 716, 0, 80]; // down to the phone's lower bar, at 796
  prototype.measure.mockImplementation((tell: (...numbers: number[]) => void) => tell(...place));
  render(
    <AboveKeyboard keyboardVerticalOffset={8}>
      <Text>field</Text>
    </AboveKeyboard>,
  );
  const lost = () => StyleSheet.flatten(screen.root.props.style).paddingBottom;
  const tell = (event: string, screenY: number) =>
    act(async () => void DeviceEventEmitter.emit(event, { endCoordinates: { screenY } }));

  await tell('keyboardDidShow', 500);
  expect(lost()).toBe(304);
  await tell('keyboardDidHide', 772); // what lies between the phone's bars
  expect(lost()).toBe(0);
});
