/*
 * Tests the analytics through GraphQL against freshly created services. Most expectations are
 * about consistency instead of fixed figures: parts must add up to totals, adjoining ranges to the
 * longer one, and a repeated query must give the same answer. Date ranges are offsets from the
 * current day, so the tests don't depend on when they run.
 */
import { createService, type Service } from '../../service.ts';
import { addDays, dayOf } from '../../story/days.ts';
import { callerOf } from '../../testing/caller.ts';

/**
 * The views are null for a newsletter, which is known by its clicks alone.
 */
type Counted = { views: { total: number | null }; clicks: { total: number } };

const METRICS = `query ($accountId: Int!, $range: Range!) {
  getAccountAnalytics(account: { accountId: $accountId }, range: $range) {
    overview { totalViews totalClicks timeseries { date totalViews totalClicks } }
    devices { devices { views { total } clicks { total } } }
    locations { cities { name views { total } clicks { total } } countries { views { total } clicks { total } } }
    referrers { referrers { views { total } clicks { total } } }
    links { id clicks { total } }
    subscribersAnalytics { subscribers { subscribersTotal } total { subscribers } }
  }
}`;
const today = dayOf(new Date(), 'UTC');
/**
 * Both ends are included, so range(-40, -11) covers 30 days.
 */
const range = (start: number, end: number) => ({ start: addDays(today, start), end: addDays(today, end) });

async function metricsOf(service: Service, user: string, period: object) {
  const creator = callerOf(service, user);
  const { id: accountId } = await creator.account();
  return (await creator.graphql(METRICS, { accountId, range: period })).getAccountAnalytics;
}

const sum = (counts: number[]) => counts.reduce((total, count) => total + count, 0);

it.each(['maya@example.com', 'theo@example.com'])('adds up across breakdowns and date ranges for %s', async (user) => {
  const service = createService();
  const metrics = await metricsOf(service, user, range(-40, -11));
  const { overview, devices, locations, referrers, links, subscribersAnalytics } = metrics;
  expect(overview.totalViews).toBeGreaterThan(1000);
  expect(overview.timeseries).toHaveLength(30);
  for (const parts of [devices.devices, locations.cities, locations.countries, referrers.referrers]) {
    // Null views count as 0 here, because the views stay with the direct referrer when a
    // newsletter is split off.
    expect(sum(parts.map(({ views }: Counted) => views.total ?? 0))).toBe(overview.totalViews);
    // Also guards the rounding in that split: clicks moved to the newsletter must be missing from
    // the direct referrer.
    expect(sum(parts.map(({ clicks }: Counted) => clicks.total))).toBe(overview.totalClicks);
  }
  expect(sum(links.map(({ clicks }: Counted) => clicks.total))).toBe(overview.totalClicks);
  // Compares the last point of the series with the total, which is the count at the end of the
  // range and not a sum over days.
  expect(subscribersAnalytics.subscribers.at(-1).subscribersTotal).toBe(subscribersAnalytics.total.subscribers);

  // The two ranges take 10 and 20 of the 30 days and meet without overlapping, so a day counted
  // twice or left out would show in the sum.
  const [first, second] = [
    await metricsOf(service, user, range(-40, -31)),
    await metricsOf(service, user, range(-30, -11)),
  ];
  expect(first.overview.totalClicks + second.overview.totalClicks).toBe(overview.totalClicks);
  // A new service shares no state with the first, so equal answers show that the figures follow
  // from their seeds.
  expect(await metricsOf(createService(), user, range(-40, -11))).toEqual(metrics);
});

it('keeps the clicks of a deleted link', async () => {
  const service = createService();
  const maya = callerOf(service, 'maya@example.com');
  const before = await metricsOf(service, 'maya@example.com', range(-6, 0));
  // Links are sorted by clicks, so the first is the one whose loss would change the totals most.
  // The comparison below covers the whole answer, including the deleted link's own entry.
  await maya.graphql('mutation ($id: Int!) { deleteLink(id: $id) { id } }', { id: before.links[0].id });
  expect(await metricsOf(service, 'maya@example.com', range(-6, 0))).toEqual(before);
});

it('counts no clicks for a new link or a header, and refuses another account’s link', async () => {
  const service = createService();
  const [maya, theo] = [callerOf(service, 'maya@example.com'), callerOf(service, 'theo@example.com')];
  const { addLink } = await maya.graphql(
    'mutation { addLink(type: CLASSIC, input: { title: "New", url: "https://new.example" }) { id } }',
  );
  const { getLinks } = await maya.graphql('{ getLinks(numberOfLinks: 50) { items { id type } } }');
  // A header is an item of the link list too, so asking for its activity must give zero counts,
  // not an error.
  const header = getLinks.items.find(({ type }: { type: string }) => type === 'HEADER');
  const activity = (caller: typeof maya, { id }: { id: number }) =>
    caller.graphql(
      `query ($id: Int!) { getActivityByLink(id: $id, startDate: "${addDays(today, -60)}", endDate: "${today}") { lifetime { count } } getClicksTrendByLink(id: $id) { count } }`,
      { id },
    );
  const nothing = { getActivityByLink: { lifetime: { count: 0 } }, getClicksTrendByLink: { count: 0 } };
  expect(await activity(maya, addLink)).toEqual(nothing);
  expect(await activity(maya, header)).toEqual(nothing);
  // The link exists but belongs to Maya, and Theo is told that it wasn't found.
  await expect(activity(theo, addLink)).rejects.toThrow('NOT_FOUND');
});
