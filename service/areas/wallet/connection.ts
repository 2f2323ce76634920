import type { Area } from '../../base/area.ts';
import type { Account } from '../../base/people.ts';
import { notFound } from '../../base/refusal.ts';
import { html, redirect } from '../../base/responses.ts';
import { accountState } from '../../base/state.ts';
import type { World } from '../../base/world.ts';
import { markup } from '../../pages/markup.ts';
import { page } from '../../pages/page.ts';

export type Connection = { status: 'active' | 'pending'; accountId: string };

/** The creator's account at the payout provider; null until a wallet is set up. */
export const connectionOf = accountState(({ story, id }): { current: Connection | null } => ({
  current: story === 'potter' ? { status: 'active', accountId: `payout-${id}` } : null,
}));

const TYPE_NAMES = { active: 'ActiveWalletConnection', pending: 'PendingWalletConnection' };

export const connectionRecord = ({ origin }: World, { status, accountId }: Connection) => ({
  __typename: TYPE_NAMES[status],
  status,
  provider: 'stripe',
  accountId,
  onboardingUrl: `${origin}/payouts/${accountId}/onboarding`,
  dashboardUrl: `${origin}/payouts/${accountId}`,
});

const accountsOf = (world: World): Account[] => world.people.users.flatMap(({ accounts }) => accounts);

function connectionAt(world: World, accountId: string | undefined): Connection {
  const found = accountsOf(world)
    .map((account) => connectionOf({ account, world }).current)
    .find((known) => known?.accountId === accountId);
  if (!found) throw notFound('Payout account');
  return found;
}

/** Fakes of the payout provider's pages. */
export const payoutPages: Area = {
  routes: {
    'GET /payouts/:accountId': ({ world, params: { accountId } }) => {
      const { status } = connectionAt(world, accountId);
      const hint = status === 'active' ? 'Your payout account is connected.' : 'Your payout account isn’t ready yet.';
      return html(page('en', 'Payouts', hint, markup``));
    },
    'GET /payouts/:accountId/onboarding': ({ world, params: { accountId = '' } }) => {
      connectionAt(world, accountId);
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
      connectionAt(world, accountId).status = 'active';
      return redirect(`${world.origin}/payouts/${accountId}`);
    },
  },
};
