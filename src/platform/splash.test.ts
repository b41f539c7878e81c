import { Image } from 'expo-image';
import { DynamicSplash } from './splash';

test('the picture of the next start lets those of this one load first', () => {
  jest.useFakeTimers();
  const load = jest.spyOn(Image, 'prefetch').mockResolvedValue(true);
  DynamicSplash.downLoadSplash('https://files.example/splash.png');
  jest.advanceTimersByTime(5000);
  expect(load).not.toHaveBeenCalled();
  jest.runAllTimers();
  expect(load).toHaveBeenCalled();
});
