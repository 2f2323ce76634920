import { plainScreen, screen, tab, untitled, withBack, withTabButton, withTabHeader } from '@/modules/common';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { RootRoutes } from '@/navigation/routes/RootRoutes';

export const AnalyticsScreen = tab({
  name: HomeTabRoutes.Analytics,
  component: plainScreen('Global:analytics'),
  options: { ...withTabHeader({ screen: 'analytics' }), ...withTabButton('analytics') },
  isDiscardedOnBlur: true,
});

export const CalendarScreen = screen({
  name: RootRoutes.AnalyticsCalendar,
  component: plainScreen('Global:analytics'),
  options: { ...untitled, ...withBack, headerShadowVisible: false },
});
