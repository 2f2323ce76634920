/*
 * Answers a question about an account with a Markdown text filled with its own metrics. topicOf
 * picks a topic by matching the question against patterns, and adviceOn gives that topic's answer
 * function the metrics of two periods and a lookup for link titles. questionsAfter repeats the
 * same match to suggest what to ask next. Nothing is stored here, so both functions depend on
 * getting the same question text.
 */
import type { Call } from '../../base/call.ts';
import type { Account } from '../../base/people.ts';
import { addDays, dayOf } from '../../story/days.ts';
import { AccountMetrics } from '../analytics/accountMetrics.ts';
import { daysOf, rateOf } from '../analytics/period.ts';
import { countedLinks } from '../links/counted.ts';
import { planForTheWeek } from './plan.ts';

/** Metrics of the last four weeks, and of the four before. */
function metricsOf(call: Call, account: Account) {
  // Days are counted in the account's timezone, so "today" may differ from the server's date.
  const today = dayOf(call.now, account.timezone);
  // `end` is an offset in days from today. 0 covers 27 days ago up to today, and -28 covers 55 to
  // 28 days ago: 28 days each, without overlap.
  const over = (end: number) => {
    const days = daysOf(call, { start: addDays(today, end - 27), end: addDays(today, end) }, account);
    return new AccountMetrics(call, account, days);
  };
  return { now: over(0), before: over(-28) };
}

/**
 * What an answer may draw on. An answer takes only the parts it needs.
 */
type Facts = ReturnType<typeof metricsOf> & { titleOf: (id: number) => string; origin: string };

/**
 * `next` holds questions that should themselves match a topic, since the app offers them to the
 * user.
 */
type Topic = {
  pattern: RegExp;
  answer: (facts: Facts) => string;
  next: readonly string[];
};

/**
 * Groups thousands: 12345 becomes "12,345".
 */
const count = (value: number) => value.toLocaleString('en');
/**
 * Takes a fraction: 0.1234 becomes "12.3%".
 */
const percent = (rate: number) => `${(rate * 100).toFixed(1)}%`;
const list = (items: string[]) => items.map((item, index) => `${index + 1}. ${item}`).join('\n');

