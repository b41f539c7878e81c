import type { streakGifts } from '../../../data/loyalty/games';
import { kept } from '../../../state';

/** What merchants choose in the loyalty app's settings, and what only a test would choose. */
interface Choice {
  /** The look of the check-in: "template_1" to "template_4" or "legacy". */
  template: string;
  /** The number of items on the wheel. */
  wheel: number;
  /** The item that the next spins stop at, counted from 0; else chance decides. */
  stopsAt?: number;
  /** What a full streak gives. */
  streak: keyof typeof streakGifts;
}

export const chosen = () =>
  kept('loyalty games', (): Choice => ({
    template: 'template_1',
    wheel: 8,
    streak: 'free_product',
  }));

/** `playWith({ wheel: 3, stopsAt: 2 })`: until the demo is reset. */
export const playWith = (choice: Partial<Choice>) => void Object.assign(chosen(), choice);
