/*
 * Connects analytics queries to the functions that compute their results. The link queries pass
 * their id or period straight on, while the account query first resolves the account and a list of
 * days that AccountMetrics then works from.
 */
import type { Area } from '../../base/area.ts';
import { AccountMetrics } from './accountMetrics.ts';
import { clicksTrend, linkActivity, linkPayments, paymentsTrend } from './linkMetrics.ts';
import { daysOf, lifetimeDaysOf, type Range } from './period.ts';

/** Views, clicks and other metrics. Nothing is stored: all values are derived from ids and dates. */
export const analytics: Area = {
  queries: {
    getAccountAnalytics: (
      { account: { accountId }, range }: { account: { accountId: number }; range?: Range | null },
      call,
    ) => {
      const account = call.ownAccount(accountId);
      // Without a range, the days run from the account's creation to today. A given range goes
      // through daysOf, which rejects unreadable, reversed and overlong ones.
      return new AccountMetrics(call, account, range ? daysOf(call, range, account) : lifetimeDaysOf(call, account));
    },
    getLinkAnalytics: (
      { linkId, account }: { linkId?: number | null; account?: { accountId: number } | null },
      call,
    ) => {
      if (account) call.ownAccount(account.accountId);
      // A missing link id is looked up as 0.
      const { count, currentWeek, trend } = clicksTrend(call, linkId ?? 0);
      return { trend: { clickTrend: { currentWeek, trend }, lifetime: { totalClicks: count } } };
    },
    getActivityByLink: (period: { id: number; startDate: string; endDate: string }, call) => linkActivity(call, period),
    getPaymentsByLink: (period: { id: number; startDate: string; endDate: string }, call) => linkPayments(call, period),
    getClicksTrendByLink: ({ id }: { id: number }, call) => clicksTrend(call, id),
    getPaymentsTrendByLink: ({ id }: { id: number }, call) => paymentsTrend(call, id),
  },
};
