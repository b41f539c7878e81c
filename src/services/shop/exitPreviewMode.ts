import { StackActions } from '@react-navigation/native';
import { navigateAndSimpleReset } from '@/routing/navigate';
import { dispatchToRoot, rootStack } from '@/routing/navigationRef';
import { useUtilsStore } from '@/stores/utilsStore';
import { switchShop } from './switchShop';

/**
 * Leads from the shop back to the merchants' side, as it was left there; "clear" forgets the shop as well. Who was
 * looking at unsaved changes goes on with them, and with the session and cart of their trials.
 */
export function exitPreviewMode(option?: 'clear') {
  if (option === 'clear' && !useUtilsStore.getState().previewDataMode) switchShop(null);
  const { routes = [], index = 0 } = rootStack() ?? {};
  if (!routes.some(({ name }) => name === 'PreviewNavigator'))
    navigateAndSimpleReset('PreviewNavigator');
  else if (index > 0) dispatchToRoot(StackActions.pop());
}
