import type { MutationOptions } from '@tanstack/react-query';
import { queryClient } from './queryClient';

/** Runs a mutation outside a component. Whoever watches its key sees it all the same. */
export const runMutation = <Data, Variables = void>(
  options: MutationOptions<Data, Error, Variables>,
  variables: Variables,
) => queryClient.getMutationCache().build(queryClient, options).execute(variables);
