import { useHideEmpty } from '@/components/core/blocks/shared/useHideEmpty';
import type { ElementProps } from '@/components/core/engine/registry';
import { CardLayout } from './CardLayout';
import { GridLayout } from './GridLayout';
import { shortcutsOf } from './shortcuts';
import { SliderLayout } from './SliderLayout';

/** The merchant's shortcuts to parts of the shop: a grid, a row, or cards that snap into place. */
export default function QuickNavigation({ settings = {}, elements }: ElementProps) {
  useHideEmpty(shortcutsOf(settings).length === 0);
  if (settings.display_type === 'card_slider')
    return <CardLayout settings={settings} elements={elements} />;
  return settings.display_type === 'slider' ? (
    <SliderLayout data={settings} />
  ) : (
    <GridLayout data={settings} />
  );
}
