import { createContext } from 'react';

/** True where Quenlo's own look counts, not the shop's: on merchants' screens, and in what lies over them. */
export const OwnLook = createContext(false);
