export type SwitchLinksForm = 'monetized' | 'nonMonetized';

/** Which form of the offer to switch to affiliate links the account's groups ask for, if any. */
export function switchLinksForm(userGroups: readonly (string | null)[]): SwitchLinksForm | undefined {
  if (userGroups.includes('NON_AFFILIATE_LINK_MONETIZATION')) return 'nonMonetized';
  return userGroups.includes('AFFILIATE_LINK_MONETIZATION') ? 'monetized' : undefined;
}
