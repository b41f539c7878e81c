import { translator } from '@/i18n/translator';
import { FailedRead, type GraphQLBody } from '@/services/clients/answer';
import type { CustomerError } from '@/services/customer/customerApi';

type Refusal = GraphQLBody<{
  customerAccessTokenCreate?: { customerUserErrors?: CustomerError[] } | null;
}>;

/** Why a sign-in failed, and what to do about it. */
export function signInProblem(error: unknown): string {
  const body = error instanceof FailedRead ? (error.answer.data as Refusal | undefined) : undefined;
  const [refusal] = body?.data?.customerAccessTokenCreate?.customerUserErrors ?? [];
  if (refusal?.code === 'UNIDENTIFIED_CUSTOMER')
    return translator.t(
      'account:login_no_match',
      'This email and password don’t match. Check both, then try again.',
    );
  return (
    refusal?.message ||
    translator.t(
      'account:login_failed',
      'We couldn’t log you in. Check your connection, then try again.',
    )
  );
}
