/** How far the screen moves and shrinks to make room for the menu, in shares of the menu's space. */
interface Aside {
  /** Where the screen's edge comes to stand. */
  edge: number;
  /** How far it goes down, in shares of the screen's height. */
  down: number;
  scale: number;
  /** A faint card shows behind the screen. */
  hasCard?: boolean;
}

export interface Template {
  /** The panel's width as a share of the menu's space. */
  width: number;
  closeIconSize: number;
  /** The menu lies behind the screen, which moves aside; without it the menu slides in over the screen. */
  aside?: Aside;
  /** The panel floats: it keeps away from the screen's edges. */
  isFloating?: boolean;
}

const templates: Record<string, Template | undefined> = {
  ascend: { width: 0.9, closeIconSize: 24, isFloating: true },
  mighty: {
    width: 0.7,
    closeIconSize: 36,
    aside: { edge: 0.725, down: 0.135, scale: 0.9 },
  },
  garnet: {
    width: 0.7,
    closeIconSize: 24,
    aside: { edge: 0.745, down: 0, scale: 0.7, hasCard: true },
  },
};
const plain: Template = { width: 0.8, closeIconSize: 24 };

/** The layout that the merchant chose for the side menu. */
export const templateOf = (drawer_type: unknown): Template =>
  templates[String(drawer_type)] ?? plain;

/** On a tablet or a desktop the menu takes the space that it has on a large phone. */
const LARGEST = 480;
export const menuSpace = (screenWidth: number) => Math.min(screenWidth, LARGEST);

/**
 * Sets the panel, or the screen that moved aside, off from what lies below. Phones draw `shadow…` and `elevation` only
 * for views with a ground of their own; these have none, and an elevated one would stand above the screen.
 */
export const softShadow = { boxShadow: '0 4px 24px rgba(0, 0, 0, 0.18)' };
