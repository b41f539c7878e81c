import { useMemo } from 'react';
import { mergeDeep } from '@/components/core/engine/mergeDeep';
import type { DesignElement, DesignSettings } from '@/stores/branding';
import { useBranding } from '@/theme/theme';
import { recordOf } from '@/utils/records';

export interface TileDesign {
  settings: DesignSettings;
  image: DesignSettings;
  /** The panel with the name, and the name itself. */
  name: DesignSettings;
  description: DesignSettings;
  button: DesignSettings;
}

type Elements = NonNullable<DesignElement['elements']>;

const partOf = (element: DesignElement | undefined, name: string) =>
  recordOf(recordOf(element?.elements)?.[name]);
const settingsOf = (element?: DesignElement): DesignSettings => recordOf(element?.settings) ?? {};

/** The merchant's design of collection tiles, with what a block wants otherwise laid over it. */
export function useTileDesign(own?: DesignElement): TileDesign {
  const general = useBranding().branding.elements?.collection_item;
  return useMemo(() => {
    const merged: DesignElement = {
      settings: mergeDeep(settingsOf(general), settingsOf(own)),
      elements: mergeDeep(recordOf<Elements>(general?.elements), recordOf<Elements>(own?.elements)),
    };
    const name = partOf(merged, 'collection_name');
    return {
      settings: settingsOf(merged),
      // Without a height of its own a tile would grow when its picture arrives.
      image: { ratio: 1, ...settingsOf(partOf(merged, 'image')) },
      name: settingsOf(name),
      description: settingsOf(partOf(name, 'collection_description')),
      button: settingsOf(partOf(name, 'explore_button')),
    };
  }, [general, own]);
}
