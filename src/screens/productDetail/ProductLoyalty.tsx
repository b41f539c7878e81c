import { Suspense } from 'react';
import { HideOnError } from '@/components/core/engine/HideOnError';
import type { LoyaltySectionProps } from '@/components/loyalty/product/LoyaltySection';
import { useLoyaltyApp } from '@/services/loyalty/useLoyaltyApp';
import { readLoyaltyShopAhead } from '@/services/loyalty/useLoyaltyShop';
import { lazyComponent } from '@/utils/lazyComponent';

const LoyaltySection = lazyComponent(async () => ({
  default: (await import('@/components/loyalty/product/LoyaltySection')).LoyaltySection,
}));

/** Fetches ahead what tells how much room it takes: nothing below shall slip away from under a finger. */
export async function loadProductLoyalty() {
  if (await readLoyaltyShopAhead()) await LoyaltySection.load();
}

/** What the shop's loyalty programme gives for the product. Without a programme its code stays away. */
export const ProductLoyalty = (props: LoyaltySectionProps) =>
  useLoyaltyApp().hasLoyaltyApp ? (
    <HideOnError record={null} name="loyalty">
      <Suspense>
        <LoyaltySection {...props} />
      </Suspense>
    </HideOnError>
  ) : null;
