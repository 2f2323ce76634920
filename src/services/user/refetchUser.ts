import { GetUserDocument } from '@/api/generated/operations';
import { platform } from '@/platform/device';
import { fetchQuery, type Refetch } from '../graphql/refetch';

export const userRequest = { query: GetUserDocument, variables: { platform } };

/** For changes that the user's record shows too, such as a page's title. */
export const refetchUser: Refetch = async (client, signal) => {
  const data = await fetchQuery(client, userRequest, signal);
  // Without `overwrite`, unlike other refetches: it would drop the social icons' fields that `GetUser` doesn't select.
  client.writeQuery({ ...userRequest, data });
};
