import { createPersistStore } from './createStore';

interface PictureRatiosState {
  /** Width to height, by the picture's address; the latest last. */
  ratios: Record<string, number>;
  keepRatio(address: string, ratio: number): void;
}

const REMEMBERED = 200;

/** Pictures that give their boxes a height: with it known, a page stands still from its first moment. */
export const usePictureRatiosStore = createPersistStore<PictureRatiosState>(
  'pictureRatios',
  (set, get) => ({
    ratios: {},
    keepRatio(address, ratio) {
      const { [address]: known = 0, ...others } = get().ratios;
      if (Math.abs(known / ratio - 1) < 0.01) return; // other sizes of a picture differ by a hair
      const kept = [...Object.entries(others), [address, ratio] as const].slice(-REMEMBERED);
      set({ ratios: Object.fromEntries(kept) });
    },
  }),
);
