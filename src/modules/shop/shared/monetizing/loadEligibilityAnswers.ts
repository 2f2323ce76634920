import type { ApolloClient } from '@apollo/client';
import {
  GetCommerceStoreSettingsDocument,
  GetSensitiveContentOnProfileAndLinksDocument,
  GetViewsInRangeDocument,
} from '@/api/generated/operations';
import { getLogger } from '@/core/monitoring/Logger';
import { UserStore } from '@/core/user/UserStore';
import { lastThirtyDays } from '../eligibility';
import type { EligibilityAnswers } from './determineAutoMonetizeEligibility';

/** Loads what decides on an offer to the selected account. Failures are only logged: nobody is waiting for it. */
export async function loadEligibilityAnswers(client: ApolloClient): Promise<EligibilityAnswers> {
  const account = UserStore.getState().user?.selectedAccount;
  const [views, moderation, settings] = await Promise.all([
    client
      .query({ query: GetViewsInRangeDocument, variables: { id: account?.id ?? 0, range: lastThirtyDays() } })
      .catch(logAs('useGetViewsInRangeQuery')),
    client
      .query({
        query: GetSensitiveContentOnProfileAndLinksDocument,
        variables: { profileName: account?.username ?? '' },
        // An earlier response doesn't cover the new link.
        fetchPolicy: 'network-only',
      })
      .catch(logAs('useGetSensitiveContentOnProfileAndLinksQuery')),
    client
      .query({ query: GetCommerceStoreSettingsDocument, variables: { accountUuid: account?.uuid ?? '' } })
      .catch(logAs('useGetCommerceStoreSettingsQuery')),
  ]);
  return {
    viewsInRangeData: views?.data ?? null,
    contentModerationData: moderation?.data ?? null,
    // If unknown, the creator is asked.
    autoAffiliateLinksEnabled: settings?.data?.getCommerceStore?.autoAffiliateLinksEnabled ?? false,
  };
}

const logAs = (message: string) => (error: unknown) => getLogger().error(message, error);
