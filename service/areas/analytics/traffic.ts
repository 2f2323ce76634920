import type { Account, Story } from '../../base/people.ts';
import { accountState } from '../../base/state.ts';
import { between, chance, roundedByChance } from '../../story/chance.ts';
import { addDays, dayOf, daysBetween, weekdayOf, type Day } from '../../story/days.ts';
import { linkBookOf } from '../links/books.ts';
import type { CountedLink } from '../links/counted.ts';

const TYPICAL_VIEWS: Record<Story, number> = { potter: 420, musician: 910, beginner: 26, empty: 0 };
/** Sunday first. */
const WEEKDAY_FACTORS = [0.94, 0.97, 1, 1.01, 1.03, 1.12, 1.02];
const WITHOUT_CLICKS = new Set(['HEADER', 'GROUP']);
const PAYMENT_LINKS = new Set(['COMMERCE_PAY', 'REQUEST']);
const PRICES = [500, 800, 1000, 1500, 2500] as const;

export const takesPayments = ({ type }: CountedLink) => PAYMENT_LINKS.has(type);

/**
 * Simulates the daily traffic of an account's page. All values are derived from ids and the date, so metrics agree
 * across queries and are the same in every run.
 */
class Traffic {
  readonly firstDay: Day;
  hasVisitors = true;
  readonly #account: Account;
  /** Cached, because every link needs the same day's views. */
  readonly #views = new Map<Day, number>();
  /** Timestamp to day. Cached, because the conversion is slow and is needed for every day of a range. */
  readonly #days = new Map<string, Day>();
  /** The more links a page has, the fewer clicks each of them gets. */
  readonly #clicksPerLink: number;

  constructor(account: Account, seededLinks: number) {
    this.#account = account;
    this.#clicksPerLink = 30 / Math.max(10, seededLinks);
    this.firstDay = dayOf(account.createdAt, account.timezone);
  }

  viewsOn(day: Day): number {
    if (!this.hasVisitors) return 0;
    const cached = this.#views.get(day) ?? this.#countViews(day);
    this.#views.set(day, cached);
    return cached;
  }

  clicksOn(link: CountedLink, day: Day): number {
    // Today's full total is reported from midnight on, so a new link gets clicks only from the next day.
    if (WITHOUT_CLICKS.has(link.type) || day <= this.#dayAdded(link)) return 0;
    // A few links get most of the clicks.
    const appeal = link.appeal ?? 0.004 + 0.045 * chance('appeal', link.id) ** 2.5;
    const expected = this.viewsOn(day) * this.#clicksPerLink * appeal * between(0.7, 1.3, 'clicks', link.id, day);
    return roundedByChance(expected, 'click', link.id, day);
  }

  /** Payments through a link, in minor units: the provider keeps 3 per cent and 30 cents of each. */
  paymentsOn(link: CountedLink, day: Day) {
    const clickCount = this.clicksOn(link, day);
    const transactions = takesPayments(link) ? roundedByChance(clickCount * 0.11, 'paid', link.id, day) : 0;
    const amounts = Array.from(
      { length: transactions },
      (_, index) => PRICES[Math.floor(chance('amount', link.id, day, index) * 5)] ?? 500,
    );
    const revenueGross = amounts.reduce((sum, amount) => sum + amount, 0);
    return { clickCount, transactions, revenueGross, revenueNet: Math.round(revenueGross * 0.97) - 30 * transactions };
  }

  #dayAdded({ createdAt }: CountedLink): Day {
    const cached = this.#days.get(createdAt) ?? dayOf(createdAt, this.#account.timezone);
    this.#days.set(createdAt, cached);
    return cached;
  }

  #countViews(day: Day): number {
    if (day < this.firstDay) return 0;
    const expected =
      TYPICAL_VIEWS[this.#account.story] *
      seasonOf(day) *
      (WEEKDAY_FACTORS[weekdayOf(day)] ?? 1) *
      this.#spikeFactor(day);
    return Math.round(expected * between(0.84, 1.16, 'views', this.#account.id, day));
  }

  /** Traffic spikes: the potter's release on each first Friday, and a rare viral day for any account. */
  #spikeFactor(day: Day): number {
    if (this.#account.story === 'potter' && isFirstFriday(day)) return 2.3;
    if (this.#account.story === 'potter' && isFirstFriday(addDays(day, -1))) return 1.6;
    return chance('shared', this.#account.id, day) < 0.012 ? 2.6 : 1;
  }
}

/** Peaks before Christmas. Depends on the date alone, so a day's metrics don't change with the time of the query. */
const seasonOf = (day: Day) => 0.86 + 0.2 * Math.cos(((daysBetween('2026-12-10', day) % 365) / 365) * 2 * Math.PI);

const isFirstFriday = (day: Day) => weekdayOf(day) === 5 && Number(day.slice(8)) <= 7;

export const trafficOf = accountState(
  (account, world) => new Traffic(account, linkBookOf({ account, world }).seededCount),
);
