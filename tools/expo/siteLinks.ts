/** Top-level paths of the public site that open the app. Creators' pages share the host, and must open in the browser. */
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

/** Android needs the paths in its manifest; iOS reads them from the host's apple-app-site-association file. */
export const intentFilterFor = (host: string) => ({
  action: 'VIEW',
  autoVerify: true,
  category: ['BROWSABLE', 'DEFAULT'],
  data: [{ scheme: 'https', host }, ...sections.flatMap((name) => [{ path: `/${name}` }, { pathPrefix: `/${name}/` }])],
});
