import type { sayAloud as phone } from './sayAloud';

/** Browsers read out what has the role "alert" by themselves, and what is `aria-live`. */
export const sayAloud: typeof phone = () => undefined;
