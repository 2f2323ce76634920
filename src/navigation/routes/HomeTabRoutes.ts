/** Names of the home tabs' routes, of both layouts. */
export const HomeTabRoutes = {
  LinkEditorList: 'Corvessa.LinkEditorList',
  LinkInBio: 'Corvessa.LinkInBio',
  Shop: 'Corvessa.Shop',
  Profile: 'Corvessa.Profile',
  Appearance: 'Corvessa.Appearance',
  Analytics: 'Corvessa.Analytics',
  Settings: 'Corvessa.Settings',
  Earnings: 'Corvessa.Wallet',
} as const;

export type HomeTabRoute = (typeof HomeTabRoutes)[keyof typeof HomeTabRoutes];
