/*
 * Gives a screen two operations on one connected account, renaming and removing, both sent through
 * `saveChange` with the same queue and options. What differs per operation is the mutation, how
 * its outcome can be read back from the cache, and the text of the failure message. Errors end in
 * a log entry and a toast, so a caller only has to look at the boolean.
 */
import type { SocialIntegrationType } from '@/api/generated/enumerations';
import { DeleteSocialIntegrationDocument, UpdateSocialIntegrationDocument } from '@/api/generated/operations';
import { useLogger } from '@/core/monitoring/Logger';
import { useTranslation } from '@/i18n/useTranslation';
import { Toast } from '@/modules/common';
import { cachedAccount, socialIntegrationQueue } from '@/modules/shop/shared/socialIntegrationQueue';
import { useSaveChange } from '@/services/graphql/useSaveChange';

export type Connection = {
  id: string;
  type: SocialIntegrationType;
  displayName: string;
  /** The name of the platform. */
  platform: string;
};

/** Both show in the list once the service has accepted them, and report a failure. They resolve to whether it worked. */
export function useConnectionChanges({ id, type, platform }: Connection) {
  const { t } = useTranslation();
  const logger = useLogger();
  const saveChange = useSaveChange();
  // Spread into both calls, so that a rename and a deletion share one queue and neither can miss
  // the refetch.
  const inTurn = { queue: socialIntegrationQueue, refetchOnSuccess: true } as const;

  function reportFailure(error: unknown, log: string, message: string) {
    logger.error(log, error);
    Toast.show({ type: 'error', message });
  }

  return {
    async updateName(displayName: string): Promise<boolean> {
      const { data } = await saveChange({
        ...inTurn,
        mutation: UpdateSocialIntegrationDocument,
        variables: { input: { displayName, id, type } },
        // An entry with this id that already bears the wanted name serves as the mutation's
        // result. With another name, or no such entry, there is nothing to recover.
        recoverResponse(cache) {
          const integration = cachedAccount(cache)?.socialIntegrations?.find((known) => known?.id === id);
          return integration?.displayName === displayName ? { updateSocialIntegration: integration } : undefined;
        },
        onFailed: (error) =>
          reportFailure(
            error,
            'Failed updating social integration name',
            t('SocialIntegration:infoCard.updateError', { authType: platform }),
          ),
      });
      return Boolean(data);
    },

    async deleteConnection(): Promise<boolean> {
      const { data } = await saveChange({
        ...inTurn,
        mutation: DeleteSocialIntegrationDocument,
        variables: { id, type },
        // Lists leave out what they can't find in the cache.
        update: (cache) => cache.evict({ id: cache.identify({ __typename: 'SocialIntegration', id }) }),
        // `every` is true for an empty list, so removing the last connection is recognised too. If
        // the account or its list isn't cached, the chain gives undefined, which doesn't count as
        // deleted.
        recoverResponse: (cache) =>
          cachedAccount(cache)?.socialIntegrations?.every((known) => known?.id !== id)
            ? { deleteSocialIntegration: null }
            : undefined,
        onFailed: (error) =>
          reportFailure(
            error,
            'Failure when trying to delete social integration',
            t('SocialIntegration:infoCard.deleteError'),
          ),
      });
      // A recovered deletion counts as success: its field is null, but `data` itself is an object.
      return Boolean(data);
    },
  };
}
