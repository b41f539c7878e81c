import { useMemo } from 'react';
import { mergeDeep } from '@/components/core/engine/mergeDeep';
import { isRecord } from '@/utils/records';
import type { DesignElement, DesignSettings } from '@/stores/branding';
import { useBranding } from '@/theme/theme';

export interface TileDesign {
  settings: DesignSettings;
  image: DesignSettings;
  /** The panel with the name, and the name itself. */
  name: DesignSettings;
  description: DesignSettings;
  button: DesignSettings;
}

// The server writes an empty record as an empty list.
const recordOf = <Value>(value: Value | undefined) => (isRecord(value) ? value : undefined);
const partOf = (element: DesignElement | undefined, name: string) =>
  recordOf(recordOf(element?.elements)?.[name]);
const settingsOf = (element?: DesignElement): DesignSettings => recordOf(element?.settings) ?? {};

/** The merchant's design of collection tiles, with what a block wants otherwise laid over it. */
export function useTileDesign(own?: DesignElement): TileDesign {
  const general = useBranding().branding.elements?.collection_item;
  return useMemo(() => {
    const merged: DesignElement = {
      settings: mergeDeep(settingsOf(general), settingsOf(own)),
      elements: mergeDeep(recordOf(general?.elements), recordOf(own?.elements)),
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
