import { GetUserDocument } from '@/api/generated/operations';
import { platform } from '@/platform/device';
import { refetchQuery } from '../graphql/refetch';

/** For changes that the user's record shows too, such as a page's title. */
export const refetchUser = refetchQuery({ query: GetUserDocument, variables: { platform } });
