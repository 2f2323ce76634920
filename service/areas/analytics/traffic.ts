import type { Account, Story } from '../../base/people.ts';
import { accountState } from '../../base/state.ts';
import { between, chance, roundedByChance } from '../../story/chance.ts';
import { addDays, dayOf, daysBetween, weekdayOf, type Day } from '../../story/days.ts';
import type { CountedLink } from '../links/counted.ts';

const TYPICAL_VIEWS: Record<Story, number> = { potter: 420, musician: 910, beginner: 26, empty: 0 };
/** From Sunday on. */
const WEEK = [0.94, 0.97, 1, 1.01, 1.03, 1.12, 1.02];
/** Kinds that nobody clicks: they only head or hold others. */
const WITHOUT_CLICKS = new Set(['HEADER', 'GROUP']);
const PAYMENT_LINKS = new Set(['COMMERCE_PAY', 'REQUEST']);
const PRICES = [500, 800, 1000, 1500, 2500] as const;

export const takesPayments = ({ type }: CountedLink) => PAYMENT_LINKS.has(type);

/**
 * What happens on an account's page in a day. Everything follows from who the account or link is and from the date,
 * so that every figure, whichever way it is asked for, agrees with all others and is the same in the next run.
 */
class Traffic {
  readonly firstDay: Day;
  readonly #account: Account;
  /** Asked for again with every link. */
  readonly #views = new Map<Day, number>();
  /** The days of instants: asked for again with every day, and slow to work out. */
  readonly #days = new Map<string, Day>();

  constructor(account: Account) {
    this.#account = account;
    this.firstDay = dayOf(account.createdAt, account.timezone);
  }

  viewsOn(day: Day): number {
    const known = this.#views.get(day) ?? this.#countViews(day);
    this.#views.set(day, known);
    return known;
  }

  clicksOn(link: CountedLink, day: Day): number {
    // A day counts whole from its first minute, so a link that was just added starts with the next.
    if (WITHOUT_CLICKS.has(link.type) || day <= this.#dayAdded(link)) return 0;
    // A few links get most of the clicks.
    const appeal = 0.004 + 0.045 * chance('appeal', link.id) ** 2.5;
    return roundedByChance(
      this.viewsOn(day) * appeal * between(0.7, 1.3, 'clicks', link.id, day),
      'click',
      link.id,
      day,
    );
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
    const known = this.#days.get(createdAt) ?? dayOf(createdAt, this.#account.timezone);
    this.#days.set(createdAt, known);
    return known;
  }

  #countViews(day: Day): number {
    if (day < this.firstDay) return 0;
    const expected =
      TYPICAL_VIEWS[this.#account.story] * seasonOf(day) * (WEEK[weekdayOf(day)] ?? 1) * this.#occasion(day);
    return Math.round(expected * between(0.84, 1.16, 'views', this.#account.id, day));
  }

  /** New pieces every first Friday; for everybody, once in a while, somebody big shares the page. */
  #occasion(day: Day): number {
    if (this.#account.story === 'potter' && isFirstFriday(day)) return 2.3;
    if (this.#account.story === 'potter' && isFirstFriday(addDays(day, -1))) return 1.6;
    return chance('shared', this.#account.id, day) < 0.012 ? 2.6 : 1;
  }
}

/** Busiest before Christmas. By the calendar alone, so that a day's figures don't depend on when they are asked for. */
const seasonOf = (day: Day) => 0.86 + 0.2 * Math.cos(((daysBetween('2026-12-10', day) % 365) / 365) * 2 * Math.PI);

const isFirstFriday = (day: Day) => weekdayOf(day) === 5 && Number(day.slice(8)) <= 7;

export const trafficOf = accountState((account) => new Traffic(account));
