/*
 * Saves changes to the account's social icons. Each function that the hook returns describes its
 * mutation: the variables, how the cache changes and how to tell from the cached icons that the
 * change was stored. `save` adds what they share: the queue that also orders the reads, a refetch
 * after success, a log entry on failure and the mark that the page has changed.
 */
import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useMemo } from 'react';
import type { SocialLinksPosition, SocialLinkType } from '@/api/generated/enumerations';
import {
  ReorderSocialLinksDocument,
  UpdateSocialLinkDocument,
  UpdateSocialLinksPositionDocument,
} from '@/api/generated/operations';
import type { SocialLinkInput } from '@/api/generated/types';
import { DataDog } from '@/core/monitoring/DataDog';
import type { Change, SavedChange } from '@/services/graphql/saveChange';
import { useSaveChange } from '@/services/graphql/useSaveChange';
import { watchAccount } from '@/services/graphql/watchAccount';
import { defaultErrorHandler } from '@/services/http/errorToasts';
import { markPageChanged } from '../pageChanges';
import {
  changeIcon,
  changeIconOrder,
  changeIconsPosition,
  isIconOrderStored,
  isIconsPositionStored,
  isIconStored,
  readIcons,
} from './socialIconCache';
import { socialIconQueue } from './socialIconQueue';
import { SocialUrlHelpers } from './SocialUrlHelpers';

type Callbacks = Pick<Change<unknown, unknown>, 'onFailed'> & { onSaved?: () => void };
type UpdateOptions = Callbacks & {
  /** Shows the change before the service has accepted it. */
  isOptimistic?: boolean;
};

/** The ways to change the account's social icons. All resolve to what `saveChange` returns. */
export function useSocialIconChanges() {
  const client = useApolloClient();
  const saveChange = useSaveChange();
  // Keeps the functions the same between renders, so that they can be dependencies of effects and
  // callbacks.
  return useMemo(() => {
    async function save<Data, Variables>(
      name: string,
      { onFailed = defaultErrorHandler, ...change }: Change<Data, Variables>,
    ): Promise<SavedChange<Data>> {
      // Must start before the request, to notice a change of account while that runs. The page of
      // another account is then not marked as changed.
      const hasAccountChanged = watchAccount();
      const result = await saveChange({
        ...change,
        queue: socialIconQueue,
        refetchOnSuccess: true,
        // Logs the error before the caller's handler runs. A caller that shows the error itself,
        // as the field hook does, passes a handler that does nothing.
        onFailed(error) {
          DataDog.log.warn(`${name} failed:`, { error: error.message });
          onFailed(error);
        },
      });
      // The page has changed even if the icons can't be read again.
      void result.refetched?.then(() => {
        if (!hasAccountChanged()) markPageChanged();
      });
      // Doesn't wait for the refetch, which goes on in `result.refetched`.
      return result;
    }

    /** A function builds on the stored icons. */
    function saveIcon(
      icon: SocialLinkInput | ((source: ApolloCache) => SocialLinkInput),
      { isOptimistic = false, ...callbacks }: UpdateOptions,
    ) {
      // A function is called again for each cache that it is given, so that the URL comes from
      // that cache and not from an earlier read.
      const iconFrom = (source: ApolloCache) => (typeof icon === 'function' ? icon(source) : icon);
      const update = (target: ApolloCache) => changeIcon(target, iconFrom(target));
      return save('useUpdateSocialLinkMutation', {
        mutation: UpdateSocialLinkDocument,
        variables:
          typeof icon === 'function' ? () => ({ updateSocialLink: icon(client.cache) }) : { updateSocialLink: icon },
        optimisticUpdate: isOptimistic ? update : undefined,
        update,
        // If the icon already has this URL and state, an object with null stands in for the
        // response. Undefined means that the change isn't there.
        recoverResponse: (source) => (isIconStored(source, iconFrom(source)) ? { updateSocialLink: null } : undefined),
        ...callbacks,
      });
    }

    return {
      /** An icon without a URL is removed from the page. */
      updateIcon: (icon: SocialLinkInput, options: UpdateOptions = {}) => saveIcon(icon, options),

      switchIcon(type: SocialLinkType, active: boolean) {
        // The request replaces the whole icon. Its URL may have been edited just before, or on another device.
        socialIconQueue.markStale(client, socialIconQueue.refetch);
        const iconFrom = (source: ApolloCache) => ({
          type,
          url: SocialUrlHelpers.getUrl(type, readIcons(source)),
          active,
        });
        return saveIcon(iconFrom, { isOptimistic: true });
      },

      reorderIcons: (order: readonly SocialLinkType[], callbacks?: Callbacks) =>
        save('useReorderSocialLinksMutation', {
          mutation: ReorderSocialLinksDocument,
          variables: { reorderSocialLinks: { socialLinks: order.map((type, position) => ({ type, position })) } },
          // Writes the same numbers as the request sends: the index of each type in `order`, from
          // 0.
          optimisticUpdate: (target) => changeIconOrder(target, order),
          recoverResponse: (source) => (isIconOrderStored(source, order) ? { reorderSocialLinks: null } : undefined),
          ...callbacks,
        }),

      moveIcons: (socialLinksPosition: SocialLinksPosition) =>
        save('useUpdateSocialLinksPositionMutation', {
          mutation: UpdateSocialLinksPositionDocument,
          variables: { updateSocialLinksPosition: { socialLinksPosition } },
          // Moves the icons as a group. Their order among themselves stays as it is.
          optimisticUpdate: (target) => changeIconsPosition(target, socialLinksPosition),
          recoverResponse: (source) =>
            isIconsPositionStored(source, socialLinksPosition) ? { updateSocialLinksPosition: null } : undefined,
        }),
    };
  }, [client, saveChange]);
}
