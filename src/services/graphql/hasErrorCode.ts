import { CombinedGraphQLErrors } from '@apollo/client';

/** Whether the service gave this code, perhaps among others, as the reason for a refusal. */
export const hasErrorCode = (error: unknown, code: string): boolean =>
  CombinedGraphQLErrors.is(error) && error.errors.some(({ extensions }) => extensions?.code === code);
