import { translator } from '@/i18n/translator';
import { toast } from './toast';

export const toastNoApp = () =>
  toast.show({ message: translator.t('navigation:no_app_for_link'), variant: 'danger' });
