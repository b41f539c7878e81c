import { dragCorner, dragWhole, turn, WHOLE } from './area';

const part = { left: 0.2, top: 0.3, right: 0.6, bottom: 0.5 };

test.each([
  [
    'a corner stays in the picture',
    dragCorner(part, { x: 'left', y: 'top' }, -5, -0.1),
    { ...part, left: 0, top: 0.2 },
  ],
  [
    'and does not cross the one across from it',
    dragCorner(part, { x: 'right', y: 'bottom' }, -5, 5),
    { ...part, right: 0.3, bottom: 1 },
  ],
  [
    'the whole part moves up to the edge',
    dragWhole(part, 5, -5),
    { left: 0.6, top: 0, right: 1, bottom: 0.2 },
  ],
  [
    'after a quarter turn it shows the same',
    turn(part),
    { left: 0.5, top: 0.2, right: 0.7, bottom: 0.6 },
  ],
  ['the whole picture stays the whole', turn(WHOLE), WHOLE],
])('%s', (_case, area, expected) => {
  for (const edge of ['left', 'top', 'right', 'bottom'] as const)
    expect(area[edge]).toBeCloseTo(expected[edge]);
});
