import { useIsMutating } from '@tanstack/react-query';
import { utilsQueryKeys } from '@/services/utils/utilsQueryService';
import { customerQueryKeys, customerQueryService } from './customerQueryService';
import { handleDeleteCustomer } from './deleteCustomer';
import {
  handleSubscribeEmailMarketing,
  handleUnsubscribeEmailMarketing,
  handleUpdateCustomer,
} from './profileActions';
import { handleEmailRecover } from './recoverPassword';
import { handleRegister, handleResponseRegister } from './register';
import { handleRenewAccessToken } from './renewSession';
import { handleLogin, handleLoginCustomerHeadless, handleLoginWithTokens } from './signIn';
import { handleLogout } from './signOut';

const actions = {
  handleLogin,
  handleLoginCustomerHeadless,
  handleLoginWithTokens,
  handleRenewAccessToken,
  handleLogout,
  handleRegister,
  handleResponseRegister,
  handleEmailRecover,
  handleUpdateCustomer,
  handleDeleteCustomer,
  handleSubscribeEmailMarketing,
  handleUnsubscribeEmailMarketing,
};

const { mutationKey: logoutKey } = customerQueryService.customerLogoutHeadless();

/** Everything that changes a shopper's session or account, and what of it is under way. */
export function useCustomerActions() {
  const isLoading = {
    login: useIsMutating({ mutationKey: customerQueryKeys.customerLogin() }) > 0,
    register: useIsMutating({ mutationKey: customerQueryKeys.customerRegister() }) > 0,
    update: useIsMutating({ mutationKey: customerQueryKeys.customerUpdate() }) > 0,
    recover: useIsMutating({ mutationKey: customerQueryKeys.customerRecover() }) > 0,
    logout: useIsMutating({ mutationKey: logoutKey }) > 0,
    deleteCustomer: useIsMutating({ mutationKey: utilsQueryKeys.deleteAccount() }) > 0,
  };
  return { isLoading, ...actions };
}
