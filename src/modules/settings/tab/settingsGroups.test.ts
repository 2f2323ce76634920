/*
 * Checks which rows each kind of access adds to those that everyone sees. Each case switches on
 * only the fields it names, and compares row ids in the order of display.
 */
import { visibleGroups, type SettingsAccess } from './settingsGroups';

/**
 * Everything is off here, so a case's result comes from its own fields alone.
 */
const nothing: SettingsAccess = {
  hasStore: false,
  hasWallet: false,
  isInBannerGroup: false,
  isEligibleForShops: false,
  hasSocialPlanner: false,
  hasSubscribers: false,
  canResetPassword: false,
  hasSocialIntegrations: false,
};

const rowsFor = (access: Partial<SettingsAccess>): string[] =>
  visibleGroups({ ...nothing, ...access }).flatMap(({ items }) => items.map(({ id }) => id));

test.each<[Partial<SettingsAccess>, string[]]>([
  [{ hasWallet: true }, ['wallet']],
  [{ hasWallet: true, isInBannerGroup: true }, ['wallet', 'commissions']],
  [{ hasWallet: true, isEligibleForShops: true }, ['wallet', 'commissions']],
  [{ hasWallet: true, hasStore: true }, ['wallet', 'shopSettings', 'commissions']],
  [{ isInBannerGroup: true }, []], // abroad, without a shop
  [{ hasSocialPlanner: true }, ['socialPlanner']],
  [{ hasSubscribers: true }, ['subscribe']],
  [{ canResetPassword: true }, ['resetPassword']],
  [{ hasSocialIntegrations: true }, ['socialIntegrationCards']],
])('%j adds %j', (access, added) => {
  // Rows without a condition are taken out of the result. What remains for `isInBannerGroup` alone
  // is nothing, as the shop group needs a wallet.
  const always = rowsFor({});
  expect(rowsFor(access).filter((id) => !always.includes(id))).toEqual(added);
});
