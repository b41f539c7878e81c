import type { Area } from '@/platform/photos';

export const WHOLE: Area = { left: 0, top: 0, right: 1, bottom: 1 };
const LEAST = 0.1;

export interface Corner {
  x: 'left' | 'right';
  y: 'top' | 'bottom';
}

const between = (least: number, value: number, most: number) =>
  Math.min(most, Math.max(least, value));

/** Where an edge may go without leaving the picture or crossing the edge across from it. */
const moveEdge = (area: Area, edge: keyof Area, by: number) => {
  const across = { left: area.right, right: area.left, top: area.bottom, bottom: area.top }[edge];
  const isFirst = edge === 'left' || edge === 'top';
  return isFirst
    ? between(0, area[edge] + by, across - LEAST)
    : between(across + LEAST, area[edge] + by, 1);
};

export const dragCorner = (area: Area, { x, y }: Corner, right: number, down: number): Area => ({
  ...area,
  [x]: moveEdge(area, x, right),
  [y]: moveEdge(area, y, down),
});

export function dragWhole(area: Area, right: number, down: number): Area {
  const x = between(-area.left, right, 1 - area.right);
  const y = between(-area.top, down, 1 - area.bottom);
  return { left: area.left + x, right: area.right + x, top: area.top + y, bottom: area.bottom + y };
}

/** The same part of the picture after a quarter turn clockwise. */
export const turn = ({ left, top, right, bottom }: Area): Area => ({
  left: 1 - bottom,
  right: 1 - top,
  top: left,
  bottom: right,
});
