import { CombinedGraphQLErrors } from '@apollo/client';
import { isOutcomeUnknown, type SavedChange } from '@/services/graphql/saveChange';
import type { SaveResult } from './formOptions';

/** For a text field that shows why the service has refused its text. A request without an answer says nothing about it. */
export function withReason({ data, error }: SavedChange<unknown>, defaultReason: string): SaveResult<{ text: string }> {
  if (data || !error || isOutcomeUnknown(error)) return { data, error };
  return { messages: { text: CombinedGraphQLErrors.is(error) ? error.message : defaultReason } };
}
