/*
 * Registers five screens, each pairing a route with a view that is loaded through a dynamic
 * import. The import sits inside a function, so a view's module isn't requested until that
 * function is called. Four of the screens share the modal options.
 */
import { lazyScreen, modal, screen, titled, withBack, withHelp } from '@/modules/common';
import { RootRoutes } from '@/navigation/routes/RootRoutes';

export const ShareStackNavigatorScreen = screen({
  name: RootRoutes.Share,
  component: lazyScreen(() => import('./profile/ShareStackNavigator')),
  options: modal,
});

export const ShareLinkStackNavigatorScreen = screen({
  name: RootRoutes.ShareLink,
  component: lazyScreen(() => import('./link/ShareLinkStackNavigator')),
  options: modal,
});

/**
 * The one screen here that isn't given the modal options. Its own are merged from three helpers,
 * and a later spread wins where keys coincide.
 */
export const NotifySubscribersScreen = screen({
  name: RootRoutes.NotifySubscribers,
  component: lazyScreen(() => import('./notify/NotifySubscribersView')),
  options: {
    ...titled('NotifySubscribers:screenTitle'),
    ...withBack,
    ...withHelp('NotifySubscribers:questionMarkHelpLink'),
  },
});

export const NotificationLimitsScreen = screen({
  name: RootRoutes.NotificationLimits,
  component: lazyScreen(() => import('./notify/NotificationLimitsView')),
  options: modal,
});

export const NotificationPreviewScreen = screen({
  name: RootRoutes.NotificationPreview,
  component: lazyScreen(() => import('./notify/preview/NotificationPreviewView')),
  options: modal,
});
