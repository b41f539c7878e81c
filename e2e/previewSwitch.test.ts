import { test } from './browser';
import { walk, type Step } from './walks';

const way: Step[] = [
  ['preview'],
  ['buy'],
  ['return'],
  ['switch', 21],
  ['edit'],
  ['preview'],
  ['exit'],
  ['switch', 1],
  ['edit'],
];
test('tabs that go to another shop and back take nothing along', ({ page }) => walk(page, way));
