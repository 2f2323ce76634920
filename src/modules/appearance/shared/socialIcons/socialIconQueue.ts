import type { ApolloClient } from '@apollo/client';
import { GetSocialIconsDocument } from '@/api/generated/operations';
import { createQueue } from '@/services/graphql/queue';
import { refetchQuery } from '@/services/graphql/refetch';

/** Orders the reads and writes of social icons, so that no late response replaces a newer value. */
export const socialIconQueue = createQueue({
  refetch: refetchQuery({ query: GetSocialIconsDocument, variables: {} }),
});

/** Reads the icons again, which may have been changed elsewhere. If that fails, those that are cached stay. */
export function refreshSocialIcons(client: ApolloClient): void {
  const isCached = client.readQuery({ query: GetSocialIconsDocument }) !== null;
  if (!isCached) return;
  socialIconQueue.refresh(client).catch(() => undefined);
}
