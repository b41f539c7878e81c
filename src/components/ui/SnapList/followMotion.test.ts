import { followMotion } from './followMotion.web';

test('a list that a key has just sent on is not called back to the page that it leaves', () => {
  jest.useFakeTimers();
  Object.assign(window, { addEventListener: () => {} });
  const list = Object.assign(new EventTarget(), {
    scrollLeft: 390,
    scrollWidth: 1170,
    offsetWidth: 390,
    style: { removeProperty: () => {} },
    getClientRects: () => [{}],
    scroll: jest.fn(),
  });
  const tell = jest.fn();
  const snapPoints = () => [0, 390, 780];
  const options = { horizontal: true, isFromRight: false, isDraggable: false, snapPoints, tell };
  followMotion(list as unknown as HTMLElement, options);

  list.dispatchEvent(new Event('scroll'));
  list.scrollLeft = 424; // the browser tells of it with its next picture
  jest.advanceTimersByTime(150);
  expect(list.scroll).not.toHaveBeenCalled();

  list.scrollLeft = 780;
  list.dispatchEvent(new Event('scroll'));
  jest.advanceTimersByTime(150);
  expect(tell.mock.calls).toEqual([['rest']]);
});
