import NiceModal from '@ebay/nice-modal-react';
import { MODAL_IDS } from '@/config/modalIds';
import { getCustomer } from '@/stores/appStore';
import type { RouteName } from './routeParams';
import { routeEntry } from './routes';

interface SignInOptions {
  /** What the sheet opens with; it signs in unless told otherwise. */
  type?: 'login' | 'register';
  /** The route to open after the sign-in. */
  redirectScreen?: RouteName;
  /** What that route is opened with. */
  redirectParams?: object;
  /** Stays where the shopper is after the sign-in. */
  isGoBack?: boolean;
}

const openSheet = (props: object) =>
  void NiceModal.show(MODAL_IDS.ModalLogin, { type: 'login', ...props });

export const navigateLoginScreen = (options: SignInOptions = {}) => openSheet(options);

export const onPressLogin = ({ redirectScreen, isGoBack }: SignInOptions = {}) =>
  openSheet({ redirectScreen, isCallFuncLogin: true, isGoBack });

/** Whether only a signed-in shopper may see the route, and nobody is signed in. */
export function needsSignIn(route: string | undefined) {
  const isGuarded = route ? routeEntry(route)?.needsSignIn?.() : false;
  return Boolean(isGuarded) && !getCustomer().id;
}

/** Opens the sign-in sheet when the route needs it, and tells so. */
export function navigateRequireLogin(
  redirectScreen: RouteName | undefined,
  redirectParams?: object,
) {
  if (!needsSignIn(redirectScreen)) return false;
  navigateLoginScreen({ redirectScreen, redirectParams });
  return true;
}
