import { useMemo } from 'react';
import type { ScreenSettings } from '@/stores/appDesign';
import type { DesignElement } from '@/stores/branding';
import { useBranding } from '@/theme/theme';
import { recordOf } from '@/utils/records';
import { mergeDeep } from './mergeDeep';

/** How a block's heading looks: the design of all headings, with the block's own laid over it. */
export function useHeadingDesign(screen?: ScreenSettings, own?: DesignElement): DesignElement {
  const { branding } = useBranding();
  const general = screen?.elements?.block_heading ?? branding.elements?.block_heading;
  const { elements, settings } = own ?? {};
  return useMemo(
    () =>
      mergeDeep(general, {
        elements: recordOf(elements) ?? {},
        settings: recordOf(settings) ?? {},
      }),
    [general, elements, settings],
  );
}
