/*
 * Computes one link's clicks, click rates and payments, with breakdowns by day and segment. Each
 * exported function finds the link first, then reads daily figures from the account's simulated
 * traffic and sums them over a list of days. Lifetime and period figures are computed separately,
 * but agree on the days they share because a day's figures are repeatable. Trends ignore the
 * requested period and compare the last two weeks.
 */
import type { Call } from '../../base/call.ts';
import { between, divide } from '../../story/chance.ts';
import { addDays, dayOf, daysFrom, type Day } from '../../story/days.ts';
import type { CountedLink } from '../links/counted.ts';
import { DEVICES, MUSIC_PLATFORMS, REFERRERS, citiesOf } from './audienceShares.ts';
import { currencyOf } from './currency.ts';
import { ownLink } from './ownLink.ts';
import { daysOf, lifetimeDaysOf, rateOf, sumOf } from './period.ts';
import { trafficOf } from './traffic.ts';

type LinkPeriod = { id: number; startDate: string; endDate: string };

/** One link's clicks over a range of days, relative to the page's views since the link was created. */
function activityOf(call: Call, link: CountedLink, days: Day[]) {
  // The creation day is kept, so its views count although clicksOn gives the link no clicks until
  // the day after.
  const shown = days.filter((day) => day >= dayOf(link.createdAt, call.account.timezone));
  const breakdown = shown.map((date) => {
    const [count, views] = [trafficOf(call).clicksOn(link, date), trafficOf(call).viewsOn(date)];
    // A day without clicks gets 0, which has no effect on the average below because days are
    // weighted by clicks.
    const timeToClick = count > 0 ? between(3, 16, 'time to click', link.id, date) : 0;
    return {
      date,
      count,
      views,
      timeToClick,
      clickThroughRate: rateOf(count, views),
      conversionCount: 0,
      conversionRate: 0,
    };
  });
  const count = sumOf(breakdown.map((day) => day.count));
  const viewCount = sumOf(breakdown.map((day) => day.views));
  // An average over clicks, not days: 10 clicks at 4 and 30 clicks at 8 give 280 / 40 = 7, not 6.
  // Without clicks it is 0.
  const timeToClick = rateOf(sumOf(breakdown.map((day) => day.timeToClick * day.count)), count);
  return {
    breakdown,
    count,
    viewCount,
    timeToClick,
    clickThroughRate: rateOf(count, viewCount),
    conversionCount: 0,
    conversionRate: 0,
  };
}

/**
 * Today and the six days before it, in the account's time zone.
 */
const thisWeek = (call: Call): Day[] => {
  const today = dayOf(call.now, call.account.timezone);
  return daysFrom(addDays(today, -6), today);
};

/** Relative change of a metric from the previous seven days to the last seven: 0.1 is +10%. */
function trendOf(call: Call, metricOn: (day: Day) => number): number {
  const week = thisWeek(call);
  // Each day is paired with the same weekday a week earlier, so weekday patterns don't show up as
  // a trend.
  const before = sumOf(week.map((day) => metricOn(addDays(day, -7))));
  // If the previous week was 0, the trend is 0 too, however much this week has, since rateOf
  // avoids dividing by zero.
  return rateOf(sumOf(week.map(metricOn)) - before, before);
}

