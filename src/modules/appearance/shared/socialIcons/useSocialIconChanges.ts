import type { ApolloCache } from '@apollo/client';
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
} from './socialIconCache';
import { socialIconQueue } from './socialIconQueue';

type Callbacks = Pick<Change<unknown, unknown>, 'onFailed'> & { onSaved?: () => void };
type UpdateOptions = Callbacks & {
  /** Shows the change before the service has accepted it. */
  isOptimistic?: boolean;
};

/** The ways to change the account's social icons. All resolve to what `saveChange` returns. */
export function useSocialIconChanges() {
  const saveChange = useSaveChange();
  return useMemo(() => {
    async function save<Data, Variables>(
      name: string,
      { onFailed = defaultErrorHandler, ...change }: Change<Data, Variables>,
    ): Promise<SavedChange<Data>> {
      const hasAccountChanged = watchAccount();
      const result = await saveChange({
        ...change,
        queue: socialIconQueue,
        refetchOnSuccess: true,
        onFailed(error) {
          DataDog.log.warn(`${name} failed:`, { error: error.message });
          onFailed(error);
        },
      });
      // The page has changed even if the icons can't be read again.
      void result.refetched?.then(() => {
        if (!hasAccountChanged()) markPageChanged();
      });
      return result;
    }

    return {
      /** An icon without a URL is removed from the page. */
      updateIcon(icon: SocialLinkInput, { isOptimistic = false, ...callbacks }: UpdateOptions = {}) {
        const update = (cache: ApolloCache) => changeIcon(cache, icon);
        return save('useUpdateSocialLinkMutation', {
          mutation: UpdateSocialLinkDocument,
          variables: { updateSocialLink: icon },
          optimisticUpdate: isOptimistic ? update : undefined,
          update,
          recoverResponse: (cache) => (isIconStored(cache, icon) ? { updateSocialLink: null } : undefined),
          ...callbacks,
        });
      },

      reorderIcons: (order: readonly SocialLinkType[], callbacks?: Callbacks) =>
        save('useReorderSocialLinksMutation', {
          mutation: ReorderSocialLinksDocument,
          variables: { reorderSocialLinks: { socialLinks: order.map((type, position) => ({ type, position })) } },
          optimisticUpdate: (cache) => changeIconOrder(cache, order),
          recoverResponse: (cache) => (isIconOrderStored(cache, order) ? { reorderSocialLinks: null } : undefined),
          ...callbacks,
        }),

      moveIcons: (socialLinksPosition: SocialLinksPosition) =>
        save('useUpdateSocialLinksPositionMutation', {
          mutation: UpdateSocialLinksPositionDocument,
          variables: { updateSocialLinksPosition: { socialLinksPosition } },
          optimisticUpdate: (cache) => changeIconsPosition(cache, socialLinksPosition),
          recoverResponse: (cache) =>
            isIconsPositionStored(cache, socialLinksPosition) ? { updateSocialLinksPosition: null } : undefined,
        }),
    };
  }, [saveChange]);
}
