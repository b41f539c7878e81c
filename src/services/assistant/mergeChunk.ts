import { getUniqueId } from '@/utils/getUniqueId';
import type { ConciergeMessage, ConciergeStreamEvent } from './types';

const requestOf = (message?: ConciergeMessage) => message?.metadata?.request_id;

/** Which request a piece of an answer belongs to: one that names none, to the latest. */
export const requestOfChunk = ({ metadata }: ConciergeStreamEvent, latest = '') =>
  metadata?.request_id || latest;

/** Puts a piece into the answer that it belongs to, or begins that one. The newest message comes first. */
export function mergeChunk(
  messages: ConciergeMessage[],
  chunk: ConciergeStreamEvent,
  latest?: string,
): ConciergeMessage[] {
  const request_id = requestOfChunk(chunk, latest);
  const text = chunk.message ?? '';
  const isLast = chunk.metadata?.last_chunk;
  const [newest] = messages;
  // the history doesn't always tell which request its newest message belongs to
  const isNewestOpen = Boolean(newest) && !requestOf(newest);
  const isFor = (message: ConciergeMessage, role: string) =>
    message.role === role &&
    (requestOf(message)
      ? requestOf(message) === request_id
      : isNewestOpen && message === newest && (role === 'human' || request_id !== latest));

  const place = messages.findIndex((message) => isFor(message, 'assistant'));
  const known = messages[place];
  if (known) {
    const grown: ConciergeMessage = {
      ...known,
      message: known.message + text,
      metadata: { ...(isLast ? chunk.metadata : known.metadata), request_id },
    };
    return messages.with(place, grown);
  }

  const begun: ConciergeMessage = {
    id: request_id || getUniqueId(),
    role: 'assistant',
    message: text,
    metadata: { ...(isLast && chunk.metadata), request_id },
    isLocal: true,
  };
  const asked = messages.findIndex((message) => isFor(message, 'human'));
  const question = messages[asked];
  if (!question) return [begun, ...messages];
  const { trouble: _, ...answered } = question;
  return messages.toSpliced(asked, 1, begun, {
    ...answered,
    metadata: { ...answered.metadata, request_id },
  });
}
