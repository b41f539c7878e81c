import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { areQueriesOn } from '@/services/clients/queryClient';
import { appDesignQueryService } from './appDesignQueryService';
import { useAdminNavigationStore } from '@/stores/adminNavigation';
import { navigationSelector, useAppDesignStore } from '@/stores/appDesign';
import type { DesignNavigation } from '@/stores/navigation';
import { useShopInfoStore } from '@/stores/shopInfo';
import { useUtilsStore } from '@/stores/utilsStore';

/** The bottom bar and side menu in force: the merchant's drafts while they are being previewed. */
export function useNavigationData(): Pick<DesignNavigation, 'bottom_bar' | 'side_menu'> {
  const saved = useAppDesignStore(navigationSelector);
  const bottom_bar = useAdminNavigationStore((state) => state.bottomBarDraft);
  const side_menu = useAdminNavigationStore((state) => state.sideMenuDraft);
  const isPreview = useUtilsStore((state) => state.previewDataMode === 'navigation');
  const mustFetch = useShopInfoStore((state) => state.shopInfo?.cache?.use_ls === false);
  useQuery({
    ...appDesignQueryService.getNavigation(),
    enabled: areQueriesOn() && (mustFetch || Object.keys(saved).length === 0),
  });
  const drafts = useMemo(() => ({ bottom_bar, side_menu }), [bottom_bar, side_menu]);
  return isPreview ? drafts : saved;
}
