import { useMemo } from 'react';
import type { ScreenSettings } from '@/stores/appDesign';
import type { DesignElement } from '@/stores/branding';
import { useBranding } from '@/theme/theme';
import { isRecord } from '@/utils/records';
import { mergeDeep } from './mergeDeep';

// The server writes an empty record as an empty list.
const recordOf = <Value extends object>(value: Value | undefined) =>
  isRecord(value) ? value : ({} as Value);

/** How a block's heading looks: the design of all headings, with the block's own laid over it. */
export function useHeadingDesign(screen?: ScreenSettings, own?: DesignElement): DesignElement {
  const { branding } = useBranding();
  const general = screen?.elements?.block_heading ?? branding.elements?.block_heading;
  const { elements, settings } = own ?? {};
  return useMemo(
    () => mergeDeep(general, { elements: recordOf(elements), settings: recordOf(settings) }),
    [general, elements, settings],
  );
}
