import { hasElements } from '@/components/core/engine/Elements';
import { isRecord } from '@/utils/records';
import type { Campaign } from '@/services/utils/types';
import type { DesignBlock, DesignScreen } from '@/stores/appDesign';

/** The campaign's bar first, then its banner, each linked to the campaign. */
function campaignBlocks({ id, in_app = {} }: Campaign): DesignBlock[] {
  const { hero_banner: banner, announcement } = in_app;
  const bar = announcement?.elements?.announcement_bar;
  return [
    ...(announcement && bar?.settings
      ? [
          {
            ...announcement,
            id: `announcement-${id}`,
            elements: {
              ...announcement.elements,
              announcement_bar: {
                ...bar,
                settings: { ...bar.settings, redirect_to: `campaign=${id}` },
              },
            },
          },
        ]
      : []),
    ...(banner
      ? [
          {
            ...banner,
            id: `hero_banner-${id}`,
            settings: banner.settings && { ...banner.settings, campaign_id: id },
          },
        ]
      : []),
  ];
}

/** A repeated id would confuse the list: from the second time on it is told apart by a number. */
function withOwnIds(blocks: DesignBlock[]): DesignBlock[] {
  const times = new Map<string, number>();
  return blocks.map((block) => {
    const name = String(block.id ?? block.type);
    const time = (times.get(name) ?? 0) + 1;
    times.set(name, time);
    return { ...block, id: time > 1 ? `${name}~${time}` : (block.id ?? name) };
  });
}

const isShown = (block: unknown): block is DesignBlock =>
  isRecord(block) && Boolean(block.visibility) && hasElements(block.elements);

/**
 * What a home screen shows, from top to bottom. Each block keeps its id when the design is fetched
 * again, so that sliders go on and pictures stay.
 */
export function homeBlocks(screen?: DesignScreen, campaign?: Campaign): DesignBlock[] {
  const designed = Array.isArray(screen?.blocks) ? screen.blocks.filter(isShown) : [];
  return [...(campaign ? campaignBlocks(campaign) : []), ...withOwnIds(designed)];
}
