/*
 * Gathers from flags, queries and the user context everything that decides on the rows of the
 * settings tab. Queries whose answer could not change a row are skipped, but their hooks are still
 * called on each render, which keeps the hook order fixed.
 */
import { useFlag, useUserFlag } from '@/core/flags/useFlag';
import { useCommerceBannerUserGroups } from '@/modules/shop/shared/useCommerceBannerUserGroups';
import { useIsEligibleForShops } from '@/modules/shop/shared/useIsEligibleForShops';
import { useShouldShowWallet } from '@/modules/shop/shared/useShouldShowWallet';
import { useSocialIntegrations } from '@/modules/shop/shared/useSocialIntegrations';
import { useUserContext } from '@/services/user/UserContext';
import { usePasswordReset } from '../user/usePasswordReset';
import type { SettingsAccess } from './settingsGroups';

export function useSettingsAccess(): SettingsAccess {
  const hasStore = useFlag('mobile_store_enabled');
  const hasWallet = useShouldShowWallet();
  // Who has a shop sees their commissions anyway, and who has no wallet never does.
  const skip = hasStore || !hasWallet;
  const managesSocialIntegrations = useUserFlag('mobile_social_management');
  // While the flag is off nothing is asked for, and the `&&` below makes the result false whatever
  // this returns.
  const { socialIntegrations, hasFailed } = useSocialIntegrations({ skip: !managesSocialIntegrations });
  // A skipped or unanswered eligibility query counts as false. With a store that hides nothing,
  // since `hasStore` alone shows the commissions.
  return {
    hasStore,
    hasWallet,
    isInBannerGroup: useCommerceBannerUserGroups({ skip }).groups.length > 0,
    isEligibleForShops: useIsEligibleForShops({ skip }) ?? false,
    hasSocialPlanner: useUserFlag('mobile_app_tavrel_dialog'),
    hasSubscribers: useUserContext().hasSubscriberNotificationsFeatureAccess,
    canResetPassword: usePasswordReset().canRequestPasswordReset,
    // A failed load has a row that says so.
    hasSocialIntegrations: managesSocialIntegrations && (hasFailed || socialIntegrations.length > 0),
  };
}
