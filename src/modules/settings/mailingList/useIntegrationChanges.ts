import { useApolloClient } from '@apollo/client/react';
import { UpdateMailingListIntegrationDocument } from '@/api/generated/operations';
import type { UpdateMailingListIntegrationMutation } from '@/api/generated/types';
import type { SavedChange } from '@/services/graphql/saveChange';
import { useSaveChange } from '@/services/graphql/useSaveChange';
import {
  changeIntegration,
  contextOf,
  findIntegration,
  holdsChange,
  toInput,
  type Integration,
  type IntegrationChange,
  type IntegrationContext,
  type StorageService,
} from './integrationRecord';
import { reportOutcome } from './reportOutcome';
import { mailingListQueue } from './useMailingListIntegrations';

type Saved = Promise<SavedChange<UpdateMailingListIntegrationMutation>>;

/** Changes show at once and are sent in turn. They never reject, and report their failures. */
export function useIntegrationChanges() {
  const client = useApolloClient();
  const saveChange = useSaveChange();

  const save = (integration: Integration, change: IntegrationChange): Saved => {
    const { id } = integration;
    const update = changeIntegration(id, change);
    return saveChange({
      mutation: UpdateMailingListIntegrationDocument,
      // Built when its turn comes, on what the changes before it have left.
      variables: () => ({ integration: toInput(findIntegration(client.cache, id) ?? integration, change) }),
      queue: mailingListQueue,
      optimisticUpdate: update,
      update,
      recoverResponse(cache) {
        const stored = findIntegration(cache, id);
        return stored && holdsChange(stored, change) ? { updateMailingListIntegration: null } : undefined;
      },
      ...reportOutcome,
    });
  };

  const findPending = ({ id }: Integration) => findIntegration(client.cache, id, { withPending: true });

  const isStorageChosen = (integration: Integration, service: StorageService) =>
    findPending(integration)?.service === service;

  /** Whether the user has chosen another storage, or signed out of Google. */
  const isStorageLeft = (integration: Integration, service: StorageService) => {
    const pending = findPending(integration);
    return pending?.service !== service || (service === 'GOOGLE_SHEETS' && contextOf(pending).accessToken === '');
  };

  /**
   * Saves settings of a storage, unless the user has left it. On phones a press doesn't blur a field, so what was typed
   * there arrives only after the choice of another storage, or the sign-out.
   */
  const saveStorage = async (
    integration: Integration,
    service: StorageService,
    context: Partial<IntegrationContext>,
  ): Saved => (isStorageLeft(integration, service) ? {} : save(integration, { context }));

  return { save, saveStorage, isStorageChosen, isStorageLeft };
}
