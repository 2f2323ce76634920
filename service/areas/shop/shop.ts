/*
 * Keeps a shop for each account, first filled by seedShop.
 */
import { accountState } from '../../base/state.ts';
import { seedShop } from './seeds.ts';

export const shopOf = accountState(seedShop);
