import { createContext, use, type Dispatch, type SetStateAction } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { DesignBlock, ScreenSettings, ScreenType } from '@/stores/appDesign';
import type { DesignSettings } from '@/stores/branding';

/** What the elements of a block know of it. */
export interface BlockData {
  /** The last block of its screen, where a list may go on loading. */
  lastIndex: boolean;
  parentBlockId: DesignBlock['id'];
  parentBlockType: string;
  /** The block's settings; the paddings are those that the screen gives its blocks, if it does. */
  parentBlockSettings: DesignSettings;
  parentBlockElements: NonNullable<DesignBlock['elements']>;
  /** The free space at each side of the elements. */
  paddingHorizontalBlock: number;
  screenSettings?: ScreenSettings;
  screenType?: ScreenType;
  /** The space below the block. */
  gapBlock: number;
  /** The space between the block's elements. */
  gapTitle: number;
  blockData: DesignBlock;
  /** Replaces the style that is laid over the block's frame. */
  setStyle: Dispatch<SetStateAction<StyleProp<ViewStyle>>>;
  /** False takes the whole block away, for an element that has nothing to show. */
  setVisibleBlock: (isVisible: boolean) => void;
}

export const BlockDataContext = createContext<BlockData | undefined>(undefined);

/** The enclosing block. An element that may stand outside of one reads `BlockDataContext` itself. */
export function useBlockData(): BlockData {
  const data = use(BlockDataContext);
  if (!data) throw new Error('useBlockData has to be used within <BlockDataContext.Provider>');
  return data;
}
