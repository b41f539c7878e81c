import { useQueries } from '@tanstack/react-query';
import { areQueriesOn } from '@/services/clients/queryClient';
import { appDesignQueryService } from '@/services/design/appDesignQueryService';
import { utilsQueryService } from '@/services/utils/utilsQueryService';
import { useAppDesignStore } from '@/stores/appDesign';
import { useShopInfoStore } from '@/stores/shopInfo';
import { shopifyDomainSelector, useShopPreviewStore } from '@/stores/shopPreview';
import { useUtilsStore } from '@/stores/utilsStore';

const isEmpty = (record: object) => Object.keys(record).length === 0;

/** What the first screen needs beside the shop's record: texts, and what of the design isn't stored. */
export function useFirstData() {
  const shopInfo = useShopInfoStore((state) => state.shopInfo);
  const isLoadingLanguage = useUtilsStore((state) => state.isLoadingLanguage);
  const hasShop = Boolean(useShopPreviewStore(shopifyDomainSelector));
  const isDesignStored = useAppDesignStore(
    ({ home, branding, navigation }) =>
      home.length > 0 && !isEmpty(branding) && !isEmpty(navigation),
  );

  const mustFetchDesign = shopInfo?.cache?.use_ls === false;
  const enabled = hasShop && areQueriesOn();
  const { isPending, hasFailed } = useQueries({
    queries: [
      { ...appDesignQueryService.getScreens('home'), enabled: enabled && mustFetchDesign },
      { ...appDesignQueryService.getBranding(), enabled: enabled && mustFetchDesign },
      { ...appDesignQueryService.getNavigation(), enabled: enabled && mustFetchDesign },
      {
        ...utilsQueryService.getCampaigns(),
        enabled: enabled && Boolean(shopInfo?.shop.campaign_exists),
      },
    ],
    combine: ([home, branding, navigation, campaigns]) => {
      const design = [home, branding, navigation];
      return {
        isPending:
          (mustFetchDesign && design.some((query) => query.isPending)) ||
          (Boolean(shopInfo?.shop.campaign_exists) && campaigns.isPending),
        hasFailed: design.some((query) => query.isError),
      };
    },
  });

  return {
    shopInfo,
    isLoadingApp: isLoadingLanguage || !shopInfo || isPending,
    /** The design was asked for, did not come, and none is stored from before. */
    isDesignMissing: hasFailed && !isDesignStored,
  };
}
