import NiceModal from '@ebay/nice-modal-react';

/** Milliseconds between two modals. */
const PAUSE = 500;

interface Entry {
  show: (turn: { onRequestNextModal: () => void }) => Promise<unknown>;
  key?: string;
}
let queue: Entry[] = [];
let isShowing = false;

function showNext() {
  const [entry] = queue;
  if (isShowing || !entry) return;
  isShowing = true;
  const onRequestNextModal = () => {
    if (queue[0] !== entry) return; // it has said so before
    queue = queue.slice(1);
    isShowing = false;
    setTimeout(showNext, PAUSE);
  };
  entry.show({ onRequestNextModal }).catch(onRequestNextModal);
}

/** Modals that come up by themselves wait here for one another. Each calls `onRequestNextModal` when it leaves. */
export const modalFlow = {
  /** Takes one of `MODAL_IDS`. A key keeps a modal from waiting twice. */
  add(modal: string, key?: string) {
    if (key && queue.some((entry) => entry.key === key)) return;
    queue.push({ show: (turn) => NiceModal.show(modal, turn), key });
    showNext();
  },
  /** What the phone itself asks would stand on top of them: it takes its turn as well. */
  ask(question: () => Promise<unknown>) {
    queue.push({ show: ({ onRequestNextModal }) => question().then(onRequestNextModal) });
    showNext();
  },
};
