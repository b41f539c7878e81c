import NiceModal from '@ebay/nice-modal-react';
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect } from 'react';
import { MODAL_IDS } from '@/config/modalIds';
import type { ParamsOf } from '@/routing/routeParams';
import { useParams } from '@/routing/useParams';
import { AM_EVENT_PREVIEW, trackingAmplitudePreview } from '@/tracking/previewAnalytics';
import { useDraftPreview } from '../preview/useDraftPreview';
import { useEditing } from '../services/useDesignDocument';
import { BottomBarScreen } from './BottomBarScreen';
import { navigationDocument } from './navigationDocument';
import { SideMenuScreen } from './SideMenuScreen';

export type NavigationEditor = ParamsOf<'EditingNavigationScreen'>['screen'];

const editors = { BottomBarScreen, SideMenuScreen };

/** The editor of the bottom bar or of the side menu. */
export function EditingNavigationScreen() {
  const { screen } = useParams('EditingNavigationScreen');
  const { setParams } = useNavigation<NavigationProp<ParamListBase>>();
  useDraftPreview('navigation');
  useEditing(navigationDocument);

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
