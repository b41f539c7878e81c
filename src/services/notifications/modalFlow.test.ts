import NiceModal from '@ebay/nice-modal-react';
import { modalFlow } from './modalFlow';

jest.useFakeTimers();
const show = jest.spyOn(NiceModal, 'show').mockResolvedValue(undefined);
const shown = () => show.mock.calls.map(([modal]) => modal);
/** The modal in front leaves, and says so this many times. */
const leave = (times = 1) => {
  const { onRequestNextModal } = show.mock.lastCall![1] as { onRequestNextModal: () => void };
  for (let time = 0; time < times; time += 1) onRequestNextModal();
};

test('prompts come one after the other, none twice, however often one says that it leaves', () => {
  modalFlow.add('permission');
  modalFlow.add('discount', 'campaign');
  modalFlow.add('discount', 'campaign');
  modalFlow.add('news');
  expect(shown()).toEqual(['permission']);
  leave(2);
  jest.advanceTimersByTime(500);
  expect(shown()).toEqual(['permission', 'discount']);
  jest.advanceTimersByTime(5000);
  expect(shown()).toHaveLength(2);
  leave();
  jest.advanceTimersByTime(500);
  expect(shown()).toEqual(['permission', 'discount', 'news']);
  leave();
});

test('a prompt waits for the answer to what the phone itself asks', async () => {
  show.mockClear();
  let answer = () => {};
  modalFlow.ask(() => new Promise<void>((done) => (answer = done)));
  modalFlow.add('permission');
  await jest.advanceTimersByTimeAsync(5000);
  expect(shown()).toEqual([]);
  answer();
  await jest.advanceTimersByTimeAsync(500);
  expect(shown()).toEqual(['permission']);
});
