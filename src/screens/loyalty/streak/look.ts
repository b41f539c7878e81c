import { SCREEN_WIDTH } from '@/config/constants';

/** The card's own colour, whatever the merchant's. */
export const AMBER = '#FEBC1F';
/** A little taller than wide on a phone; large text may need more. */
export const CARD_HEIGHT = Math.min(SCREEN_WIDTH - 32, 420) / 0.9;
