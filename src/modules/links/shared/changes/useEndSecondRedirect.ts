import { toErrorLike } from '@apollo/client/errors';
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { SetLinkModifiersDocument } from '@/api/generated/operations';
import { i18nInstance } from '@/i18n/language';
import { Toast } from '@/modules/common';
import type { SavedChange } from '@/services/graphql/saveChange';
import { readLink } from '../cache/linkCache';
import { linkQueue } from '../loading/linkQueue';
import { fetchActiveLinks } from '../loading/loadActiveLinks';
import { isRedirecting, noRedirect, otherRedirects } from '../rules/linkRules';
import { linksAndMembers } from '../rules/linksAndMembers';
import { showSaveError } from './errorToasts';
import { useSaveLinkChange } from './useSaveLinkChange';

/**
 * For a link that returns to the page, from the archive or by its switch. Its redirect would run again, so it is ended if
 * another one runs by now. The return depends on the result.
 */
export function useEndSecondRedirect() {
  const client = useApolloClient();
  const save = useSaveLinkChange();

  return useCallback(
    async (id: number): Promise<SavedChange<unknown>> => {
      const link = readLink(client.cache, id, { optimistic: true });
      const redirecting = link ? linksAndMembers([link]).filter((member) => isRedirecting(member)) : [];
      if (!link || redirecting.length === 0) return { data: true };

      const search = linkQueue.write(async (signal): Promise<SavedChange<boolean>> => {
        try {
          await linkQueue.revalidate(signal);
          return { data: otherRedirects(link, await fetchActiveLinks(client, signal)).length > 0 };
        } catch (error) {
          if (!signal.aborted) showSaveError();
          return { error: toErrorLike(error) };
        }
      });
      // Queued before the search has ended, so that the return, which is queued next, can't overtake them.
      const changes = redirecting.map((member) =>
        save({
          linkId: member.id,
          mutation: SetLinkModifiersDocument,
          variables: { id: member.id, modifiers: noRedirect },
          dependsOn: search,
          onSaved: () =>
            Toast.show({
              type: 'info',
              title: i18nInstance.t('ExpressLink:disableMessage'),
              message: i18nInstance.t('ExpressLink:overlay.otherActiveExpressLink.message'),
            }),
        }),
      );
      const found = await search;
      if (found.error) return found;
      const results = found.data ? await Promise.all(changes) : [];
      return results.find(({ data }) => !data) ?? { data: true };
    },
    [client, save],
  );
}
