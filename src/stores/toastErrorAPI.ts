import { translator } from '@/i18n/translator';
import { toast } from './toast';

/** For a change that the server did not take. */
export const toastErrorAPI = () =>
  toast.show({ variant: 'danger', message: translator.t('zudovod:toast_error_api_publish') });
