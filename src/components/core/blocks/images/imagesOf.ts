import { isRecord } from '@/utils/records';
import type { DesignElement, DesignSettings } from '@/stores/branding';

/** The pictures that a design lists. */
export const imagesOf = ({ images }: DesignSettings): DesignElement[] =>
  Array.isArray(images) ? images.filter(isRecord) : [];

const OF_THE_LIST = ['images', 'gap', 'padding_horizontal', 'column', 'auto_slide', 'pagination'];

/** What the settings of a list of pictures say of each picture. */
export const pictureSettings = (settings: DesignSettings): DesignSettings =>
  Object.fromEntries(
    Object.entries(settings).filter(
      ([key, value]) =>
        !OF_THE_LIST.includes(key) && value !== '' && (value ?? undefined) !== undefined,
    ),
  );
