import NiceModal from '@ebay/nice-modal-react';
import { MODAL_IDS } from '@/config/modalIds';

export interface ChoiceList<Item> {
  title: string;
  data: readonly Item[];
  titleItem: (item: Item) => string;
  isSelected: (item: Item) => boolean;
  onPress: (item: Item) => void;
}

/** Opens the sheet for one choice out of many, which can be searched. */
export const chooseFromList = <Item>(list: ChoiceList<Item>) =>
  void NiceModal.show(MODAL_IDS.COUNTRY_LIST_MODAL, { ...list });
