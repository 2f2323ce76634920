/*
 * Computes the analytics of one account from modelled daily traffic. #byDay supplies views and
 * clicks per day: overview sums them, and #breakdown divides the same figures among devices,
 * referrers and cities, so that parts and totals agree. Subscriber and notification figures come
 * from the audience modules instead. The chance helpers are seeded with stable keys such as the
 * account id and the day, so asking again gives the same numbers without storing them.
 */
import type { Call } from '../../base/call.ts';
import type { Account } from '../../base/people.ts';
import { between, divide, roundedByChance } from '../../story/chance.ts';
import { dayOf, type Day } from '../../story/days.ts';
import { notificationsOf } from '../audience/notifications.ts';
import { currentSubscribers, subscribersOver } from '../audience/scenarios.ts';
import type { Subscribers } from '../audience/subscribers.ts';
import { clickedLinks } from '../links/counted.ts';
import { socialIconsOf } from '../socialIcons/area.ts';
import { citiesOf, countryName, DEVICES, REFERRERS, SIGN_UPS } from './audienceShares.ts';
import { currencyOf } from './currency.ts';
import { lifetimeDaysOf, rateOf, sumOf } from './period.ts';
import { takesPayments, trafficOf } from './traffic.ts';

/** One account's metrics over a range of days. The methods are GraphQL fields, computed only when selected. */
export class AccountMetrics {
  readonly #call: Call;
  readonly #account: Account;
  /**
   * Must be in ascending order, because subscribersAnalytics and socials take the last entry as
   * the end of the range.
   */
  readonly #days: Day[];
  readonly #traffic;

  constructor(call: Call, account: Account, days: Day[]) {
    this.#call = call;
    this.#account = account;
    this.#days = days;
    this.#traffic = trafficOf(call, account);
  }

