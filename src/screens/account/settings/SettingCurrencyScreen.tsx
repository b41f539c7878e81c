import { useState } from 'react';
import { View } from 'react-native';
import { ScrollViewScreenComponent } from '@/components/core/engine/ScrollViewScreenComponent';
import { Image } from '@/components/ui/Image';
import { CONFIG } from '@/config/config';
import { useTranslation } from '@/i18n/translator';
import { toDemo } from '@/platform/demo';
import { restart } from '@/platform/restart';
import { useCartActions } from '@/services/cart/useCartActions';
import { useMarket } from '@/services/shop/useMarket';
import type { MarketRegion } from '@/services/utils/types';
import { useAppStore } from '@/stores/appStore';
import { SettingRow } from './SettingRow';

const PAGE = 20;
const flagOf = (code: string) =>
  toDemo(`https://${CONFIG.IMAGE_CDN_HOST}/static/images/flags/${code.toLowerCase()}.svg?width=40`);

/** The countries that the shop sells to, each with its currency. */
export function SettingCurrencyScreen() {
  const { t } = useTranslation();
  const { listCurrencyMarket } = useMarket();
  const { updateBuyerIdentifier } = useCartActions();
  const countryCode = useAppStore((state) => state.countryCode);
  const [shown, setShown] = useState(PAGE);

  const handleChangeCurrency = async ({ code, currency }: MarketRegion) => {
    const { currencyCode } = currency;
    useAppStore.getState().setAppStore({ countryCode: code, currencyCode });
    await updateBuyerIdentifier(code); // the cart's prices follow
    restart();
  };
  return (
    <ScrollViewScreenComponent
      title="account:currency"
      onEndReached={() => setShown((count) => count + PAGE)}
    >
      <View role="radiogroup" aria-label={t('account:currency')}>
        {listCurrencyMarket.slice(0, shown).map((region) => (
          <SettingRow
            key={region.code}
            title={region.name}
            value={region.currency.currencyCode}
            picture={
              <Image source={{ uri: flagOf(region.code) }} style={{ width: 24, height: 24 }} />
            }
            isChosen={region.code === countryCode}
            onPress={() => void handleChangeCurrency(region)}
          />
        ))}
      </View>
    </ScrollViewScreenComponent>
  );
}
