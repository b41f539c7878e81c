import { translator } from '@/i18n/translator';
import { toast } from '@/stores/toast';
import { isLater } from './routes';

/** Tells the shopper when a screen is still to be built, and whether it is. */
export function refuseLater(route: string) {
  if (!isLater(route)) return false;
  toast.show({ message: translator.t('navigation:not_available_yet', 'Not available yet') });
  return true;
}
