import { useMutation, useQuery } from '@tanstack/react-query';
import { useIntegrations } from '../useIntegrations';
import { bonifyQueryService, type BonifyCustomerRequest } from './bonifyQueryService';

/** The merchant's own registration form, for shops that have one. */
export function useBonify() {
  const app = useIntegrations().integrations?.find(({ app_code }) => app_code === 'bonify');
  const bonifyCustomers = app?.config_key;
  const fields = useQuery({
    ...bonifyQueryService.bonifyGetFields(),
    enabled: Boolean(bonifyCustomers?.api_key),
  });
  const { mutateAsync } = useMutation(bonifyQueryService.bonifyCreateCustomer());
  return {
    bonifyCustomers,
    dataFieldsCustomer: fields.data,
    hasFailed: fields.isError && !fields.isFetching,
    readAgain: () => void fields.refetch(),
    handleCreateCustomerBonify: (data: BonifyCustomerRequest) => mutateAsync({ data }),
  };
}
