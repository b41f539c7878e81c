import { test } from './browser';
import { walk } from './walks';

test('another shop that is scanned and left by the system’s back stays away from the tabs', ({
  page,
}) => walk(page, [['scan', 21], ['back'], ['preview'], ['exit'], ['edit']]));

test('so does another theme of the same shop', ({ page }) =>
  walk(page, [['scan', 2], ['back'], ['preview'], ['exit'], ['edit']]));
