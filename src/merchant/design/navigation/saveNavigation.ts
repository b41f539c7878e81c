import { translator } from '@/i18n/translator';
import { queryClient } from '@/services/clients/queryClient';
import { useAdminNavigationStore } from '@/stores/adminNavigation';
import type { DesignNavigation } from '@/stores/navigation';
import { useShopAdminStore } from '@/stores/shopAdmin';
import { toast } from '@/stores/toast';
import { toastErrorAPI } from '@/stores/toastErrorAPI';
import { useUtilsStore } from '@/stores/utilsStore';
import { recordOf } from '@/utils/records';
import { rememberShop } from '../../services/rememberShop';
import { adminDesignQueryKeys, adminDesignQueryService } from '../services/adminDesignQueryService';
import { formatAdminNavigation, toSave } from './navigationForm';

export type NavigationSection = 'side_menu' | 'bottom_bar';

/** Marks the saves of one shop: another shop's editors don't wait for them. */
export const navigationSaveKey = (shopDomain?: string | null) => [
  ...adminDesignQueryKeys.navigation(),
  shopDomain ?? '',
];

const keyOfOpenShop = () =>
  navigationSaveKey(useShopAdminStore.getState().shopAdminPreview?.shopDomain);

export const isSavingNavigation = () =>
  queryClient.isMutating({ mutationKey: keyOfOpenShop() }) > 0;

/**
 * Sends both drafts, with one section switched on or off if it is named. Completes with the navigation as the
 * server has it then. What is edited meanwhile stays unsaved: a picture may have been on its way. After a
 * failure, of which the merchant is told, the drafts are as they were.
 */
export async function saveNavigation(toggle?: NavigationSection) {
  const isStillOpen = rememberShop();
  const { bottomBarDraft, sideMenuDraft, navigationBase } = useAdminNavigationStore.getState();
  const sent = { bottom_bar: bottomBarDraft, side_menu: sideMenuDraft };
  const body = toSave(sent);
  if (toggle) body[toggle].is_enabled = !body[toggle].is_enabled;

  const save = queryClient.getMutationCache().build(queryClient, {
    ...adminDesignQueryService.updateNavigation(),
    mutationKey: keyOfOpenShop(),
  });
  try {
    if (!navigationBase)
      throw new Error('The navigation has not been read: nothing would be saved over it.');
    const answer = await save.execute(body);
    const saved = recordOf<DesignNavigation>(answer.data?.data);
    if (!saved) throw new Error('The server told nothing of what it saved.');
    if (!isStillOpen()) return saved; // the cache and the drafts are another shop's by now

    // what is being read was asked for before the save
    await queryClient.cancelQueries({ queryKey: adminDesignQueryKeys.navigation() });
    useAdminNavigationStore.setState({ navigationBase: sent });
    useAdminNavigationStore.getState().loadNavigationDraft(formatAdminNavigation(saved));
    queryClient.setQueryData(adminDesignQueryService.navigation().queryKey, answer);
    useUtilsStore.getState().setUtilsStore({ availablePublish: true });
    toast.show({ message: translator.t('zudovod_design:toast_settings_saved') });
    return saved;
  } catch (error) {
    toastErrorAPI();
    throw error;
  }
}
