import { Header } from '@/components/header/Header';
import { Button } from '@/components/ui/Button';
import { CloseButton } from '@/components/ui/CloseButton';
import { useTranslation } from '@/i18n/translator';
import { goBack } from '@/routing/navigate';
import { useShopInfoStore } from '@/stores/shopInfo';

/** The assistant's name and the way out. Who tries the app out can also begin anew. */
export function HeaderChatScreen({ onReset }: { onReset: () => void }) {
  const { t } = useTranslation();
  const isTrial =
    useShopInfoStore(({ shopInfo }) => shopInfo?.shop.shopify_plan) === 'partner_test';
  return (
    <Header
      title="integrations:chat_title"
      hasWideSide={isTrial}
      headerLeft={
        isTrial ? (
          <Button
            variant="plain"
            title={t('integrations:chat_reset')}
            maxFontSizeMultiplier={1.3}
            onPress={onReset}
          />
        ) : null
      }
      headerRight={<CloseButton size={24} onPress={goBack} />}
    />
  );
}
