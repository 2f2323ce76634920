import { NavigationContainerRefContext, type NavigationState, type PartialState } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';

/** What has come in front: nothing, another screen of the root stack, or another tab or nested screen of the same one. */
export type RouteCover = 'none' | 'rootScreen' | 'nestedScreen';

type Route = { key?: string; state?: NavigationState | PartialState<NavigationState> };

const contains = (route: Route, key: string): boolean =>
  route.key === key || (route.state?.routes.some((child) => contains(child, key)) ?? false);

/**
 * Watches the route that was in front when the component mounted. If that route is removed, the one in front then takes
 * its place, so a sheet opened by a screen that is about to close stays visible.
 */
export function useRouteCover(): RouteCover {
  const container = use(NavigationContainerRefContext);
  const [cover, setCover] = useState<RouteCover>('none');

  useEffect(() => {
    if (!container) return;
    let watched = container.isReady() ? container.getCurrentRoute()?.key : undefined;
    return container.addListener('state', () => {
      const state = container.isReady() ? container.getRootState() : undefined;
      if (!state) return;
      const { routes, index } = state;
      const front = container.getCurrentRoute()?.key;
      const position = routes.findIndex((route) => watched !== undefined && contains(route, watched));
      if (position < 0) watched = front;
      if (watched === front) setCover('none');
      else setCover(position === index ? 'nestedScreen' : 'rootScreen');
    });
  }, [container]);

  return cover;
}
