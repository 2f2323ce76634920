/*
 * Turns the posts that arrive with the social integrations into the accounts of a media grid, one
 * account per integration and in the same order. Refreshing and paging go through the same queue.
 * A further page comes from the same query with a cursor added, and is written to the Apollo cache
 * instead of being returned. Paging therefore relies on the cache joining pages under one entry:
 * the cursor is looked up with the plain variables, while the page is stored with the longer ones.
 */
import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useMemo } from 'react';
import { GetSocialIntegrationsDocument } from '@/api/generated/operations';
import type { GetSocialIntegrationsQuery } from '@/api/generated/types';
import { Failure } from '@/core/errors/Failure';
import { fetchQuery } from '@/services/graphql/refetch';
import { socialIntegrationQueue, socialIntegrationVariables } from '../../shared/socialIntegrationQueue';
import { MediaGrid, type PlatformGridProps } from '../grid/MediaGrid';
import type { MediaSource, SocialIntegration } from './mediaSource';

/** The posts of several accounts, whose first pages come with the integrations themselves. */
export function InstagramMedia({ integrations, ...grid }: PlatformGridProps) {
  return <MediaGrid {...grid} source={useInstagramMedia(integrations)} />;
}

function useInstagramMedia(integrations: readonly SocialIntegration[]): MediaSource {
  const client = useApolloClient();
  return useMemo(
    () => ({
      refresh: () => socialIntegrationQueue.refresh(client),
      accounts: integrations.map((integration) => {
        // Undefined posts leave `media` undefined, which the grid can tell from an empty list. A
        // post without a thumbnail is dropped, so fewer items may show than the platform sent.
        const posts = postsOf(integration);
        return {
          integrationId: integration.id,
          media: posts?.items?.flatMap(({ id, thumbnailUrl, permalink, mediaUrl }) =>
            thumbnailUrl
              ? {
                  contentId: id,
                  embedUrl: '',
                  provider: 'instagram',
                  thumbnailSrc: thumbnailUrl,
                  integrationId: integration.id,
                  url: permalink,
                  videoUrl: mediaUrl,
                }
              : [],
          ),
          loadNextPage: posts?.after ? () => loadNextPage(client, integration.id) : undefined,
        };
      }),
    }),
    [client, integrations],
  );
}

/**
 * The context is a union, and not every member has `posts`. A missing context and one of another
 * kind both give undefined.
 */
const postsOf = ({ context }: SocialIntegration) => (context && 'posts' in context ? context.posts : undefined);

const postsIn = (data: GetSocialIntegrationsQuery | null, integrationId: string) => {
  const integration = data?.currentUser?.selectedAccount?.socialIntegrations?.find(
    (candidate) => candidate?.id === integrationId,
  );
  return integration ? postsOf(integration) : undefined;
};

const loadNextPage = (client: ApolloClient, integrationId: string): Promise<void> =>
  socialIntegrationQueue.read(async (signal) => {
    const query = GetSocialIntegrationsDocument;
    // Read only now: an earlier page or a refresh has moved the cursor.
    const cached = client.readQuery({ query, variables: socialIntegrationVariables });
    const after = postsIn(cached, integrationId)?.after;
    // A call that waited behind the one which fetched the last page finds no cursor and ends
    // without a request.
    if (!after) return;
    const variables = { ...socialIntegrationVariables, after };
    const data = await fetchQuery(client, { query, variables, errorPolicy: 'all' }, signal);
    // With the policy 'all', Apollo can hand over incomplete data together with errors. Checking
    // before the write keeps the cached posts and their cursor as they were.
    if (!postsIn(data, integrationId)) throw new Failure('unavailable', 'The platform did not list the next posts');
    client.writeQuery({ query, variables, data });
  });
