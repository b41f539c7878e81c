import { test } from './browser';
import { walk } from './journey';
import { finger } from './shopper';

test(
  'the same with a finger, while the new account’s tokens keep running out: nobody notices',
  { touch: true },
  ({ page, demo }) => walk({ page, demo, hand: finger, isNew: true, isForgetful: true }),
);
