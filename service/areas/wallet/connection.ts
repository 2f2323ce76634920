/*
 * Keeps the state of each account's wallet at the payout provider and serves the fake pages that
 * show or change it. `connectionOf` turns the state into the GraphQL record, whose onboarding URL
 * leads to a page here; its button opens the `done` route, which makes the wallet active. Records
 * and pages share one state object per account through `walletStateOf`, so a change shows in the
 * next query.
 */
import * as v from 'valibot';
import type { Area } from '../../base/area.ts';
import type { Account } from '../../base/people.ts';
import { notFound } from '../../base/refusal.ts';
import { html, redirect } from '../../base/responses.ts';
import { accountState } from '../../base/state.ts';
import type { World } from '../../base/world.ts';
import { markup } from '../../pages/markup.ts';
import { page } from '../../pages/page.ts';

/** "unconnected" is a wallet whose owner has no account at the payout provider yet. */
const STATES = ['missing', 'unconnected', 'pending', 'active', 'withoutDashboard', 'disabled', 'restricted'] as const;
type WalletState = (typeof STATES)[number];

export const WalletScenario = v.object({ user: v.optional(v.string()), state: v.picklist(STATES) });
export type WalletScenario = v.InferOutput<typeof WalletScenario>;

/**
 * Returns an object rather than the bare state so that callers can assign to `state` and have it
 * kept.
 */
export const walletStateOf = accountState(({ story }): { state: WalletState } => ({
  state: story === 'potter' ? 'active' : 'missing',
}));

/**
 * Has no entry for three states: `connectionOf` throws or returns on missing and unconnected
 * before the lookup, and turns withoutDashboard into active.
 */
const TYPE_NAMES = {
  pending: 'PendingWalletConnection',
  active: 'ActiveWalletConnection',
  disabled: 'DisabledWalletConnection',
  restricted: 'RestrictedWalletConnection',
};

/** The creator's account at the payout provider. */
export function connectionOf(world: World, account: Account) {
  const { state } = walletStateOf({ world, account });
  if (state === 'missing') throw notFound('Wallet');
  if (state === 'unconnected') return null;
  const status = state === 'withoutDashboard' ? 'active' : state;
  const accountId = `payout-${account.id}`;
  const dashboardUrl = `${world.origin}/payouts/${accountId}`;
  return {
    __typename: TYPE_NAMES[status],
    status,
    provider: 'stripe',
    accountId,
    onboardingUrl: `${dashboardUrl}/onboarding`,
    dashboardUrl: state === 'withoutDashboard' ? null : dashboardUrl,
  };
}

/**
 * Reverses the `payout-` prefix of `connectionOf`: `payout-7` finds the account with id 7 among
 * those of all users. The empty default matches no account and so ends as not found.
 */
function stateAt(world: World, accountId = ''): { state: WalletState } {
  const accounts = world.people.users.flatMap((user) => user.accounts);
  const account = accounts.find(({ id }) => accountId === `payout-${id}`);
  if (!account) throw notFound('Payout account');
  return walletStateOf({ world, account });
}

/** Fakes of the payout provider's pages. */
export const payoutPages: Area = {
  routes: {
    'GET /payouts/:accountId': ({ world, params: { accountId } }) => {
      const { state } = stateAt(world, accountId);
      return html(page('en', 'Payouts', `Your payout account is ${state}.`, markup``));
    },
    'GET /payouts/:accountId/onboarding': ({ world, params: { accountId = '' } }) => {
      // Called only for its refusal of an unknown account; the state itself isn't used.
      stateAt(world, accountId);
      return html(
        page(
          'en',
          'Get paid',
          'Stands in for the payment company. Nothing leaves this machine.',
          markup`
          <div class="card"><p>Connect a bank account to receive what you earn.</p><a class="submit" href="${world.origin}/payouts/${accountId}/onboarding/done">Connect</a></div>`,
        ),
      );
    },
    // A GET, because the onboarding page's "Connect" button is a plain link.
    'GET /payouts/:accountId/onboarding/done': ({ world, params: { accountId = '' } }) => {
      stateAt(world, accountId).state = 'active';
      return redirect(`${world.origin}/site`);
    },
  },
};
