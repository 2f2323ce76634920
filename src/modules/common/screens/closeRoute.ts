import {
  StackActions,
  useNavigation,
  useRoute,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { useCallback } from 'react';

type Navigation = Pick<NavigationProp<ParamListBase>, 'dispatch' | 'getState'>;

/**
 * Pops a route by its key, with `count - 1` routes below it. `goBack` pops whichever route is on top, which is another
 * one if this one has closed.
 */
export function closeRoute(navigation: Navigation, key: string, count = 1): void {
  const stack = navigation.getState();
  const isInStack = stack.routes.some((route) => route.key === key);
  if (isInStack) navigation.dispatch({ ...StackActions.pop(count), source: key, target: stack.key });
}

/**
 * Returns a function that closes this screen and no other, so it is safe to call after a request. With a `count` of two
 * it also closes the screen below.
 */
export function useCloseScreen(count?: number): () => void {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { key } = useRoute();
  return useCallback(() => closeRoute(navigation, key, count), [navigation, key, count]);
}
