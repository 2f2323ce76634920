/** The parts of the public site that the app has screens for. Creators' pages stand beside them, and stay the browser's. */
export const sections = [
  'analytics',
  'link',
  'links',
  'mobile-redirect',
  'profile',
  'settings',
  'shop',
  'verify-email',
  'wallet',
];

/** Android must be told the paths here; iOS learns them from each host. */
export const intentFilterFor = (host: string) => ({
  action: 'VIEW',
  autoVerify: true,
  category: ['BROWSABLE', 'DEFAULT'],
  data: [{ scheme: 'https', host }, ...sections.flatMap((name) => [{ path: `/${name}` }, { pathPrefix: `/${name}/` }])],
});
