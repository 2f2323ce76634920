import { modal, plainScreen, screen, titled, withBack, withHelp } from '@/modules/common';
import { RootRoutes } from '@/navigation/routes/RootRoutes';

export const ShareStackNavigatorScreen = screen({
  name: RootRoutes.Share,
  component: plainScreen('ShareScreens:shareYourCorvessa'),
  options: modal,
});

export const ShareLinkStackNavigatorScreen = screen({
  name: RootRoutes.ShareLink,
  component: plainScreen('ShareToScreen:title'),
  options: modal,
});

export const NotifySubscribersScreen = screen({
  name: RootRoutes.NotifySubscribers,
  component: plainScreen('NotifySubscribers:screenTitle'),
  options: {
    ...titled('NotifySubscribers:screenTitle'),
    ...withBack,
    ...withHelp('NotifySubscribers:questionMarkHelpLink'),
  },
});

export const NotificationLimitsScreen = screen({
  name: RootRoutes.NotificationLimits,
  component: plainScreen('NotificationLimits:title'),
  options: modal,
});

export const NotificationPreviewScreen = screen({
  name: RootRoutes.NotificationPreview,
  component: plainScreen('NotificationPreview:title'),
  options: modal,
});
