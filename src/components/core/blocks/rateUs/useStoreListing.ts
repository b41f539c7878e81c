import { useQuery } from '@tanstack/react-query';
import { useTranslation } from '@/i18n/translator';
import { openAddress } from '@/platform/openAddress';
import { platformName } from '@/services/clients/mobileApiClient';
import { storePage } from '@/services/shop/shopInfoApi';
import { shopInfoQueryService } from '@/services/shop/shopInfoQueryService';
import { useShopInfoStore } from '@/stores/shopInfo';
import { toast } from '@/stores/toast';

/** Opens the app's page in the store it came from. Only a published app has one. */
export function useStoreListing() {
  const { t } = useTranslation();
  const isPublished = useShopInfoStore(
    ({ shopInfo }) => shopInfo?.[platformName]?.status === 'published',
  );
  const isApple = platformName === 'ios';
  const { data, refetch } = useQuery({
    ...shopInfoQueryService.getAppleTrackId(),
    enabled: isPublished && isApple,
  });
  const readApple = async () => (data ?? (await refetch()).data)?.[0];

  return async () => {
    const page = isPublished && storePage(isApple ? await readApple() : undefined);
    if (page) return openAddress(page);
    const message = isPublished ? t('common:try_later') : t('zudovod_design:publish_app_first');
    toast.show({ message, variant: 'toast' });
  };
}
