import { test } from './browser';
import { walk } from './walks';

test('with three seconds an answer, a shop that was scanned stays away from the tabs', ({ page }) =>
  walk(page, [['scan', 21], ['back'], ['preview'], ['exit']], 3000));
