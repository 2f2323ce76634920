/*
 * Collects route names by walking from the root navigation state down through the nested ones.
 * Before the navigator is ready there is no state, and the set is empty.
 */
import type { NavigationState, PartialState } from '@react-navigation/native';
import { RootNavigatorUtils } from '../RootNavigatorUtils';

type State = NavigationState | PartialState<NavigationState>;

/** The names of all routes in the mounted navigators. */
export function existingRoutes(): ReadonlySet<string> {
  const { NavigatorRef } = RootNavigatorUtils;
  const state = NavigatorRef.isReady() ? NavigatorRef.getRootState() : undefined;
  return new Set(state && namesIn(state));
}

/**
 * `routeNames` holds what a navigator defines, opened or not. A partial state may lack it, hence
 * the default. A route without `state` has nothing to descend into, so names below it are absent.
 */
const namesIn = ({ routeNames = [], routes }: State): string[] => [
  ...routeNames,
  ...routes.flatMap(({ state }) => (state ? namesIn(state) : [])),
];
