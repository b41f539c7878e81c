import { test } from './browser';
import { walk } from './journey';
import { finger } from './shopper';

test(
  'the same with a finger, while the password’s tokens keep running out: who signs in again goes on where they were',
  { touch: true },
  ({ page, demo }) => walk({ page, demo, hand: finger, isNew: false, isForgetful: true }),
);
