import { useQuery } from '@tanstack/react-query';
import { CONFIG } from '@/config/config';
import { useTranslation } from '@/i18n/translator';
import { openAddress } from '@/platform/openAddress';
import { platformName } from '@/services/clients/mobileApiClient';
import { shopInfoQueryService } from '@/services/shop/shopInfoQueryService';
import { useShopInfoStore } from '@/stores/shopInfo';
import { toast } from '@/stores/toast';

const PLAY_STORE = `${CONFIG.PLAY_STORE_URL}/store/apps/details?id=${CONFIG.BUNDLE_APP_ID}`;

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
  const readApplePage = async () => (data ?? (await refetch()).data)?.[0]?.trackViewUrl;

  return async () => {
    const page = isPublished && (isApple ? await readApplePage() : PLAY_STORE);
    if (page) return openAddress(page);
    const message = isPublished
      ? t('common:try_later', 'Something went wrong. Please try again later.')
      : t('zudovod_design:publish_app_first');
    toast.show({ message, variant: 'toast' });
  };
}
