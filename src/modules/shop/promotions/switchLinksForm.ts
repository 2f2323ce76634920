export type SwitchLinksForm = 'monetized' | 'nonMonetized';

/**
 * Which form of the offer to switch to affiliate links the account's groups ask for, if any. Links that were switched in
 * the settings aren't offered it: to decline would switch them back.
 */
export function switchLinksForm(
  userGroups: readonly (string | null)[],
  areLinksSwitched: boolean,
): SwitchLinksForm | undefined {
  // Tells the creator that the service has switched them.
  if (userGroups.includes('NON_AFFILIATE_LINK_MONETIZATION')) return 'nonMonetized';
  return userGroups.includes('AFFILIATE_LINK_MONETIZATION') && !areLinksSwitched ? 'monetized' : undefined;
}
