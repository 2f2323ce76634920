/*
 * Answers queries about an account's shop and changes its settings. Queries and mutations first
 * look the account up with ownAccount; where they need stored values, they take that account's
 * record from settingsOf, or its page from pageOf. The record begins as a copy of the seed for the
 * account's story, and mutations write into it in place, so a later query sees the change. Field
 * resolvers under CommerceStore then derive what the record does not hold in the shape the API
 * gives out.
 */
import type { Area } from '../../base/area.ts';
import type { Story } from '../../base/people.ts';
import { accountState } from '../../base/state.ts';
import { pageOf } from '../account/page.ts';

/**
 * One mutable record per account. The mutations below write the terms, the concierge state, the
 * tab badge and the two link switches; the remaining fields keep their seeded values here.
 */
export type ShopSettings = {
  shopEntryPointOnLinksEnabled: boolean;
  termsAccepted: boolean;
  onboardingCohort: string | null;
  conciergeShopState: string | null;
  /** Whether the service would build this shop. If not, opting in answers false. */
  conciergeAvailable: boolean;
  onboardingTabBadge: string | null;
  onboardingFlowStyle: string | null;
  storeApplicationStatus: string;
  autoAffiliateLinksEnabled: boolean;
  /** The account stays in its group after opting in: without a group the app hides the setting for opting out. */
  bannerUserGroups: string[];
  /** Until then, the shop hides its Amazon products. */
  amazonEnrolled: boolean;
};

/** Settings of a shop before its onboarding. Each story gets a different onboarding flow. */
const unopened = (style: string, badge: string, cohort: string | null): ShopSettings => ({
  shopEntryPointOnLinksEnabled: false,
  termsAccepted: false,
  onboardingCohort: cohort,
  conciergeShopState: null,
  conciergeAvailable: true,
  onboardingTabBadge: badge,
  onboardingFlowStyle: style,
  storeApplicationStatus: 'NOT_STARTED',
  autoAffiliateLinksEnabled: false,
  bannerUserGroups: [],
  amazonEnrolled: false,
});

/**
 * The Record type makes the compiler demand an entry for each story, so a new story can't be added
 * without deciding its shop settings. Only potter starts past the onboarding: terms accepted,
 * application accepted and in a banner group.
 */
const SETTINGS: Record<Story, ShopSettings> = {
  potter: {
    shopEntryPointOnLinksEnabled: true,
    termsAccepted: true,
    onboardingCohort: 'TYPE_3',
    conciergeShopState: null,
    conciergeAvailable: true,
    onboardingTabBadge: null,
    onboardingFlowStyle: 'MEDIUM',
    storeApplicationStatus: 'ACCEPTED',
    autoAffiliateLinksEnabled: false,
    bannerUserGroups: ['AFFILIATE_LINK_MONETIZATION'],
    amazonEnrolled: true,
  },
  musician: unopened('FULL', 'CREATE_YOUR_SHOP', 'TYPE_3'),
  beginner: unopened('MEDIUM', 'APPLY_TO_SHOPS', 'TYPE_6'),
  empty: unopened('MEDIUM', 'CREATE_YOUR_SHOP', null),
};

/**
 * The clone matters because mutations assign into the returned object. Without it they would write
 * into SETTINGS, and accounts with the same story would share their changes.
 */
export const settingsOf = accountState(({ story }) => structuredClone(SETTINGS[story]));

type ForAccount = { accountUuid: string };
type Switch = ForAccount & { enabled: boolean };

