import { firstTexts } from './first';
import { lateTexts } from './late';

type LateTexts = typeof lateTexts;

/**
 * The English texts, there from the first frame on. They also stand in for whatever a translation
 * lacks. The empty ones name content that each merchant writes for their own shop.
 */
export const englishResources = { ...firstTexts, ...lateTexts };

/** Fetches what is still missing from them: nothing on a phone. */
export const fetchLateTexts: undefined | (() => Promise<LateTexts>) = undefined;
