import NiceModal from '@ebay/nice-modal-react';
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect } from 'react';
import { MODAL_IDS } from '@/config/modalIds';
import type { ParamsOf } from '@/routing/routeParams';
import { useParams } from '@/routing/useParams';
import { AM_EVENT_PREVIEW, trackingAmplitudePreview } from '@/tracking/previewAnalytics';
import { useDraftPreview } from '../preview/useDraftPreview';
import { BottomBarScreen } from './BottomBarScreen';
import { isSavingNavigation } from './saveNavigation';
import { SideMenuScreen } from './SideMenuScreen';
import { resetAdminNavigation } from './useAdminNavigation';

export type NavigationEditor = ParamsOf<'EditingNavigationScreen'>['screen'];

const editors = { BottomBarScreen, SideMenuScreen };

/** Unsaved edits go with the editor, but for those that are just being saved: that may fail. */
function leave() {
  if (!isSavingNavigation()) resetAdminNavigation();
}

/** The editor of the bottom bar or of the side menu. */
export function EditingNavigationScreen() {
  const { screen } = useParams('EditingNavigationScreen');
  const { setParams } = useNavigation<NavigationProp<ParamListBase>>();
  useDraftPreview('navigation');

  useEffect(() => leave, []);
  useEffect(() => {
    void trackingAmplitudePreview(AM_EVENT_PREVIEW.EV_NAVIGATION_VIEW, {
      navigation_type: screen === 'BottomBarScreen' ? 'bottom_bar' : 'side_menu',
    });
  }, [screen]);

  const Editor = screen && editors[screen];
  const offerOthers = () =>
    void NiceModal.show(MODAL_IDS.SWITCH_NAVIGATION_SCREEN_MODAL, {
      screen,
      onSwitch: (other: NavigationEditor) => setParams({ screen: other }),
    });
  return Editor ? <Editor onPressTitle={offerOthers} /> : null;
}
