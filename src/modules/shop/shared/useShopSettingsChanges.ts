/*
 * Saves changes of the shop settings through one shared routine. Each change names its mutation,
 * the fields it sets and how settings are turned into its response. `save` writes those fields to
 * the cached settings at once, sends the request through the settings queue and then writes what
 * the service returned. Both writes merge into the cached record, so settings that a mutation
 * doesn't mention keep their values.
 */
import type { ApolloCache, TypedDocumentNode } from '@apollo/client';
import { useMemo } from 'react';
import type { CommerceConciergeShopState } from '@/api/generated/enumerations';
import {
  AcceptCommerceMonetizationTermsDocument,
  SetCommerceAutoAffiliateLinksEnabledDocument,
  SetCommerceConciergeShopStateDocument,
  SetShopEntryPointOnLinksEnabledDocument,
} from '@/api/generated/operations';
import type { CommerceStoreSettingsFragment } from '@/api/generated/types';
import { useLogger } from '@/core/monitoring/Logger';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { markPageChanged } from '@/modules/appearance/shared/pageChanges';
import { isSame } from '@/modules/common';
import { useSaveChange } from '@/services/graphql/useSaveChange';
import { defaultErrorHandler } from '@/services/http/errorToasts';
import { shopSettingsQueue, shopSettingsRequest } from './shopSettingsQueue';

type Settings = CommerceStoreSettingsFragment;

type SettingsChange<Data, Variables> = {
  /** For the log. */
  name: string;
  mutation: TypedDocumentNode<Data, Variables>;
  /**
   * `NoInfer` lets the mutation alone decide the type, so wrong variables are a type error at the
   * call.
   */
  variables: NoInfer<Variables>;
  /**
   * Used twice: for the optimistic write, and to tell whether the stored settings already contain
   * the change.
   */
  fields: Partial<Settings>;
  /** Each mutation responds with some of the settings. */
  toResponse: (settings: Settings) => NoInfer<Data>;
  onSaved?: () => void;
  /** Only logs a failure: the creator didn't ask for this change. */
  isSilent?: boolean;
};

/** What an account without a shop gets with its first setting. */
const noSettings: Settings = {
  __typename: 'CommerceStore',
  accountUuid: null,
  shopEntryPointOnLinksEnabled: null,
  monetizationTerms: null,
  onboardingCohort: null,
  conciergeShopState: null,
  onboardingTabBadge: null,
  onboardingFlowStyle: null,
  storeApplicationStatus: null,
  autoAffiliateLinksEnabled: null,
  flags: null,
};

/**
 * The settings have no id, so responses of mutations don't reach the cached record by themselves. Does nothing until they
 * have loaded.
 */
const writeFields = (cache: ApolloCache, accountUuid: string, fields: Partial<Settings>): void =>
  void cache.updateQuery(shopSettingsRequest(accountUuid), (data) =>
    data ? { getCommerceStore: { ...noSettings, ...data.getCommerceStore, accountUuid, ...fields } } : undefined,
  );

/** Changes of the selected account's shop settings. Each resolves to whether it was saved, and reports its own failure. */
export function useShopSettingsChanges() {
  const saveChange = useSaveChange();
  const logger = useLogger();

  // Memoized so that callers can use these functions as dependencies: they stay the same as long
  // as `saveChange` and `logger` do.
  return useMemo(() => {
    async function save<Data extends Record<string, Partial<Settings> | null>, Variables>({
      name,
      fields,
      toResponse,
      isSilent = false,
      ...request
    }: SettingsChange<Data, Variables>): Promise<boolean> {
      // Looked up once per save, so that the later callbacks write to the account with which the
      // change began, even if another has been selected since.
      const accountUuid = selectedAccountUuid();
      const { data } = await saveChange<Data, Variables>({
        ...request,
        queue: shopSettingsQueue,
        optimisticUpdate: (cache) => writeFields(cache, accountUuid, fields),
        // The response has one root field, named after the mutation, so its first value holds the
        // settings. If that is null, the empty object leaves the cached settings as they were,
        // apart from the uuid.
        update: (cache, response) => writeFields(cache, accountUuid, Object.values(response)[0] ?? {}),
        recoverResponse(cache) {
          const settings = cache.readQuery(shopSettingsRequest(accountUuid))?.getCommerceStore;
          // Laying the change over the stored settings must make no difference. If
          // `autoAffiliateLinksEnabled` is stored as true, a change to true yields a response. If
          // it is stored as false, the merged copy differs and the result is undefined.
          return settings && isSame({ ...settings, ...fields }, settings) ? toResponse(settings) : undefined;
        },
        onFailed(error) {
          logger.error(name, error);
          if (!isSilent) defaultErrorHandler();
        },
      });
      return Boolean(data);
    }

    return {
      setShopEntryPointOnLinksEnabled: (enabled: boolean) =>
        save({
          name: 'useSetShopEntryPointOnLinksEnabledMutation failed',
          mutation: SetShopEntryPointOnLinksEnabledDocument,
          variables: { accountUuid: selectedAccountUuid(), enabled },
          fields: { shopEntryPointOnLinksEnabled: enabled },
          toResponse: (settings) => ({ setShopEntryPointOnLinksEnabled: settings }),
          onSaved: markPageChanged,
        }),

      enableCommerceAutoAffiliateLinks: (enabled: boolean) =>
        save({
          name: 'useSetCommerceAutoAffiliateLinksEnabledMutation failed',
          mutation: SetCommerceAutoAffiliateLinksEnabledDocument,
          variables: { accountUuid: selectedAccountUuid(), enabled },
          fields: { autoAffiliateLinksEnabled: enabled },
          toResponse: (settings) => ({ setCommerceAutoAffiliateLinksEnabled: settings }),
        }),

      // Null is a valid state and is written to the cache as such. Without `options`, `isSilent`
      // falls back to false, so a failure also reaches the default error handler.
      setCommerceConciergeShopState: (state: CommerceConciergeShopState | null, options?: { isSilent: boolean }) =>
        save({
          name: 'useSetCommerceConciergeShopStateMutation failed',
          mutation: SetCommerceConciergeShopStateDocument,
          variables: { accountUuid: selectedAccountUuid(), state },
          fields: { conciergeShopState: state },
          toResponse: (settings) => ({ setCommerceConciergeShopState: settings }),
          ...options,
        }),

      // The merge is shallow, so the terms are replaced as a whole and need their own
      // `__typename`.
      acceptCommerceMonetizationTerms: () =>
        save({
          name: 'useAcceptCommerceMonetizationTermsMutation failed',
          mutation: AcceptCommerceMonetizationTermsDocument,
          variables: { accountUuid: selectedAccountUuid() },
          fields: { monetizationTerms: { __typename: 'CommerceMonetizationTerms', needsAccept: false } },
          toResponse: (settings) => ({ acceptCommerceMonetizationTerms: settings }),
        }),
    };
  }, [saveChange, logger]);
}
