import { test } from './browser';
import { walk, type Step } from './walks';

const walks: Record<string, Step[]> = {
  'another shop is scanned and left by the system’s back': [
    ['scan', 21],
    ['back'],
    ['preview'],
    ['exit'],
    ['edit'],
  ],
  'so is another theme; the tabs keep their own': [
    ['scan', 2],
    ['back'],
    ['preview'],
    ['exit'],
    ['edit'],
  ],
  'the tabs go to another shop after a purchase in the preview, and back': [
    ['preview'],
    ['buy'],
    ['return'],
    ['switch', 21],
    ['edit'],
    ['preview'],
    ['exit'],
    ['switch', 1],
    ['edit'],
  ],
};
for (const [name, way] of Object.entries(walks)) test(name, ({ page }) => walk(page, way));
