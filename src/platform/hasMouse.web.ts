import type * as phone from './hasMouse';

export const hasMouse: typeof phone.hasMouse = matchMedia('(pointer: fine)').matches;
