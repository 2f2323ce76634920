/*
 * Tests the rules that decide which setting blocks a tab, with plain objects and no rendering.
 * Each table row gives the edited link and an earlier one some settings and names the expected
 * conflict. A second table covers links inside a collection.
 */
import { emptyModifiers } from '@/modules/links/shared/changes/withModifiers';
import { LinkConfig } from '@/modules/links/shared/constants';
import { applyGateInput } from '../lock/gateRules';
import { findConflict } from './findConflict';

/**
 * Locks are listed apart from the modifiers because they are stored elsewhere in a link, under the
 * gate rules.
 */
type Settings = Partial<typeof emptyModifiers> & { locks?: string[] };

/**
 * Settings that are not given keep their empty values, so a row has to name only what matters to
 * it.
 */
const link = (id: number, { locks, ...modifiers }: Settings) => ({
  id,
  modifiers: { ...emptyModifiers, ...modifiers },
  rules: { __typename: 'LinkRules', gate: applyGateInput(null, { activeOrder: locks }) } as const,
});

const redirect = { forwardingEnd: 'Tue Jan 01 2999 06:00:00 GMT+0100', forwardingTimezone: 'Europe/Paris' };
/**
 * The spread keeps the zone and replaces the end, which gives a redirect that is still stored but
 * no longer runs.
 */
const expired = { ...redirect, forwardingEnd: 'Mon Jan 01 2001 06:00:00 GMT+0100' };
/**
 * The end is in the past on purpose: a schedule blocks a redirect as long as it is stored.
 */
const schedule = { scheduleEnd: '2001-01-01T00:00:00Z' };
const lock = { locks: ['subscribed'] };
const buzz = { animation: 'BUZZ' } as const;
const { expressLink, scheduledLink, gatedLink, priorityLink } = LinkConfig;

// Rows with several settings fix the order of the checks: another link's redirect comes before a
// lock, and a lock before a schedule.
test.each<[LinkConfig, string, own: Settings, earlier: Settings, string | undefined]>([
  [expressLink, 'only other links’ schedules and locks', {}, { ...schedule, ...lock }, undefined],
  [expressLink, 'everything at once', { ...schedule, ...lock }, redirect, 'otherActiveExpressLink'],
  [expressLink, 'another link’s expired redirect', {}, expired, undefined],
  [expressLink, 'a lock and a schedule', { ...schedule, ...lock }, {}, 'gatedLink'],
  [expressLink, 'a schedule, even a past one', schedule, {}, 'scheduledLink'],
  [expressLink, 'a running redirect of its own', { ...redirect, ...schedule, ...lock }, redirect, undefined],
  [expressLink, 'an expired redirect of its own', expired, {}, undefined],
  [expressLink, 'an expired one and another that runs', expired, redirect, 'otherActiveExpressLink'],
  [scheduledLink, 'a redirect, even an expired one', expired, {}, 'redirectBlocksSchedule'],
  [scheduledLink, 'a redirect’s zone alone', { forwardingTimezone: 'UTC' }, {}, 'redirectBlocksSchedule'],
  [scheduledLink, 'a lock and another link’s redirect', lock, redirect, undefined],
  [gatedLink, 'a redirect', redirect, {}, 'redirectBlocksLock'],
  [gatedLink, 'a schedule and a disabled redirect', { ...schedule, forwardingEnd: '' }, redirect, undefined],
  [priorityLink, 'the only priority', buzz, {}, undefined],
  [priorityLink, 'an earlier link’s priority', buzz, buzz, 'otherPriorityLink'],
])('%s with %s', (tab, _, own, earlier, kind) => {
  // The edited link has id 2 and stands second. For priorities the place counts: with both set the
  // ids are [1, 2], and since the first isn't 2, link 1 is in the way.
  const edited = link(2, own);
  const conflict = findConflict(tab, edited, [link(1, earlier), edited]);
  // Kinds that start with "other" must also name link 1 as the one to clear. The rest carry no
  // ids, and an undefined kind expects no conflict at all.
  expect(conflict).toEqual(kind && (kind.startsWith('other') ? { kind, otherLinkIds: [1] } : { kind }));
});

test.each([
  [expressLink, { kind: 'otherActiveExpressLink', otherLinkIds: [1] }],
  [priorityLink, undefined],
])('for %s, a collection’s member with both settings means %j', (tab, conflict) => {
  // The collection has no settings itself; its member has both. The redirect check finds the
  // member, while the priority check looks at the top level alone and sees nothing.
  const collection = { ...link(3, {}), children: [link(1, { ...redirect, ...buzz })] };
  expect(findConflict(tab, link(2, {}), [collection])).toEqual(conflict);
});
