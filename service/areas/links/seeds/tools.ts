import type { Account } from '../../../base/people.ts';
import type { World } from '../../../base/world.ts';
import { HOUR } from '../../../story/days.ts';
import { drawingUrl } from '../../drawings/url.ts';
import { serviceIntegrationsOf } from '../../integrations/services.ts';
import { pictureUrl } from '../../pictures/area.ts';
import { createLink, type LinkDetails } from '../link.ts';

/** Helpers for seeding one account's links. */
export const seedTools = (owner: { account: Account; world: World }) => ({
  picture: (name: string) => ({ thumbnailUrl: pictureUrl(owner.world, name) }),
  vectorPicture: (name: string) => ({ thumbnailUrl: `${drawingUrl(owner.world, 'cover', name)}.svg` }),
  /** The id of a connected payment or product service. The currency tells two of one type apart. */
  provider: (type: string, currencyCode?: string) =>
    serviceIntegrationsOf(owner).find(
      (integration) => integration.type === type && (!currencyCode || integration.currencyCode === currencyCode),
    )?.id ?? null,
  collection: (title: string, layoutOption: string, members: LinkDetails[]): LinkDetails => ({
    type: 'GROUP',
    title,
    context: { layoutOption },
    children: members.map((member) => createLink(owner, { createdAt: owner.account.createdAt, ...member })),
  }),
  /** Such a link has no clicks or payments yet. */
  addedToday: { createdAt: owner.world.clock.now().toISOString() },
  scheduled: (startInDays: number, endInDays: number) => ({
    scheduleStart: daysFromNow(owner.world, startInDays).toISOString(),
    scheduleStartTimezone: owner.account.timezone,
    scheduleEnd: daysFromNow(owner.world, endInDays).toISOString(),
    scheduleEndTimezone: owner.account.timezone,
  }),
  redirecting: (endInDays: number) => ({
    forwardingEnd: formatForwardingEnd(daysFromNow(owner.world, endInDays)),
    forwardingTimezone: owner.account.timezone,
  }),
});

export type SeedTools = ReturnType<typeof seedTools>;

/** Rounded up to the full hour, as a user would pick it. */
const daysFromNow = ({ clock }: World, inDays: number) =>
  new Date(Math.ceil((clock.now().getTime() + inDays * 24 * HOUR) / HOUR) * HOUR);

/** `forwardingEnd` isn't ISO; its format is "Sat Dec 26 2026 10:00:00 GMT+0000". */
function formatForwardingEnd(date: Date): string {
  const [weekday, day, month, year, time] = date.toUTCString().replace(',', '').split(' ');
  return `${weekday} ${month} ${day} ${year} ${time} GMT+0000`;
}
