import { useMutation } from '@tanstack/react-query';
import { isAxiosError } from 'axios';
import { useShopPreviewStore } from '@/stores/shopPreview';
import { getEmailOtpAPI, validateOtpAPI } from './authApi';

const authQueryKeys = {
  getEmailOtp: ['auth', 'getEmailOtp'],
  validateOtp: ['auth', 'validateOtp'],
};

/** Whether a code got no verdict: the line was lost, or the server is in trouble. */
export const isUnanswered = (error: unknown) =>
  isAxiosError(error) && (!error.response || error.response.status >= 500);

/** Keeps the merchant's token with the shop that it is for. Without one the sign-in has failed. */
async function signIn(params: Parameters<typeof validateOtpAPI>[0]) {
  const { data } = await validateOtpAPI(params);
  const token = data?.data?.token;
  if (!token) throw new Error('The server gave no token.');
  useShopPreviewStore
    .getState()
    .addToPreviewList({ shopDomain: params.shopify_domain, accessToken: token });
  return token;
}

/** Signs a merchant in to a shop, with a code sent by e-mail or shown by the web admin. */
export function useAuthenticate() {
  const code = useMutation({
    mutationKey: authQueryKeys.getEmailOtp,
    mutationFn: getEmailOtpAPI,
  });
  const login = useMutation({ mutationKey: authQueryKeys.validateOtp, mutationFn: signIn });
  return {
    getEmailOtp: code.mutateAsync,
    isLoadingGetEmailOtp: code.isPending,
    validateOtp: login.mutateAsync,
    isValidateOtp: login.isPending,
  };
}