/** Shop settings and onboarding progress. */
export const shopSettings: Area = {
  queries: {
    getCommerceStore: ({ accountUuid }: ForAccount, call) => ({
      accountUuid,
      ...settingsOf(call, call.ownAccount(accountUuid)),
    }),
    getCommerceWalletEnabled: ({ accountUuid }: ForAccount, call) => {
      // The returned account isn't needed: the answer is the same for any account that passes this
      // lookup.
      call.ownAccount(accountUuid);
      return { walletEnabled: true };
    },
    getCommerceMonetizationVariation: ({ accountUuid }: ForAccount, call) => {
      call.ownAccount(accountUuid);
      return { variation: 'control' };
    },
    getCommerceBannerUserGroups: ({ accountUuid }: ForAccount, call) => settingsOf(call, call.ownAccount(accountUuid)),
    getCommerceBannerInfoUserEarningBoost: ({ accountUuid }: ForAccount, call) => {
      const account = call.ownAccount(accountUuid);
      // Only whether there is a group counts, not which one. Potter has one and gets 84.5 and
      // 1240; the other stories have an empty list and get zeros.
      const isInGroup = settingsOf(call, account).bannerUserGroups.length > 0;
      return {
        id: `boost-${account.id}`,
        ...(isInGroup ? { potentialEarnings: 84.5, clicks: 1240 } : { potentialEarnings: 0, clicks: 0 }),
      };
    },
  },
  mutations: {
    // Object.assign changes the stored record and returns it; the outer spread then copies it, so
    // accountUuid is in the answer but not in the record.
    acceptCommerceMonetizationTerms: ({ accountUuid }: ForAccount, call) => ({
      accountUuid,
      ...Object.assign(settingsOf(call, call.ownAccount(accountUuid)), { termsAccepted: true }),
    }),
    // Only reads the flag: opting in stores nothing.
    optIntoCommerceConcierge: ({ accountUuid }: ForAccount, call) =>
      settingsOf(call, call.ownAccount(accountUuid)).conciergeAvailable,
    // An omitted state is stored as null, so leaving it out clears the earlier value.
    setCommerceConciergeShopState: ({ accountUuid, state }: { accountUuid: string; state?: string | null }, call) => ({
      accountUuid,
      ...Object.assign(settingsOf(call, call.ownAccount(accountUuid)), { conciergeShopState: state ?? null }),
    }),
    setCommerceOnboardingTabBadge: (
      { accountUuid, tabBadge }: { accountUuid: string; tabBadge?: string | null },
      call,
    ) => ({
      accountUuid,
      ...Object.assign(settingsOf(call, call.ownAccount(accountUuid)), { onboardingTabBadge: tabBadge ?? null }),
    }),
    setCommerceAutoAffiliateLinksEnabled: ({ accountUuid, enabled }: Switch, call) =>
      Object.assign(settingsOf(call, call.ownAccount(accountUuid)), { autoAffiliateLinksEnabled: enabled }),
    setShopEntryPointOnLinksEnabled: ({ accountUuid, enabled }: Switch, call) =>
      Object.assign(settingsOf(call, call.ownAccount(accountUuid)), { shopEntryPointOnLinksEnabled: enabled }),
    // Writes to the account's page, not to the shop settings, and finds the account by its numeric
    // id instead of the uuid. A missing or null page falls back to 'LINKS'.
    setDefaultProfilePage: ({ id, defaultProfilePage }: { id: number; defaultProfilePage?: string | null }, call) => {
      const account = call.ownAccount(id);
      pageOf(call, account).defaultProfilePage = defaultProfilePage ?? 'LINKS';
      return account;
    },
    setStoreTabEnabled: ({ id, enabled }: { id: number; enabled: boolean }, call) => {
      const account = call.ownAccount(id);
      pageOf(call, account).isStoreTabEnabled = enabled;
      return account;
    },
  },
  types: {
    CommerceStore: {
      // Turns the stored flag around: after acceptCommerceMonetizationTerms sets termsAccepted to
      // true, needsAccept becomes false.
      monetizationTerms: ({ termsAccepted }: ShopSettings) => ({ needsAccept: !termsAccepted }),
      flags: ({ amazonEnrolled }: ShopSettings) => [{ name: 'amazonOnboardingCompleted', value: amazonEnrolled }],
    },
  },
};
