import type { Story } from '../../base/people.ts';
import { accountState } from '../../base/state.ts';
import type { World } from '../../base/world.ts';
import { intBetween } from '../../story/chance.ts';

export type SocialIntegration = {
  id: string;
  type: string;
  displayName: string;
  /** The name on the platform, which a creator can't change here. */
  handle: string;
  status: string;
  /** Seconds until the platform's authorization expires. */
  expiresIn: number;
  mediaCount: number;
};

const SIXTY_DAYS = 60 * 24 * 60 * 60;

/** `suffix` tells the second account on a platform from the first, which has the creator's username. */
const CONNECTED: Record<Story, [type: string, status: string, suffix?: string][]> = {
  potter: [
    ['INSTAGRAM', 'HEALTHY'],
    ['INSTAGRAM', 'HEALTHY', '.studio'],
    ['TIKTOK', 'HEALTHY'],
  ],
  musician: [
    ['INSTAGRAM_BUSINESS', 'EXPIRING'],
    ['FACEBOOK', 'HEALTHY'],
    ['TIKTOK_BUSINESS', 'EXPIRED'],
  ],
  beginner: [],
  empty: [],
};

export const socialIntegrationsOf = accountState((account, world) =>
  CONNECTED[account.story].map(([type, status, suffix = '']) =>
    createIntegration(world, type, account.username + suffix, status),
  ),
);

export function createIntegration(world: World, type: string, handle: string, status = 'HEALTHY'): SocialIntegration {
  return {
    id: String(world.people.nextId()),
    type,
    displayName: `@${handle}`,
    handle,
    status,
    expiresIn: { HEALTHY: SIXTY_DAYS, EXPIRING: SIXTY_DAYS / 20 }[status] ?? 0,
    mediaCount: intBetween(40, 90, 'media', handle, type),
  };
}
