import { withNewest } from './messageList';
import type { ConciergeMessage } from './types';

const stored = (id: string, role: 'human' | 'assistant', message: string): ConciergeMessage => ({
  id,
  role,
  message,
});
const here = (role: 'human' | 'assistant', message: string): ConciergeMessage => ({
  ...stored(`here-${message}`, role, message),
  metadata: { request_id: 'first' },
  isLocal: true,
});

test('a history that names no requests replaces what was heard of it, with gaps or without', () => {
  const messages = [here('assistant', 'We have red mugs.'), here('human', 'Mugs?')];
  const history = [
    stored('2', 'assistant', 'We have green and red mugs.'),
    stored('1', 'human', 'Mugs?'),
  ];
  const list = { messages: [here('human', 'And tea?'), ...messages], next: '' };
  expect(withNewest(list, { messages: history, next: '' }).messages).toEqual([
    here('human', 'And tea?'),
    ...history,
  ]);
});

test('an answer that has just begun is no message of the history, whatever that begins with', () => {
  const history = [stored('2', 'human', 'Mugs?'), stored('1', 'assistant', 'Hello! What is it?')];
  const messages = [here('assistant', 'He'), ...history];
  expect(withNewest({ messages, next: '' }, { messages: history, next: '' }).messages).toEqual(
    messages,
  );
});