export function linkActivity(call: Call, { id, startDate, endDate }: LinkPeriod) {
  const link = ownLink(call, id);
  const days = daysOf(call, { start: startDate, end: endDate });
  const [lifetime, period] = [activityOf(call, link, lifetimeDaysOf(call)), activityOf(call, link, days)];
  const { story } = call.account;
  // Splits the period's views and clicks by the same shares and pairs the results by index.
  // Segments without clicks are dropped, even if they have views. The field name is both the key
  // in the result and part of the seed, so renaming it can change the numbers.
  const divided = (field: string, shares: Record<string, number>) => {
    const names = Object.keys(shares);
    const [views, clicks] = [period.viewCount, period.count].map((count) =>
      divide(count, Object.values(shares), field, id, startDate),
    );
    const parts = names.map((name, index) => ({ name, views: views?.[index] ?? 0, clicks: clicks?.[index] ?? 0 }));
    return parts
      .filter((part) => part.clicks > 0)
      .map((part) => ({ [field]: part.name, clicks: part.clicks, clickThroughRate: rateOf(part.clicks, part.views) }));
  };
  // Adds the cities up by country, so PT becomes 0.432 for the potter. Countries keep the order of
  // the table, which the top country below relies on.
  const byCountry: Record<string, number> = {};
  for (const { countryCode, share } of citiesOf(story)) byCountry[countryCode] = (byCountry[countryCode] ?? 0) + share;
  const viewsTrend = trendOf(call, (day) => trafficOf(call).viewsOn(day));
  // Hides the exported function of the same name within this one. The click rate's trend is this
  // minus the views' trend: 0.1 and 0.04 give 0.06.
  const clicksTrend = trendOf(call, (day) => trafficOf(call).clicksOn(link, day));
  const [topCountry, topReferrer, topDevice] = [byCountry, REFERRERS[story], DEVICES].map(
    (shares) => Object.keys(shares)[0],
  );
  return {
    lifetime,
    insights: {
      clicks: period.count,
      clickThroughRate: period.clickThroughRate,
      viewsTrend,
      ctrTrend: clicksTrend - viewsTrend,
      topCountry,
      topReferrer,
      topDevice,
      topMusicPlatform: null,
      viewsTrendDifference: viewsTrend,
      ctrTrendDifference: clicksTrend - viewsTrend,
    },
    overview: {
      breakdown: period.breakdown,
      clicksLifetime: lifetime.count,
      ctrLifetime: lifetime.clickThroughRate,
      ttcLifetime: lifetime.timeToClick,
      conversionCountLifetime: 0,
      conversionRateLifetime: 0,
      clicksRange: period.count,
      ctrRange: period.clickThroughRate,
      ttcRange: period.timeToClick,
      conversionCountRange: 0,
      conversionRateRange: 0,
    },
    countries: { breakdown: divided('countryCode', byCountry) },
    devices: { breakdown: divided('device', DEVICES) },
    referrers: { breakdown: divided('referrer', REFERRERS[story]) },
    musicPlatforms: { breakdown: /SONG|ALBUM|MUSIC/.test(link.type) ? divided('platform', MUSIC_PLATFORMS) : [] },
  };
}

export function clicksTrend(call: Call, id: number) {
  const link = ownLink(call, id);
  const clicks = (day: Day) => trafficOf(call).clicksOn(link, day);
  return {
    count: sumOf(lifetimeDaysOf(call).map(clicks)),
    currentWeek: sumOf(thisWeek(call).map(clicks)),
    trend: trendOf(call, clicks),
  };
}

function paymentsOver(call: Call, link: CountedLink, days: Day[]) {
  // Yen have no hundredths, but a link's revenue comes in them all the same.
  const scale = currencyOf(call, link) === 'JPY' ? 100 : 1;
  const breakdown = days.map((date) => {
    const paid = trafficOf(call).paymentsOn(link, date);
    const revenue = { revenueGross: paid.revenueGross * scale, revenueNet: paid.revenueNet * scale };
    // The scaled revenue must be spread after the paid amounts in order to replace them.
    return { ...paid, ...revenue, date, conversionRate: rateOf(paid.transactions, paid.clickCount) };
  });
  const total = (field: 'revenueGross' | 'revenueNet' | 'clickCount' | 'transactions') =>
    sumOf(breakdown.map((day) => day[field]));
  const [clickCount, transactions] = [total('clickCount'), total('transactions')];
  const totals = { revenueGross: total('revenueGross'), revenueNet: total('revenueNet'), clickCount, transactions };
  // The rate is taken from the totals, not averaged over days: 1 payment from 10 clicks and 1 from
  // 40 give 2 / 50 = 0.04.
  return { totals: { ...totals, conversionRate: rateOf(transactions, clickCount) }, breakdown };
}

export function linkPayments(call: Call, { id, startDate, endDate }: LinkPeriod) {
  const link = ownLink(call, id);
  const days = daysOf(call, { start: startDate, end: endDate });
  const { totals: lifetime } = paymentsOver(call, link, lifetimeDaysOf(call));
  // The spread supplies the period's totals and daily breakdown; for the lifetime only totals are
  // returned.
  return { currency: currencyOf(call, link), lifetime, ...paymentsOver(call, link, days) };
}

/**
 * The count is lifetime gross revenue, not a number of payments. The trend can use unscaled
 * revenue because a constant factor cancels out in a ratio.
 */
export function paymentsTrend(call: Call, id: number) {
  const link = ownLink(call, id);
  const { totals } = paymentsOver(call, link, lifetimeDaysOf(call));
  return {
    currency: currencyOf(call, link),
    count: totals.revenueGross,
    trend: trendOf(call, (day) => trafficOf(call).paymentsOn(link, day).revenueGross),
  };
}