  overview() {
    // Unique counts are 74 to 86 percent of the full ones, so 100 views give 74 to 86 unique
    // views. The day is in the seed, so the percentage changes daily but is the same in every
    // range that contains the day.
    const timeseries = this.#byDay().map(({ day, views, clicks }) => ({
      date: day,
      totalViews: views,
      totalClicks: clicks,
      uniqueViews: uniqueOf(views, 'views', this.#account.id, day),
      uniqueClicks: uniqueOf(clicks, 'clicks', this.#account.id, day),
      notifications: this.#notificationsOn(day).length,
      clickThroughRate: rateOf(clicks, views),
    }));
    const totalViews = sumOf(timeseries.map((point) => point.totalViews));
    const totalClicks = sumOf(timeseries.map((point) => point.totalClicks));
    // The overall rate comes from the sums, not from the mean of the daily rates. With 10 clicks
    // on 100 views one day and 10 on 20 the next, it is the rate of 20 clicks on 120 views.
    return { totalViews, totalClicks, clickThroughRate: rateOf(totalClicks, totalViews), timeseries };
  }

  links() {
    // Uses the same list of links as #byDay, so the totals here add up to totalClicks. Clicks of
    // links that have been deleted since are included; links without clicks are dropped, which
    // doesn't alter the sum.
    return clickedLinks(this.#call, this.#account)
      .map((link) => ({ id: link.id, total: sumOf(this.#days.map((day) => this.#traffic.clicksOn(link, day))) }))
      .filter(({ total }) => total > 0)
      .toSorted((one, other) => other.total - one.total)
      .map(({ id, total }) => ({ id, clicks: { total }, breakdown: [{ clicks: { total } }] }));
  }

  devices() {
    return { devices: this.#breakdown('device', Object.entries(DEVICES)).filter(({ views }) => views.total > 0) };
  }

  referrers() {
    const { story } = this.#account;
    const referrers = this.#breakdown('referrer', Object.entries(REFERRERS[story])).filter(
      ({ views }) => views.total > 0,
    );
    // The split has to follow the filter: a newsletter has null views, which would not pass as
    // greater than 0.
    return { referrers: story === 'musician' ? referrers.flatMap(splitOffNewsletter) : referrers };
  }

  locations() {
    const { story } = this.#account;
    const known = citiesOf(story);
    // Country codes are attached by index, which works because #breakdown keeps the order of its
    // segments. They must be attached before the filter, which shifts the indexes.
    const cities = this.#breakdown(
      'city',
      known.map(({ name, share }) => [name, share]),
    )
      .map((city, index) => ({ ...city, countryCode: known[index]?.countryCode ?? '' }))
      .filter(({ views }) => views.total > 0);
    // Countries are summed from the cities that remain, so both lists have the same totals. The
    // empty default for members satisfies the types; a group that exists has at least one city.
    const countries = Object.entries(Object.groupBy(cities, ({ countryCode }) => countryCode)).map(
      ([countryCode, members = []]) => {
        const [views, clicks] = [
          sumOf(members.map((city) => city.views.total)),
          sumOf(members.map((city) => city.clicks.total)),
        ];
        const name = countryName(story, countryCode);
        return {
          name,
          countryCode,
          views: { total: views },
          clicks: { total: clicks },
          clickThroughRate: rateOf(clicks, views),
        };
      },
    );
    return { cities: byViews(cities), countries: byViews(countries) };
  }

  subscribersAnalytics() {
    const by = subscribersOver(this.#call, this.#account, this.#days);
    /** Empty if nobody has subscribed this way. */
    const series = (count: (subscribers: Subscribers) => number) =>
      [...by].flatMap(([date, subscribers]) => {
        // Days without such subscribers are left out, so a series can be shorter than the range.
        if (count(subscribers) === 0) return [];
        const notifications = this.#notificationsOn(date);
        const clicks = sumOf(notifications.map((sent) => sent.clicks));
        // The day's notification clicks are attributed by share of subscribers. With 40 clicks and
        // 30 of 120 subscribers on e-mail, the e-mail series gets 10.
        const share = rateOf(count(subscribers), subscribers.all);
        return {
          date,
          subscribersTotal: count(subscribers),
          subscribersClicks: Math.round(clicks * share),
          notifications,
        };
      });
    // Covers every day of the range, including those that a series leaves out.
    const sent = this.#days.flatMap((day) => this.#notificationsOn(day));
    const [recipients, clicks] = [sumOf(sent.map((one) => one.recipientCount)), sumOf(sent.map((one) => one.clicks))];
    // The ctr is a percentage, unlike the clickThroughRate fields, which pass on rateOf unchanged.
    // The subscribers figure is the count on the last day, not a sum, since daily counts already
    // include earlier subscribers; an empty range gives 0.
    const total = {
      clicks,
      ctr: 100 * rateOf(clicks, recipients),
      notificationRecipients: recipients,
      subscribers: by.get(this.#days.at(-1) ?? '')?.all ?? 0,
    };
    return {
      subscribers: series(({ all }) => all),
      emailSubscribers: series(({ email }) => email),
      smsSubscribers: series(({ sms }) => sms),
      total,
      interval: 'DAILY',
    };
  }

  /** Sign-ups through the mailing-list forms. */
  signups() {
    const series = (channel: 'email' | 'sms') => {
      const rate = SIGN_UPS[this.#account.story][channel];
      // A channel that the story doesn't use gives an empty list instead of a row of zeros.
      if (rate === 0) return [];
      return this.#days.map((date) => {
        // The date is in the seed, so the factor differs from day to day: 1000 views at a rate of
        // 0.01 lead to an expected 3 to 17 sign-ups.
        const expected =
          this.#traffic.viewsOn(date) * rate * between(0.3, 1.7, 'mood', channel, this.#account.id, date);
        return { date, total: roundedByChance(expected, 'sign-up', channel, this.#account.id, date) };
      });
    };
    return { emailSignups: series('email'), smsSignups: series('sms'), interval: 'DAILY' };
  }

  socials() {
    const icons = socialIconsOf(this.#call, this.#account).filter(({ url, active }) => url && active);
    const profileShare = this.#account.story === 'musician' ? 0.2 : 0;
    const timeseries = icons.flatMap(({ type }) =>
      this.#days.map((date) => {
        const views = this.#traffic.viewsOn(date);
        // The seed leaves out the date on purpose of a steady rate: an icon keeps its share of 0.4
        // to 4 percent over the whole range, and just the views and the rounding vary by day.
        const expected = views * between(0.004, 0.04, 'icon', this.#account.id, type);
        const total = roundedByChance(expected, 'icon', this.#account.id, type, date);
        // Derived from the rounded total, not from the expected value, so that it relates to the
        // clicks reported beside it: 10 clicks at a share of 0.2 give an expected 2.
        const profile = roundedByChance(total * profileShare, 'profile', this.#account.id, type, date);
        return { date, name: type.toLowerCase(), views: { total: views }, clicks: { total, profile } };
      }),
    );
    const socials = icons.map(({ type }) => {
      const own = timeseries.filter(({ name }) => name === type.toLowerCase());
      return {
        date: this.#days.at(-1),
        name: type.toLowerCase(),
        views: { total: sumOf(own.map(({ views }) => views.total)) },
        clicks: {
          total: sumOf(own.map(({ clicks }) => clicks.total)),
          profile: sumOf(own.map(({ clicks }) => clicks.profile)),
        },
      };
    });
    return { socials: socials.filter(({ clicks }) => clicks.total > 0), timeseries };
  }

  lifetime() {
    const days = lifetimeDaysOf(this.#call, this.#account);
    // A second instance over the account's lifetime reuses #byDay, so these totals don't depend on
    // the range that was asked for.
    const life = new AccountMetrics(this.#call, this.#account, days).#byDay();
    const [totalViews, totalClicks] = [sumOf(life.map(({ views }) => views)), sumOf(life.map(({ clicks }) => clicks))];
    const paymentLinks = clickedLinks(this.#call, this.#account).filter(takesPayments);
    // Amounts in different currencies can't be added, so each currency gets its own sums over its
    // links and days.
    const byCurrency = Map.groupBy(paymentLinks, (link) => currencyOf(this.#call, link, this.#account));
    const payments = [...byCurrency].map(([currency, links]) => {
      const paid = links.flatMap((link) => days.map((day) => this.#traffic.paymentsOn(link, day)));
      return {
        transactions: sumOf(paid.map(({ transactions }) => transactions)),
        revenueGross: sumOf(paid.map(({ revenueGross }) => revenueGross)),
        revenueNet: sumOf(paid.map(({ revenueNet }) => revenueNet)),
        currency,
      };
    });
    // The time to click is seeded with the account id alone and so stays constant for an account;
    // it is 0 as long as there are no clicks.
    return {
      views: { total: totalViews },
      clicks: { total: totalClicks },
      subscribers: { total: currentSubscribers(this.#call, this.#account).all },
      clickThroughRate: rateOf(totalClicks, totalViews),
      timeToClick: totalClicks > 0 ? between(6, 14, 'time to click', this.#account.id) : 0,
      payments: payments.filter(({ transactions }) => transactions > 0),
    };
  }

  /**
   * The common source of overview, #breakdown and lifetime. A change here moves totals and parts
   * together, which keeps them consistent.
   */
  #byDay(): { day: Day; views: number; clicks: number }[] {
    const links = clickedLinks(this.#call, this.#account);
    return this.#days.map((day) => ({
      day,
      views: this.#traffic.viewsOn(day),
      clicks: sumOf(links.map((link) => this.#traffic.clicksOn(link, day))),
    }));
  }

  #notificationsOn(day: Day) {
    // Days are those of the account's time zone: a notification created at 23:30 UTC counts for
    // the next day in Berlin.
    return notificationsOf(this.#call, this.#account).filter(
      ({ createdAt }) => dayOf(createdAt, this.#account.timezone) === day,
    );
  }

  /** Splits each day's views and clicks among segments (devices, cities, referrers) by their shares. */
  #breakdown(kind: string, segments: [name: string, share: number][]) {
    const shares = segments.map(([, share]) => share);
    // Varies the click-through rate between segments.
    const clickShares = segments.map(([name, share]) => share * between(0.7, 1.25, 'curious', this.#account.id, name));
    // Divides day by day and adds up afterwards. With the day in the seed, a day splits the same
    // way whichever range it is part of.
    const divided = this.#byDay().map(({ day, views, clicks }) => ({
      views: divide(views, shares, kind, this.#account.id, day),
      clicks: divide(clicks, clickShares, kind, this.#account.id, day),
    }));
    return segments.map(([name], index) => {
      const views = sumOf(divided.map((day) => day.views[index] ?? 0));
      const clicks = sumOf(divided.map((day) => day.clicks[index] ?? 0));
      return { name, views: { total: views }, clicks: { total: clicks }, clickThroughRate: rateOf(clicks, views) };
    });
  }
}

type Referrer = { name: string; views: { total: number | null }; clicks: { total: number } };

/** Mail programs report no views, so only the clicks of a newsletter are known. */
function splitOffNewsletter(referrer: Referrer): Referrer[] {
  if (referrer.name !== 'direct') return [referrer];
  // Subtracting the rounded third keeps the sum intact: of 10 direct clicks, 3 go to the
  // newsletter and 7 stay.
  const total = Math.round(referrer.clicks.total / 3);
  return [
    { ...referrer, clicks: { total: referrer.clicks.total - total } },
    { name: 'newsletter', views: { total: null }, clicks: { total } },
  ];
}

/** How many of a day's views or clicks are unique. */
const uniqueOf = (count: number, ...seed: (string | number)[]) =>
  Math.round(count * between(0.74, 0.86, 'unique', ...seed));

const byViews = <Place extends { views: { total: number } }>(places: Place[]) =>
  places.toSorted((one, other) => other.views.total - one.views.total);