/** The first match wins, so specific topics come before general ones. */
const TOPICS: readonly Topic[] = [
  {
    pattern: /\bplan\b/i,
    answer: ({ now, titleOf, origin }) => {
      // No clicked link leaves `best` undefined, and the plan then speaks of the newest link.
      const [best] = now.links();
      const bestLink = best ? titleOf(best.id) : 'your newest link';
      return planForTheWeek({ origin, views: count(now.overview().totalViews), bestLink });
    },
    next: ['Which links do best?', 'When should I post?'],
  },
  {
    pattern: /\b(where|come from|countr|city|cities|referr|source)/i,
    // Uses the first city and the first referrer, so it relies on both lists starting with the
    // largest. Either one missing counts as no visits.
    answer: ({ now }) => {
      const [place] = now.locations().cities;
      const [source] = now.referrers().referrers;
      if (!place || !source) return 'Nobody has visited your page yet, so there is nothing to tell.';
      return `Most visitors come by **${source.name}** (${count(source.views.total ?? 0)} views), and more of them live in **${place.name}** than anywhere else.\n\nA link in that platform’s bio is your front door: keep it fresh.`;
    },
    next: ['When should I post?', 'Which links do best?'],
  },
  {
    pattern: /\b(when|what time|which day|post)/i,
    answer: ({ now }) => {
      // Sorts a copy by views, highest first. The sort is stable, so of two equal days the one
      // listed first wins.
      const best = now.overview().timeseries.toSorted((one, other) => other.totalViews - one.totalViews)[0];
      if (!best) return 'There are no visits to learn from yet. Pick two days a week and keep to them.';
      // Noon UTC, formatted in UTC, keeps the weekday that of the date itself. Formatted in a
      // server's zone behind UTC, a midnight time would give the day before.
      const weekday = new Date(`${best.date}T12:00:00Z`).toLocaleDateString('en', { weekday: 'long', timeZone: 'UTC' });
      return `Your busiest day lately was a **${weekday}**, with ${count(best.totalViews)} views.\n\nPost your news that morning, and pin the link it is about to the top for a day.`;
    },
    next: ['How is my page doing?', 'How do I get more subscribers?'],
  },
  {
    pattern: /subscri|follower|audience|notif/i,
    // `ctr` is printed as it is, as a percentage already; `percent` would multiply it by 100
    // again.
    answer: ({ now }) => {
      const { subscribers, notificationRecipients, ctr } = now.subscribersAnalytics().total;
      // Without recipients there is no rate to speak of, so the sentence is left out.
      const reach =
        notificationRecipients > 0 ? ` Your last notifications were opened by ${ctr.toFixed(1)}% of them.` : '';
      return `You have **${count(subscribers)} subscribers**.${reach}\n\n- Tell them about one thing at a time\n- Leave a few days between two notifications`;
    },
    next: ['Which links do best?', 'When should I post?'],
  },
  {
    pattern: /link|click/i,
    answer: ({ now, titleOf }) => {
      // Relies on links() giving the best first. One or two clicked links make a shorter list.
      const [best, ...others] = now.links().slice(0, 3);
      if (!best) return 'None of your links has been clicked yet. Share your page in your social bios first.';
      const rows = [best, ...others].map(({ id, clicks }) => `**${titleOf(id)}**, ${count(clicks.total)} clicks`);
      return `Your best links of the last four weeks:\n\n${list(rows)}\n\nMove the first one to the top, or give it an animation, and more people will find it.`;
    },
    next: ['How is my page doing?', 'Where do my visitors come from?'],
  },
  {
    pattern: /view|visit|traffic|grow|doing|perform|summary/i,
    answer: ({ now, before }) => {
      const { totalViews, totalClicks, clickThroughRate } = now.overview();
      // The change is measured against the earlier period.
      const change = rateOf(totalViews - before.overview().totalViews, before.overview().totalViews);
      // The word carries the sign and Math.abs removes it from the number: -0.08 reads "down
      // 8.0%". No change counts as up.
      const direction = change >= 0 ? 'up' : 'down';
      return `In the last four weeks your page had **${count(totalViews)} views** and **${count(totalClicks)} clicks**, a click-through rate of ${percent(clickThroughRate)}.\n\nViews are ${direction} ${percent(Math.abs(change))} on the four weeks before.`;
    },
    next: ['Give me a plan for this week', 'Which links do best?', 'Where do my visitors come from?'],
  },
];

/**
 * Stands outside TOPICS and is reached when none of them matches, also for an empty question. Its
 * pattern only completes the type.
 */
const FALLBACK: Topic = {
  pattern: /$/,
  answer: () =>
    'I can tell you how your page is doing, which links people like, where they come from and when to post.\n\nWhat would you like to know?',
  next: ['How is my page doing?', 'Which links do best?', 'Where do my visitors come from?'],
};

/**
 * "When do my links get clicks?" fits both the posting and the link topic and gets the posting
 * one, which is listed earlier. The patterns must stay without the `g` flag, which would make
 * `test` remember a position between calls.
 */
const topicOf = (question: string): Topic => TOPICS.find(({ pattern }) => pattern.test(question)) ?? FALLBACK;

/** Returns a Markdown reply based on the account's metrics. */
export function adviceOn(call: Call, account: Account, question: string): string {
  // Fetched once, before the answer asks for titles.
  const links = countedLinks(call, account);
  // Metrics can name a link that is no longer in this list, hence the substitute title.
  const titleOf = (id: number) => links.find((link) => link.id === id)?.title ?? 'A former link';
  // Both periods are set up for whichever topic is chosen.
  return topicOf(question).answer({ ...metricsOf(call, account), titleOf, origin: call.world.origin });
}

/**
 * Needs no metrics, so follow-up questions can be found from the text alone.
 */
export const questionsAfter = (question: string): readonly string[] => topicOf(question).next;
