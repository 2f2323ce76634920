import type { Area } from '../../base/area.ts';
import type { Story } from '../../base/people.ts';
import { accountState } from '../../base/state.ts';
import type { World } from '../../base/world.ts';
import { pageOf } from '../account/page.ts';

type Settings = {
  shopEntryPointOnLinksEnabled: boolean;
  termsNeedAccept: boolean;
  onboardingCohort: string | null;
  conciergeShopState: string | null;
  onboardingTabBadge: string | null;
  onboardingFlowStyle: string | null;
  storeApplicationStatus: string;
  autoAffiliateLinksEnabled: boolean;
  flags: { name: string; value: unknown }[];
};

/** Settings of a shop before its onboarding. Each story gets a different onboarding flow. */
const unopened = (style: string, badge: string, cohort: string | null): Settings => ({
  shopEntryPointOnLinksEnabled: false,
  termsNeedAccept: true,
  onboardingCohort: cohort,
  conciergeShopState: null,
  onboardingTabBadge: badge,
  onboardingFlowStyle: style,
  storeApplicationStatus: 'NOT_STARTED',
  autoAffiliateLinksEnabled: false,
  flags: [],
});

const SETTINGS: Record<Story, Settings> = {
  potter: {
    shopEntryPointOnLinksEnabled: true,
    termsNeedAccept: false,
    onboardingCohort: 'TYPE_3',
    conciergeShopState: null,
    onboardingTabBadge: null,
    onboardingFlowStyle: 'MEDIUM',
    storeApplicationStatus: 'ACCEPTED',
    autoAffiliateLinksEnabled: false,
    flags: [{ name: 'amazonOnboardingCompleted', value: false }],
  },
  musician: unopened('FULL', 'CREATE_YOUR_SHOP', 'TYPE_3'),
  beginner: unopened('MEDIUM', 'APPLY_TO_SHOPS', 'TYPE_6'),
  empty: unopened('SHORT', 'CREATE_YOUR_SHOP', null),
};

const settingsOf = accountState(({ story }) => structuredClone(SETTINGS[story]));

export const TAB_BADGES = ['CREATE_YOUR_SHOP', 'CLAIM_SHOP', 'APPLY_TO_SHOPS', 'SHOP_READY'] as const;

/** Sets the shop tab's onboarding badge for every existing account. */
export function advertiseShop(world: World, badge: (typeof TAB_BADGES)[number]): void {
  for (const account of world.people.users.flatMap(({ accounts }) => accounts)) {
    settingsOf({ world, account }).onboardingTabBadge = badge;
  }
}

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
      call.ownAccount(accountUuid);
      return { walletEnabled: true };
    },
    getCommerceMonetizationVariation: ({ accountUuid }: ForAccount, call) => {
      call.ownAccount(accountUuid);
      return { variation: 'control' };
    },
    // The account stays in the group after opting in: without a group the app hides the setting for opting out.
    getCommerceBannerUserGroups: ({ accountUuid }: ForAccount, call) => ({
      bannerUserGroups: call.ownAccount(accountUuid).story === 'potter' ? ['AFFILIATE_LINK_MONETIZATION'] : [],
    }),
    getCommerceBannerInfoUserEarningBoost: ({ accountUuid }: ForAccount, call) => {
      const { id, story } = call.ownAccount(accountUuid);
      return {
        id: `boost-${id}`,
        ...(story === 'potter' ? { potentialEarnings: 84.5, clicks: 1240 } : { potentialEarnings: 0, clicks: 0 }),
      };
    },
  },
  mutations: {
    acceptCommerceMonetizationTerms: ({ accountUuid }: ForAccount, call) => ({
      accountUuid,
      ...Object.assign(settingsOf(call, call.ownAccount(accountUuid)), { termsNeedAccept: false }),
    }),
    optIntoCommerceConcierge: ({ accountUuid }: ForAccount, call) => {
      call.ownAccount(accountUuid);
      return true;
    },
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
    CommerceStore: { monetizationTerms: ({ termsNeedAccept }: Settings) => ({ needsAccept: termsNeedAccept }) },
  },
};
