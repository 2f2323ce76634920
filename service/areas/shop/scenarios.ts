import * as v from 'valibot';
import type { Account } from '../../base/people.ts';
import type { World } from '../../base/world.ts';
import { longShop } from './longShop.ts';
import { seedShop } from './seeds.ts';
import { settingsOf } from './settingsArea.ts';
import { shopOf } from './shop.ts';

/** States of a shop that the seeds don't have, or that only the service's staff can change. */
export const ShopScenario = v.object({
  user: v.optional(v.string()),
  termsAccepted: v.optional(v.boolean()),
  conciergeShopState: v.optional(v.nullable(v.picklist(['TYPE_1', 'TYPE_2', 'TYPE_3']))),
  conciergeAvailable: v.optional(v.boolean()),
  onboardingFlowStyle: v.optional(v.nullable(v.picklist(['FULL', 'MEDIUM', 'SHORT']))),
  storeApplicationStatus: v.optional(v.picklist(['NOT_STARTED', 'PENDING', 'ACCEPTED', 'REJECTED'])),
  bannerUserGroups: v.optional(v.array(v.string())),
  amazonEnrolled: v.optional(v.boolean()),
  onboardingTabBadge: v.optional(
    v.nullable(v.picklist(['CREATE_YOUR_SHOP', 'CLAIM_SHOP', 'APPLY_TO_SHOPS', 'SHOP_READY'])),
  ),
  /** What is on the storefront. A number makes up that many products and collections. */
  items: v.optional(v.union([v.picklist(['seeded', 'none']), v.pipe(v.number(), v.integer(), v.minValue(1))])),
});
export type ShopScenario = v.InferOutput<typeof ShopScenario>;

export function setShop(world: World, account: Account, { items, ...settings }: Omit<ShopScenario, 'user'>): void {
  Object.assign(settingsOf({ world, account }), settings);
  if (items === undefined) return;
  const filled = items === 'seeded' ? seedShop(account, world) : longShop(world, items === 'none' ? 0 : items);
  Object.assign(shopOf({ world, account }), filled);
}
