/*
 * Sends notifications through the GraphQL API while moving the service's clock, and compares the
 * sequence of outcomes with the daily and weekly limits.
 */
import { createService } from '../../service.ts';
import { callerOf } from '../../testing/caller.ts';

it('limits notifications to one per link, three a day and ten a week', async () => {
  const service = createService();
  // Seeding dates the newest notification three days and five hours before the clock time it
  // reads, which from this moment falls in the previous week and leaves both limits unused.
  service.controls.setClock({ now: '2030-01-07T09:00:00Z' }); // a Monday
  const maya = callerOf(service, 'maya@example.com');
  const { uuid } = await maya.account();
  const { getLinks } = await maya.graphql(
    '{ getLinks(numberOfLinks: 50, skip: 0, status: ACTIVE) { items { id type active } } }',
  );
  const { getNotificationsForLinks: known } = await maya.graphql(
    'query ($uuid: String!, $links: [LinkInput]!) { getNotificationsForLinks(accountUuid: $uuid, links: $links) { links { linkId } } }',
    { uuid, links: getLinks.items.map(({ id }: { id: number }) => ({ linkId: id })) },
  );
  // Links that were announced before are left out, since sending them again would be refused for
  // that reason and not because of a limit.
  const announced = new Set(known.links.map(({ linkId }: { linkId: number }) => linkId));
  const fresh: number[] = getLinks.items
    .filter(
      ({ id, type, active }: { id: number; type: string; active: boolean }) =>
        active && !['GROUP', 'HEADER'].includes(type) && !announced.has(id),
    )
    .map(({ id }: { id: number }) => id);
  const send = async (linkId: number | undefined) => {
    const { sendFollowerNotifications: result } = await maya.graphql(
      'mutation ($uuid: String!, $linkId: Int!) { sendFollowerNotifications(notification: { accountUuid: $uuid, linkId: $linkId }) { success error { type } } }',
      { uuid, linkId },
    );
    return result.success || result.error.type;
  };

  const outcomes = [];
  for (let day = 0; day < 4; day += 1) {
    for (let count = 0; count < 3; count += 1) outcomes.push(await send(fresh[day * 3 + count]));
    // The fourth attempt on the first day. It is refused and so not recorded, which leaves the
    // link usable later.
    if (day === 0) outcomes.push(await send(fresh.at(-1)));
    // 25 hours take the earlier sends out of the 24-hour window. The four rounds run from Monday
    // to Thursday, so they share one week: 3 + 3 + 3 + 1 reaches ten.
    service.controls.setClock({ advance: 25 * 60 * 60 * 1000 });
  }
  expect(outcomes).toEqual([
    true,
    true,
    true,
    'DAILY_LIMIT_REACHED',
    true,
    true,
    true,
    true,
    true,
    true,
    true,
    'WEEKLY_LIMIT_REACHED',
    'WEEKLY_LIMIT_REACHED',
  ]);
  // It is now Friday and the weekly limit still applies, so this also shows that a repeated link
  // is reported before a limit.
  expect(await send(fresh[0])).toBe('NOTIFICATION_ALREADY_SENT');
});
