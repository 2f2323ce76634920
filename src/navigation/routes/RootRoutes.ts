/** Names of the root navigator's routes. Imports no screen, so that any code can navigate by name. */
export const RootRoutes = {
  ActionSheet: 'Shared.ActionSheet',
  Share: 'Corvessa.Share',
  Webview: 'Common.Webview',
} as const;
