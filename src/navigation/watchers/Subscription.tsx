import { memo } from 'react';
import { CartSubscription } from './CartSubscription';
import { CustomerSubscription } from './CustomerSubscription';
import { HighlightFeature } from './HighlightFeature';
import { HomeIntegrationSubscription } from './HomeIntegrationSubscription';
import { NavigationSubscription } from './NavigationSubscription';

/** At work while a shop is open, each on its own; none of them draws anything. */
export const Subscription = memo(function Subscription() {
  return (
    <>
      <NavigationSubscription />
      <HighlightFeature />
      <CustomerSubscription />
      <CartSubscription />
      <HomeIntegrationSubscription />
    </>
  );
});
