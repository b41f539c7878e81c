import { mergeChunk } from './mergeChunk';
import type { ConciergeMessage } from './types';

const message = (role: 'human' | 'assistant', text: string, request_id: string) =>
  ({ id: text, role, message: text, metadata: { request_id } }) as ConciergeMessage;
const talk = [
  message('human', 'And tea?', 'second'),
  message('assistant', 'We have', 'first'),
  message('human', 'Mugs?', 'first'),
];

test.each([
  ['a piece that names no request answers the latest', '', ['Yes', 'And tea?', 'We have', 'Mugs?']],
  [
    'one that names an earlier request joins its answer',
    'first',
    ['And tea?', 'We haveYes', 'Mugs?'],
  ],
  [
    'one of a request from elsewhere begins an answer',
    'other',
    ['Yes', 'And tea?', 'We have', 'Mugs?'],
  ],
])('%s', (_case, request_id, texts) => {
  const merged = mergeChunk(talk, { message: 'Yes', metadata: { request_id } }, 'second');
  expect(merged.map((each) => each.message)).toEqual(texts);
});

test('an answer that comes late stands behind its question', () => {
  const [later, , earlier] = talk as [ConciergeMessage, ConciergeMessage, ConciergeMessage];
  const merged = mergeChunk(
    [later, earlier],
    { message: 'Yes', metadata: { request_id: 'first' } },
    'second',
  );
  expect(merged.map((each) => each.message)).toEqual(['And tea?', 'Yes', 'Mugs?']);
});
