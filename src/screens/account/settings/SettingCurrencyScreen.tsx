import { useRef, useState } from 'react';
import { AnimatedFlatListScreen } from '@/components/core/engine/AnimatedFlatListScreen';
import { useBottomInset } from '@/components/tabBar/useBottomInset';
import { Image } from '@/components/ui/Image';
import { CONFIG } from '@/config/config';
import { useTranslation } from '@/i18n/translator';
import { toDemo } from '@/platform/demo';
import { markPlace } from '@/routing/markPlace';
import { getCartData } from '@/services/cart/cartCache';
import { isSoldOut } from '@/services/cart/cartNews';
import { useCartActions } from '@/services/cart/useCartActions';
import { useMarket } from '@/services/shop/useMarket';
import { useTakeEffect } from '@/services/shop/useTakeEffect';
import type { MarketRegion } from '@/services/utils/types';
import { useAppStore } from '@/stores/appStore';
import { pause } from '@/utils/pause';
import { SettingRow } from './SettingRow';

const keyOf = ({ code }: MarketRegion) => code;
const flagOf = (code: string) =>
  toDemo(`https://${CONFIG.IMAGE_CDN_HOST}/static/images/flags/${code.toLowerCase()}.svg?width=40`);

/** Milliseconds for who reads what the shop does not sell in the new country: a restart takes the words away. */
const TO_READ = 4000;
const countLines = () => getCartData()?.lines.nodes.filter((line) => !isSoldOut(line)).length ?? 0;

/** The countries that the shop sells to, each with its currency. */
export function SettingCurrencyScreen() {
  const { t } = useTranslation();
  const { listCurrencyMarket } = useMarket();
  const { updateBuyerIdentifier } = useCartActions();
  const takeEffect = useTakeEffect();
  const countryCode = useAppStore((state) => state.countryCode);
  const [awaited, setAwaited] = useState<string>();
  const lastTapped = useRef<string>(undefined);
  const choose = (code?: string) => {
    lastTapped.current = code;
    setAwaited(code);
  };

  const handleChangeCurrency = async ({ code, currency }: MarketRegion) => {
    if (lastTapped.current === code) return;
    const isStillHere = markPlace();
    choose(code);
    const before = countLines();
    await updateBuyerIdentifier(code); // the cart's prices follow
    if (countLines() < before) await pause(TO_READ);
    if (lastTapped.current !== code) return; // somebody has changed their mind
    choose();
    if (!isStillHere()) return; // who has left keeps the old country, and the cart goes back to it
    useAppStore.getState().setAppStore({ countryCode: code, currencyCode: currency.currencyCode });
    takeEffect();
  };
  return (
    <AnimatedFlatListScreen
      title="account:currency"
      role="radiogroup"
      aria-label={t('account:currency')}
      data={listCurrencyMarket}
      keyExtractor={keyOf}
      renderItem={({ item }) => (
        <SettingRow
          title={item.name}
          value={item.currency.currencyCode}
          picture={<Image source={{ uri: flagOf(item.code) }} style={{ width: 24, height: 24 }} />}
          isChosen={item.code === countryCode}
          isWaiting={item.code === awaited}
          onPress={() => void handleChangeCurrency(item)}
        />
      )}
      contentContainerStyle={{ paddingBottom: useBottomInset() }}
      initialNumToRender={20}
      maxToRenderPerBatch={20}
    />
  );
}
