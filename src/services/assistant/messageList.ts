import type { ConciergeMessagesPage } from './assistantApi';
import type { ConciergeMessage } from './types';

/** Whether the whole answer holds what was heard of it, from which pieces may be missing. */
function hasHeard(heard: string, whole: string) {
  let place = 0;
  for (const letter of whole) if (heard.startsWith(letter, place)) place += letter.length;
  return place === heard.length;
}

/** Whether a message that was written here is this one of the history, which has an id of its own for it. */
function isSame(here: ConciergeMessage, stored: ConciergeMessage) {
  if (here.id === stored.id) return true;
  if (!here.isLocal || here.role !== stored.role) return false;
  const request = stored.metadata?.request_id;
  if (request) return request === here.metadata?.request_id;
  // the history doesn't always tell which request a message belongs to
  return here.role === 'human'
    ? here.message === stored.message
    : hasHeard(here.message, stored.message);
}

const isIn = (page: ConciergeMessage[]) => (here: ConciergeMessage) =>
  page.some((stored) => isSame(here, stored));

export interface MessageList {
  /** The newest first. */
  messages: ConciergeMessage[];
  /** Where older ones begin; the empty text when there are none. */
  next: string;
}

/** The list with an older page behind it. */
export const withOlder = (list: MessageList, page: ConciergeMessagesPage): MessageList => ({
  messages: [
    ...list.messages,
    ...page.messages.filter((stored) => !list.messages.some((here) => isSame(here, stored))),
  ],
  next: page.next,
});

/**
 * The list with its newest page read anew. What the service doesn't know yet stays, and so do the older
 * pages, as long as there is no gap.
 */
export function withNewest(list: MessageList, page: ConciergeMessagesPage): MessageList {
  const oldest = page.messages.at(-1);
  const end = oldest ? list.messages.findIndex((here) => isSame(here, oldest)) + 1 : 0;
  const older = end ? list.messages.slice(end) : [];
  const unknown = list.messages
    .slice(0, end || undefined)
    .filter((here) => here.isLocal && !isIn(page.messages)(here));
  return {
    messages: [...unknown, ...page.messages, ...older],
    next: older.length > 0 ? list.next : page.next,
  };
}
