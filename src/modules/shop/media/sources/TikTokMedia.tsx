/*
 * Feeds a media grid with the videos of a single account, which come from a query of their own, so
 * this source also reports a load state. The variables of the first page identify the list
 * throughout: the hook watches it, a refresh requests it again, and paging reads the cursor from
 * it. Refreshes and further pages take turns in the queue shared with the social integrations.
 */
import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useMemo } from 'react';
import { SocialIntegrationType } from '@/api/generated/enumerations';
import { GetTikTokMediaDocument, useGetTikTokMediaQuery } from '@/api/generated/operations';
import { useLoggedError } from '@/core/monitoring/useLoggedError';
import { useLoadState } from '@/modules/common';
import { fetchQuery, refetchQuery } from '@/services/graphql/refetch';
import { socialIntegrationQueue } from '../../shared/socialIntegrationQueue';
import { MediaGrid, type PlatformGridProps } from '../grid/MediaGrid';
import type { MediaSource, SocialIntegration } from './mediaSource';

/** The service requires a link, but ignores which. */
const firstPageOf = (tiktokIntegrationId: string) => ({ tiktokIntegrationId, linkId: 'mock', cursor: null });

/** The videos of one account: a personal one, if there is any. */
export function TikTokMedia({ integrations, ...grid }: PlatformGridProps) {
  return <MediaGrid {...grid} source={useTikTokMedia(integrations)} />;
}

function useTikTokMedia(integrations: readonly SocialIntegration[]): MediaSource {
  const client = useApolloClient();
  const personal = integrations.find(({ type }) => type === SocialIntegrationType.Tiktok);
  // The first integration stands in if none has the personal type.
  const integrationId = (personal ?? integrations[0])?.id ?? '';
  const variables = firstPageOf(integrationId);
  // Without an integration there is no account to ask for, so nothing is requested. The source
  // still holds one account then, with undefined media and no next page.
  const { data, error, refetch } = useGetTikTokMediaQuery({ variables, skip: !integrationId });
  useLoggedError('useGetTikTokMediaQuery', error);

  const page = data?.getTikTokVideosAll;
  const accounts = useMemo(
    () => [
      {
        integrationId,
        media: page?.videos?.flatMap(({ id, coverImageUrl, embedLink }) =>
          coverImageUrl
            ? {
                contentId: id,
                embedUrl: embedLink,
                provider: 'tiktok',
                thumbnailSrc: coverImageUrl,
                integrationId,
                url: '',
                videoUrl: '',
              }
            : [],
        ),
        loadNextPage: page?.hasMore ? () => loadNextPage(client, integrationId) : undefined,
      },
    ],
    [client, integrationId, page],
  );
  // Asks for the first page again, with a null cursor, however many pages were loaded before.
  const refresh = () =>
    socialIntegrationQueue.read((signal) => refetchQuery({ query: GetTikTokMediaDocument, variables })(client, signal));
  return { accounts, refresh, load: useLoadState({ data: page, error, refetch }) };
}

const loadNextPage = (client: ApolloClient, integrationId: string): Promise<void> =>
  socialIntegrationQueue.read(async (signal) => {
    const query = GetTikTokMediaDocument;
    const firstPage = firstPageOf(integrationId);
    const cached = client.readQuery({ query, variables: firstPage })?.getTikTokVideosAll;
    // Checked again when the queue gets here, as the button may have been pressed before an
    // earlier call reached the last page.
    if (!cached?.hasMore) return;
    const variables = { ...firstPage, cursor: cached.cursor };
    // The response is awaited before anything is written, so a failed request leaves the cached
    // list and its cursor alone, and the same page can be asked for again.
    client.writeQuery({ query, variables, data: await fetchQuery(client, { query, variables }, signal) });
  });
