/*
 * Defines the analytics tab and its calendar as screens for the navigation. Each passes a dynamic
 * import to `lazyScreen`, so neither view is imported statically here.
 */
import { createElement } from 'react';
import { AiAskButton } from '@/modules/coach/shared/AiAskButton';
import { lazyScreen, screen, tab, untitled, withBack, withTabButton, withTabHeader } from '@/modules/common';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { RootRoutes } from '@/navigation/routes/RootRoutes';

export const AnalyticsScreen = tab({
  name: HomeTabRoutes.Analytics,
  component: lazyScreen(() => import('./AnalyticsView')),
  options: {
    ...withTabHeader({ screen: 'analytics', extraHeaderButton: createElement(AiAskButton) }),
    ...withTabButton('analytics'),
  },
  isDiscardedOnBlur: true,
});

/**
 * Options are merged from left to right, so `headerShadowVisible` wins over the same key from the
 * helpers before it.
 */
export const CalendarScreen = screen({
  name: RootRoutes.AnalyticsCalendar,
  component: lazyScreen(() => import('./range/CalendarView')),
  options: { ...untitled, ...withBack, headerShadowVisible: false },
});
