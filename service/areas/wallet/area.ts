/*
 * Answers the wallet's GraphQL queries and mutations. Commissions are only filtered, sorted and
 * summed here, while the wallet state and the affiliate tokens are objects that mutations change
 * in place and later calls read again. Commission and wallet resolvers take an `accountUuid` and
 * go through `call.ownAccount`, which refuses accounts of other users; the token resolvers work on
 * the selected account.
 */
import type { Area } from '../../base/area.ts';
import type { Call } from '../../base/call.ts';
import type { Account, Story } from '../../base/people.ts';
import { invalid, notFound } from '../../base/refusal.ts';
import { accountState } from '../../base/state.ts';
import { commissionsOf, worthOf, type Commission } from './commissions.ts';
import { connectionOf, walletStateOf } from './connection.ts';
import { payoutsOf } from './payouts.ts';

type AffiliateToken = { program: string; token: string };

const TOKENS: Record<Story, AffiliateToken[]> = {
  potter: [{ program: 'amazon', token: 'mayamakes-21' }],
  musician: [{ program: 'apple', token: '11lnightferry' }],
  beginner: [],
  empty: [],
};

/**
 * The clone keeps token mutations out of `TOKENS`, which would otherwise pass one account's
 * changes on to others with the same story.
 */
const tokensOf = accountState(({ story }) => structuredClone(TOKENS[story]));

function walletOf(call: Call, account: Account) {
  const connection = connectionOf(call.world, account);
  const payable = commissionsOf(call, account).filter(({ status }) => status === 'APPROVED');
  return {
    accountUuid: account.uuid,
    balances: [{ amount: worthOf(payable), currency: 'USD' }],
    connection,
  };
}

/**
 * The dates are ISO strings, so comparing them as text sorts them by time. One without a time
 * comes before the timed ones of its day.
 */
const byDate = (one: Commission, other: Commission) => one.displayDate.localeCompare(other.displayDate);
const byValue = (one: Commission, other: Commission) => one.displayValue - other.displayValue;

const ORDERS: Record<string, (one: Commission, other: Commission) => number> = {
  ASC: byDate,
  DESC: (one, other) => byDate(other, one),
  VALUE_ASC: byValue,
  VALUE_DESC: (one, other) => byValue(other, one),
};

type CommissionsArgs = {
  accountUuid: string;
  statuses?: string[] | null;
  skip?: number;
  limit?: number;
  order?: string | null;
  types?: string[] | null;
};

const LINK_FEES: Record<string, number> = { stripe: 3, square: 3.5, paypal: 0 };

/** Creators' earnings from product recommendations, and their tokens for affiliate programmes. */
export const wallet: Area = {
  queries: {
    getCommerceWallet: ({ accountUuid }: { accountUuid: string }, call) => walletOf(call, call.ownAccount(accountUuid)),
    getCommerceWalletPayoutHistory: ({ accountUuid }: { accountUuid: string }, call) =>
      payoutsOf(commissionsOf(call, call.ownAccount(accountUuid)), call.now),
    getCommerceCommissionsByAccountUuid: (
      { accountUuid, statuses, types, order, skip = 0, limit = 10 }: CommissionsArgs,
      call,
    ) => {
      if (skip < 0 || limit < 1 || limit > 100) throw invalid({ limit: 'Between 1 and 100' });
      // A null or absent filter lets everything through, but an empty list matches nothing.
      const found = commissionsOf(call, call.ownAccount(accountUuid))
        .filter(({ status, type }) => (!statuses || statuses.includes(status)) && (!types || types.includes(type)))
        .toSorted(ORDERS[order ?? 'DESC']);
      // Total and summary cover all matches, the records one page: with 25 matches, `skip` 20 and
      // `limit` 10 give a total of 25 and 5 records.
      return {
        limit,
        total: found.length,
        summary: { displayValue: worthOf(found) },
        records: found.slice(skip, skip + limit),
      };
    },
    getCommerceLinkFees: ({ provider }: { provider: string }) => ({ feePercentage: LINK_FEES[provider] ?? 0 }),
    getAffiliateTokens: (_args, call) => tokensOf(call),
  },
  mutations: {
    onboardCommerceWallet: ({ accountUuid }: { accountUuid: string }, call) => {
      const account = call.ownAccount(accountUuid);
      const wallet = walletStateOf(call, account);
      // Only a wallet not yet begun moves to pending, so a repeated call can't set an active one
      // back. This has to happen before `walletOf`, which throws while the state is missing.
      if (wallet.state === 'missing' || wallet.state === 'unconnected') wallet.state = 'pending';
      return walletOf(call, account);
    },
    createAffiliateToken: ({ createAffiliateToken: input }: { createAffiliateToken: AffiliateToken }, call) => {
      const tokens = tokensOf(call);
      if (tokens.some(({ program }) => program === input.program))
        throw invalid({ program: 'There is a token for this programme already' });
      tokens.push(checked(input));
      return input;
    },
    // The token is looked up and the input checked before anything is assigned, so a refusal
    // leaves the stored token as it was.
    updateAffiliateToken: ({ updateAffiliateToken: input }: { updateAffiliateToken: AffiliateToken }, call) =>
      Object.assign(tokenFor(call, input.program), checked(input)),
    deleteAffiliateToken: (
      { deleteAffiliateToken: { program } }: { deleteAffiliateToken: { program: string } },
      call,
    ) => {
      const tokens = tokensOf(call);
      const token = tokenFor(call, program);
      // `tokenFor` returns the stored object itself or throws, so `indexOf` finds it and never
      // gives -1, which would remove the last token.
      tokens.splice(tokens.indexOf(token), 1);
      return token;
    },
  },
};

function checked(input: AffiliateToken): AffiliateToken {
  if (!input.token.trim()) throw invalid({ token: 'Please enter the token' });
  return input;
}

function tokenFor(call: Call, program: string): AffiliateToken {
  const token = tokensOf(call).find((known) => known.program === program);
  if (!token) throw notFound('Token');
  return token;
}
