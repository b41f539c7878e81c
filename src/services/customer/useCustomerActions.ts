import { useIsMutating } from '@tanstack/react-query';
import { customerQueryService } from './customerQueryService';
import { handleRenewAccessToken } from './renewSession';
import { handleLogin, handleLoginCustomerHeadless, loginCustomerHeadlessCallback } from './signIn';
import { handleLogout } from './signOut';

const { mutationKey: loginKey } = customerQueryService.customerLogin();
const { mutationKey: logoutKey } = customerQueryService.customerLogoutHeadless();

/** Everything that begins, renews or ends a shopper's session. */
export function useCustomerActions() {
  const isLoading = {
    login: useIsMutating({ mutationKey: loginKey }) > 0,
    logout: useIsMutating({ mutationKey: logoutKey }) > 0,
  };
  return {
    isLoading,
    handleLogin,
    handleLoginCustomerHeadless,
    loginCustomerHeadlessCallback,
    handleRenewAccessToken,
    handleLogout,
  };
}
