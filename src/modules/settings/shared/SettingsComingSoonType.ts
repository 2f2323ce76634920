/**
 * The settings, one string each, that can be announced as coming.
 */
export type SettingsComingSoonType =
  | 'MailingList'
  | 'Analytics'
  | 'AffiliateProgram'
  | 'MyInformation'
  | 'ResetPassword'
  | 'DeleteAccount';
