import { View } from 'react-native';
import { ScrollViewScreenComponent } from '@/components/core/engine/ScrollViewScreenComponent';
import { useBottomInset } from '@/components/tabBar/useBottomInset';
import { findLanguage } from '@/config/languages';
import { useTranslation } from '@/i18n/translator';
import { useLanguage } from '@/services/language/useLanguage';
import { useTakeEffect } from '@/services/shop/useTakeEffect';
import { useAppDesignStore } from '@/stores/appDesign';
import { useAppStore } from '@/stores/appStore';
import { findPlugin, useShopInfoStore } from '@/stores/shopInfo';
import { SettingRow } from './SettingRow';

/** The languages that the shop speaks. All of the app follows a choice. */
export function SettingLanguageScreen() {
  const { t } = useTranslation();
  const { languageActive, integrationLanguages } = useLanguage();
  const takeEffect = useTakeEffect();
  const plugin = useShopInfoStore(({ shopInfo }) => findPlugin(shopInfo, 'multi_language'));
  const codes: string[] = integrationLanguages?.codes ?? plugin?.settings?.codes ?? [];

  const changeLanguage = (defaultLanguage: string) => {
    useAppStore.getState().setAppStore({ defaultLanguage });
    useAppDesignStore.getState().updateTimestamp(null); // the design's texts are fetched anew
    takeEffect();
  };
  return (
    <ScrollViewScreenComponent
      title="account:language"
      contentContainerStyle={{ paddingBottom: useBottomInset() }}
    >
      <View role="radiogroup" aria-label={t('account:language')}>
        {codes.map((code) => {
          const language = findLanguage(code);
          return language ? (
            <SettingRow
              key={code}
              title={language.language}
              isChosen={code === languageActive}
              onPress={() => changeLanguage(code)}
            />
          ) : null;
        })}
      </View>
    </ScrollViewScreenComponent>
  );
}
