import { Image } from 'expo-image';
import { DynamicSplash } from './splash';

const load = jest.spyOn(Image, 'prefetch').mockResolvedValue(true);
beforeEach(() => {
  jest.useFakeTimers();
  load.mockClear();
});

test('the picture of the next start lets those of this one load first', () => {
  DynamicSplash.downLoadSplash('https://files.example/splash.png');
  jest.advanceTimersByTime(5000);
  expect(load).not.toHaveBeenCalled();
  jest.runAllTimers();
  expect(load).toHaveBeenCalled();
});

test('whoever left before it came gets it at once the next time', () => {
  const leave = DynamicSplash.downLoadSplash('https://files.example/other.png');
  jest.advanceTimersByTime(5000);
  leave();
  DynamicSplash.downLoadSplash('https://files.example/other.png');
  jest.advanceTimersByTime(0);
  expect(load).toHaveBeenCalled();
});
