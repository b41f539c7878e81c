import { useMutation } from '@tanstack/react-query';
import { translator } from '@/i18n/translator';
import { queryClient } from '@/services/clients/queryClient';
import { toast, type ToastVariant } from '@/stores/toast';
import { once } from '@/utils/once';
import { loyaltyApi, LoyaltyRefusal } from './loyaltyApi';
import { loyaltyQueryKeys } from './loyaltyQueryService';
import { idOfMember } from './markMember';
import { refreshLoyaltyAllApi } from './useLoyalty';

/** Gives the member's invitations another code. Tells whether the shop has taken it. */
const save = once(
  async (code: string) => {
    const customerId = idOfMember();
    const tell = (message: string, variant: ToastVariant) => {
      if (idOfMember() === customerId) toast.show({ message, variant });
    };
    try {
      const answer = await loyaltyApi.updateLoyaltyDailyLoginReferralCode({ customerId, code });
      if (!answer.data?.data?.code) throw new Error('The answer has no code.');
    } catch (error) {
      // such as that somebody else has this code
      const reason = error instanceof LoyaltyRefusal && error.message;
      tell(reason || translator.t('integrations:redeem_error'), 'danger');
      return false;
    } finally {
      refreshLoyaltyAllApi(); // without an answer, too, it may have counted
    }
    tell(translator.t('integrations:referral_code_updated'), 'success');
    // whoever copies or shares the invitation next needs the new link, which their record brings
    const queryKey = loyaltyQueryKeys.getLoyaltyCustomerInfo({ customerId });
    await queryClient.refetchQueries({ queryKey, type: 'active' }, { cancelRefetch: false });
    return true;
  },
  (code) => [idOfMember(), code],
);

export function useReferralCode() {
  const { mutateAsync, isPending } = useMutation({ mutationFn: save });
  return { saveReferralCode: mutateAsync, isSaving: isPending };
}
