import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { AddLinkDocument } from '@/api/generated/operations';
import { EventTracking } from '@/eventTracking/EventTracking';
import { i18nInstance } from '@/i18n/language';
import { Toast } from '@/modules/common';
import { readLinkList, readLinkOrder, rearrangeActiveLinks } from '../cache/linkCache';
import { withLinkAt } from '../cache/linkOrder';
import { LinkType } from '../constants';
import { getTransformedLink } from '../events/linkPayload';
import { trackLinkLive } from '../events/trackLinkLive';
import { goldenLinkEvents } from '../events/useTrackGoldenLinkEvent';
import type { Link } from '../Link';
import { getUrlDomain } from '../urls/linkUrls';
import { useSaveLinkChange } from './useSaveLinkChange';

export type AddLinkRequest = { type: typeof LinkType.Group };

export type AddLinkResult = { result: 'success'; link: Link } | { result: 'fail-no-return' };

/** Adds a link at the top of the page. There is no optimistic update: it appears with the response. */
export function useAddLink() {
  const { cache } = useApolloClient();
  const save = useSaveLinkChange();
  const addNewLink = useCallback(
    async ({ type }: AddLinkRequest): Promise<AddLinkResult> => {
      let knownIds = new Set<number>();
      const { data } = await save({
        mutation: AddLinkDocument,
        variables: { type },
        onSend: () => {
          knownIds = new Set(readLinkOrder(cache).items.map(({ id }) => id));
        },
        update: (target, { addLink: link }) => {
          if (link) rearrangeActiveLinks(target, withLinkAt(link.id, 0));
        },
        recoverResponse: () => {
          const first = readLinkList(cache)?.items[0];
          return first?.type === type && !knownIds.has(first.id) ? { addLink: first } : undefined;
        },
        onSaved: ({ addLink: link }) => {
          if (link) trackAdded(link);
        },
        onFailed: () => {
          Toast.show({ type: 'error', title: i18nInstance.t('AddNewLink:errorMessage'), timeToDismiss: 3000 });
        },
      });
      return data?.addLink ? { result: 'success', link: data.addLink } : { result: 'fail-no-return' };
    },
    [cache, save],
  );
  return { addNewLink };
}

function trackAdded(link: Link): void {
  const url = link.url ?? '';
  const urlDomain = getUrlDomain(url);
  const payload = { ...getTransformedLink(link), urlDomain, creationMethod: 'Entered URL' as const };
  EventTracking.trackEvent('AdminLinkAppAdded', {
    linkAppId: payload.platform,
    linkAppType: link.type ?? '',
    linkId: link.id,
    defaultBehavior: (link.context && 'embedOption' in link.context && link.context.embedOption) || '',
    source: '',
    sourcePosition: 0,
    url,
    urlDomain,
  });
  goldenLinkEvents.trackLinkCreated('Links Builder', payload);
  if (trackLinkLive({ ...link, active: false }, link)) goldenLinkEvents.trackLinkActivated(payload, false);
}
