/*
 * Ties the navigation drafts in the store to the server through `designDocument`, which gets the
 * ways to ask, send, read and replace. Answers to reading and to saving both pass through
 * `navigationIn`, so the editors get the same form from either. `saveNavigation` is the entry for
 * saving, with or without a switched section.
 */
import { translator } from '@/i18n/translator';
import { runMutation } from '@/services/clients/runMutation';
import { useAdminNavigationStore, type NavigationDraft } from '@/stores/adminNavigation';
import type { DesignNavigation } from '@/stores/navigation';
import { toast } from '@/stores/toast';
import { recordOf } from '@/utils/records';
import { getAdminNavigationAPI } from '../services/adminDesignApi';
import { adminDesignQueryService } from '../services/adminDesignQueryService';
import { designDocument } from '../services/designDocument';
import { formatAdminNavigation, toSave } from './navigationForm';

export type NavigationSection = 'side_menu' | 'bottom_bar';

/**
 * The getter itself, not a snapshot: each call sees the store as it is then.
 */
const store = useAdminNavigationStore.getState;
const draftNow = (): NavigationDraft => ({
  bottom_bar: store().bottomBarDraft,
  side_menu: store().sideMenuDraft,
});

/**
 * An answer that holds no navigation gives an empty result instead of a draft, and the callers
 * have to deal with it.
 */
async function navigationIn(answer: ReturnType<typeof getAdminNavigationAPI>) {
  const navigation = recordOf<DesignNavigation>((await answer).data?.data);
  return navigation && formatAdminNavigation(navigation);
}

/** The shop's bottom bar and side menu. */
export const navigationDocument = designDocument<NavigationDraft>({
  queryKey: adminDesignQueryService.navigation().queryKey,
  ask: () => navigationIn(getAdminNavigationAPI()),
  send: async (navigation) => {
    const update = adminDesignQueryService.updateNavigation();
    const saved = await navigationIn(runMutation(update, toSave(navigation)));
    // A reply can arrive and still lack the navigation. Throwing makes that a failed save, so it
    // isn't taken for an empty navigation.
    if (!saved) throw new Error('The server told nothing of what it saved.');
    return saved;
  },
  toSave,
  onSaved: () => toast.show({ message: translator.t('zudovod_design:toast_settings_saved') }),
  store: {
    read: () => ({ draft: draftNow(), base: store().navigationBase }),
    load: store().loadNavigationDraft,
    replace: store().replaceNavigationDraft,
  },
});

/** Saves both drafts, with one section switched on or off if it is named. */
export function saveNavigation(section?: NavigationSection) {
  if (!section) return navigationDocument.save();
  const draft = draftNow();
  // Switched in a copy: the draft in the store keeps its old `is_enabled` here, and the other
  // section goes along as it is.
  const switched = { ...draft[section], is_enabled: !draft[section].is_enabled };
  return navigationDocument.save({ ...draft, [section]: switched });
}
