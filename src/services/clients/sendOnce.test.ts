import { sendOnce } from './sendOnce';

/** A server that keeps what it is sent, and may lose its answer or never hear of it. */
function order(...faults: ('answerLost' | 'requestLost' | 'refused' | undefined)[]) {
  const kept: string[] = [];
  let isReachable = true;
  const buy = sendOnce({
    wishOf: (thing: string) => thing,
    before: () => kept.length,
    send: async (thing) => {
      const fault = faults.shift();
      if (fault === 'refused') throw new Error('no');
      if (fault !== 'requestLost') kept.push(thing);
      if (fault) throw new Error('lost');
      return kept.length;
    },
    find: async (thing, before) => {
      if (!isReachable) throw new Error('lost');
      return kept.indexOf(thing, before) + 1 || undefined;
    },
    isRefusal: (error) => (error as Error).message === 'no',
  });
  const press = (thing = 'mug') => buy(thing).catch((error: Error) => error.message);
  return { kept, press, reach: (is: boolean) => (isReachable = is) };
}

test('two presses are one wish, and a later one is another', async () => {
  const { kept, press } = order();
  expect(await Promise.all([press(), press(), press('tea')])).toEqual([1, 1, 2]);
  expect(await press()).toBe(3);
  expect(kept).toEqual(['mug', 'tea', 'mug']);
});

test.each([
  ['an act that counted is found', 'answerLost', [1, 2], ['mug', 'mug']],
  ['one that did not can be tried again', 'requestLost', ['lost', 1], ['mug']],
  ['a refusal is no doubt', 'refused', ['no', 1], ['mug']],
] as const)('after a lost answer %s', async (_case, fault, answers, bought) => {
  const { kept, press } = order(fault);
  expect([await press(), await press()]).toEqual(answers);
  expect(kept).toEqual(bought);
});

test('while nobody can tell, nothing is sent again', async () => {
  const { kept, press, reach } = order('answerLost');
  reach(false);
  expect([await press(), await press()]).toEqual(['lost', 'lost']);
  reach(true);
  expect(await press()).toBe(1);
  expect(kept).toEqual(['mug']);
});
