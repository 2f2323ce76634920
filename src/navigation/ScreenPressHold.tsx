import type { NavigationState, PartialState } from '@react-navigation/native';
import { useLayoutEffect, useRef, type PropsWithChildren } from 'react';
import { holdPresses } from '@/platform/pressHold';
import { wasSwipe } from '@/platform/touches';

type State = NavigationState | PartialState<NavigationState>;

/** Holds presses whenever a screen opens or closes, in the same commit: the container reports its state too late. */
export function ScreenPressHold({ state, children }: PropsWithChildren<{ state: State }>) {
  const screens = keysOf(state);
  const shown = useRef(screens);
  useLayoutEffect(() => {
    const isSame = screens.join() === shown.current.join();
    const isClosing = screens.length < shown.current.length;
    shown.current = screens;
    // A finger that swipes a screen away already sees what is below.
    if (!isSame && !(isClosing && wasSwipe())) holdPresses();
  });
  return children;
}

/** Without the tabs: the tab bar stays under the finger that presses it. */
const keysOf = ({ type, routes }: State): string[] =>
  type === 'tab' ? [] : routes.flatMap(({ key = '', state }) => [key, ...(state ? keysOf(state) : [])]);
