import type { onCrash as phone } from './onCrash';

/** No error ends a page. */
export const onCrash: typeof phone = () => {};
