import { useEffect } from 'react';
import { useBlockData } from '@/components/core/engine/blockData';
import type { ElementProps } from '@/components/core/engine/registry';
import { useParams } from '@/routing/useParams';
import { useGiftAnswer } from '@/services/integrations/kelvo/useGiftAnswer';
import { useHasGiftApp } from '@/services/integrations/kelvo/useHasGiftApp';
import type { KelvoGift, KelvoOffer } from '@/services/integrations/kelvo/kelvoQueryService';
import { recordsOf } from '@/utils/records';
import { ProductGiftSlider } from './ProductGiftSlider';
import { ProductOfferList } from './ProductOfferList';

/** What comes with the shopper's cart: gifts to choose from, or the offers that bring them. */
export default function GiftBlock({ settings = {} }: ElementProps) {
  const { setStyle } = useBlockData();
  const hasApp = useHasGiftApp();
  const isOtherCart = Boolean(useParams('CartScreen').cartId); // bought past the shopper's own
  const { answer, isFirst } = useGiftAnswer();
  const gifts = recordsOf<KelvoGift>(answer?.popup?.data);
  const offers = recordsOf<KelvoOffer>(answer?.today_offers?.data);
  const isSlider = settings.display === 'free_gift';
  const isEmpty = isSlider ? gifts.length === 0 : settings.display !== 'offer' || !offers.length;
  const isHidden = !hasApp || isOtherCart || (isEmpty && !isFirst);
  useEffect(() => {
    setStyle(isHidden ? { display: 'none' } : undefined); // a heading over nothing
  }, [isHidden, setStyle]);

  if (isHidden) return null;
  return isSlider ? (
    <ProductGiftSlider gifts={gifts} customize={answer?.popup?.customize} />
  ) : (
    <ProductOfferList offers={offers} colors={answer?.today_offers?.customize?.widget_color} />
  );
}
