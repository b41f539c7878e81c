import { useShallow } from 'zustand/react/shallow';

/** The record that was given first, as long as each member of the later ones is the same. */
export const useSame = <T extends object>(record: T): T => useShallow((given: T) => given)(record);
