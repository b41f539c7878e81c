import { accessories } from './accessories';
import { bath } from './bath';
import { clothing } from './clothing';
import { gifts } from './gifts';
import { kitchen } from './kitchen';
import { living } from './living';

/** The whole range, in the order in which it came into the shop. */
export const range = [...clothing, ...accessories, ...kitchen, ...living, ...bath, ...gifts];
