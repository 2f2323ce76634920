/*
 * Flattens the nullable result of the settings query into plain values, so that callers needn't
 * handle a missing store. The query uses the same document and variables as `shopSettingsRequest`,
 * so what the changes write to that cache entry shows up here.
 */
import { useGetCommerceStoreSettingsQuery } from '@/api/generated/operations';
import { useLoggedError } from '@/core/monitoring/useLoggedError';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import { useLoadState } from '@/modules/common';
import { useRereadOnReturn } from '@/services/graphql/useRereadOnReturn';
import { shopSettingsQueue } from './shopSettingsQueue';

/** Names in `flags`. */
export const CommerceSettingsFlags = { AmazonOnboardingEnrollment: 'amazonOnboardingCompleted' } as const;

/** The selected account's shop settings, with their defaults until they have loaded. Change them with `useShopSettingsChanges`. */
export function useShopSettings() {
  const { accountUuid } = useSelectedAccount();
  const { data, error, refetch } = useGetCommerceStoreSettingsQuery({
    variables: { accountUuid },
    skip: !accountUuid,
  });
  useLoggedError('useGetCommerceStoreSettingsQuery', error);
  useRereadOnReturn(shopSettingsQueue, Boolean(data));

  // An account without a store gets the same defaults as one whose settings haven't loaded. Only
  // `load`, which is given the whole `data`, can tell the two apart.
  const store = data?.getCommerceStore;
  // A missing `flags` list gives an empty map. If a name occurs twice, the last value wins.
  return {
    load: useLoadState({ data, error, refetch }),
    termsNeedAccept: store?.monetizationTerms?.needsAccept ?? false,
    shopEntryPointOnLinksEnabled: store?.shopEntryPointOnLinksEnabled ?? false,
    onboardingFlowStyle: store?.onboardingFlowStyle ?? null,
    onboardingTabBadge: store?.onboardingTabBadge ?? null,
    conciergeShopState: store?.conciergeShopState ?? null,
    onboardingCohort: store?.onboardingCohort ?? null,
    autoAffiliateLinksEnabled: store?.autoAffiliateLinksEnabled ?? false,
    storeApplicationStatus: store?.storeApplicationStatus ?? null,
    flags: new Map(store?.flags?.map(({ name, value }) => [name, value])),
  };
}
