import type { ReactElement } from 'react';

/** Around the screen of a tab. A phone itself keeps people out of tabs that are not in front. */
export const TabLayout = ({ children }: { children: ReactElement }) => children;
