import { sseService } from './sseService';
import type { ConciergeStreamEvent } from './types';

const REST_BEFORE_RETRY = 3000;
/** How often a stream that breaks is opened again, until somebody asks for it anew. */
const RETRIES = 3;

interface Listener {
  onMessage: (event: ConciergeStreamEvent | string) => void;
  onOpen: () => void;
  onLost: () => void;
}

/** Follows the assistant's answers, also when their stream breaks. */
export function keepListening({ onMessage, onOpen, onLost }: Listener) {
  let state: 'closed' | 'opening' | 'open' = 'closed';
  let address = '';
  let retries = 0;
  let rest: ReturnType<typeof setTimeout> | undefined;

  function connect(cid: string) {
    clearTimeout(rest);
    state = 'opening';
    address = cid;
    sseService.connectToChatStream(cid, {
      onMessage,
      onOpen: () => {
        state = 'open';
        onOpen();
      },
      onError: () => {
        state = 'closed';
        onLost();
        if (retries >= RETRIES) return;
        retries += 1;
        rest = setTimeout(connect, REST_BEFORE_RETRY, cid);
      },
    });
  }

  return {
    /** Opens the stream unless it is there, and tells whether it was. */
    open(cid: string) {
      retries = 0;
      if (state === 'closed') connect(cid);
      return state === 'open';
    },
    /** For a stream that has been silent for long: it may have died without a word. */
    renew() {
      if (address) connect(address);
    },
    close() {
      clearTimeout(rest);
      state = 'closed';
      sseService.disconnect();
    },
  };
}
