import type { ComponentType } from 'react';
import { CollectionSelection } from './CollectionSelection';
import { ExternalLinkInput } from './ExternalLinkInput';
import type { LinkKind } from './linkKinds';
import type { PickerProps } from './PickerProps';
import { ProductSelection } from './ProductSelection';
import { ScreenSelection } from './ScreenSelection';

/** What each kind of link is called, and what picks its value. */
export const navigateToData: Record<
  LinkKind,
  { title: string; Picker: ComponentType<PickerProps> }
> = {
  screen: { title: 'zudovod_design:screen', Picker: ScreenSelection },
  collection_id: { title: 'zudovod_design:navigate_to_collection', Picker: CollectionSelection },
  product_id: { title: 'zudovod_notif:manual_navigate_option4', Picker: ProductSelection },
  external_url: { title: 'zudovod_design:navigate_to_external_link', Picker: ExternalLinkInput },
};
