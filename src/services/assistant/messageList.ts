import type { ConciergeMessagesPage } from './assistantApi';
import type { ConciergeMessage } from './types';

/** Whether the whole answer holds what was heard of it, from which pieces may be missing. */
function hasHeard(heard: string, whole: string) {
  let place = 0;
  for (const letter of whole) if (heard.startsWith(letter, place)) place += letter.length;
  return place === heard.length;
}

/** Whether a message that was written here is this one of the history, which has an id of its own for it. */
function isLike(here: ConciergeMessage, stored: ConciergeMessage) {
  if (!here.isLocal || here.role !== stored.role) return false;
  const request = stored.metadata?.request_id;
  if (request) return request === here.metadata?.request_id;
  // the history doesn't always tell which request a message belongs to
  return here.role === 'human'
    ? here.message === stored.message
    : hasHeard(here.message, stored.message);
}

/** Who is known by their id is nobody else: the first letters of an answer are found in any other. */
function sameness(messages: ConciergeMessage[]) {
  const ids = new Set(messages.map(({ id }) => id));
  return (stored: ConciergeMessage) => (here: ConciergeMessage) =>
    ids.has(stored.id) ? here.id === stored.id : isLike(here, stored);
}

export interface MessageList {
  /** The newest first. */
  messages: ConciergeMessage[];
  /** Where older ones begin; the empty text when there are none. */
  next: string;
}

/** The list with an older page behind it. */
export function withOlder({ messages }: MessageList, page: ConciergeMessagesPage): MessageList {
  const isSame = sameness(messages);
  const older = page.messages.filter((stored) => !messages.some(isSame(stored)));
  return { messages: [...messages, ...older], next: page.next };
}

/**
 * The list with its newest page read anew. What the service doesn't know yet stays, and so do the older
 * pages, as long as there is no gap.
 */
export function withNewest(list: MessageList, page: ConciergeMessagesPage): MessageList {
  const isSame = sameness(list.messages);
  const oldest = page.messages.at(-1);
  const end = oldest ? list.messages.findIndex(isSame(oldest)) + 1 : 0;
  const older = end ? list.messages.slice(end) : [];
  const unknown = list.messages
    .slice(0, end || undefined)
    .filter((here) => here.isLocal && !page.messages.some((stored) => isSame(stored)(here)));
  return {
    messages: [...unknown, ...page.messages, ...older],
    next: older.length > 0 ? list.next : page.next,
  };
}
