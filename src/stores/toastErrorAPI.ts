import { isAxiosError } from 'axios';
import { translator } from '@/i18n/translator';
import { toast } from './toast';

/** Whether the server no longer knows the merchant who asks. */
export const isSignedOut = (error: unknown) =>
  isAxiosError(error) && error.response?.status === 401;

/** For a change that the server did not take. A merchant whose sign-in has run out is asked to sign in instead. */
export function toastErrorAPI(error?: unknown) {
  if (isSignedOut(error)) return;
  toast.show({ variant: 'danger', message: translator.t('zudovod:toast_error_api_publish') });
}
