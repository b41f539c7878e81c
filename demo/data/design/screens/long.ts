import type { Block, Screen } from '../parts';
import { long } from './ids';
import { seasonScreen } from './season';
import { showroomScreen } from './showroom';

/** Films and outside pages would measure somebody else's work. */
const heavy = /tiktok|^video$/;
const blocks = [...seasonScreen.blocks, ...showroomScreen.blocks].filter(
  ({ schedule, type, visibility = true }) => visibility && !schedule && !heavy.test(type),
);

/** Sixty blocks in a row, for measuring how the home scrolls. No menu leads here. */
export const longScreen: Screen = {
  id: long,
  type: 'home',
  name: 'Long',
  settings: { block_padding_horizontal: 16 },
  blocks: Array.from({ length: 60 }, (_, index): Block => blocks[index % blocks.length]!),
};
