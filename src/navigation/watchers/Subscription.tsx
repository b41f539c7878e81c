import { memo } from 'react';
import { CartSubscription } from './CartSubscription';
import { ConfigSubscription } from './ConfigSubscription';
import { CustomerSubscription } from './CustomerSubscription';
import { HighlightFeature } from './HighlightFeature';
import { HomeIntegrationSubscription } from './HomeIntegrationSubscription';
import { IntegrationSubscription } from './IntegrationSubscription';
import { MarketsSubscription } from './MarketsSubscription';
import { NavigationSubscription } from './NavigationSubscription';
import { NotificationSubscription } from './NotificationSubscription';
import { SatisfactionFeedback } from './SatisfactionFeedback';
import { SegmentActiveSubscription } from './SegmentActiveSubscription';
import { WishlistSubscription } from './WishlistSubscription';

/** At work while a shop is open, each on its own; none of them draws anything. */
export const Subscription = memo(function Subscription() {
  return (
    <>
      <NavigationSubscription />
      <SatisfactionFeedback />
      <HighlightFeature />
      <NotificationSubscription />
      <SegmentActiveSubscription />
      <WishlistSubscription />
      <CartSubscription />
      <CustomerSubscription />
      <HomeIntegrationSubscription />
      <ConfigSubscription />
      <IntegrationSubscription />
      <MarketsSubscription />
    </>
  );
});
