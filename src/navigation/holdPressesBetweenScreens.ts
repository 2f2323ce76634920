import type { NavigationState, PartialState } from '@react-navigation/native';
import { holdPresses } from '@/platform/pressHold';
import { wasSwipe } from '@/platform/touches';

type State = NavigationState | PartialState<NavigationState>;

let openScreens: readonly string[] = [];

/** Call it with each new state: presses are held whenever a screen has opened or closed. */
export function holdPressesBetweenScreens(state: State): void {
  const screens = keysOf(state);
  const isClosing = screens.length < openScreens.length;
  const isSame = screens.join() === openScreens.join();
  // A finger that swipes a screen away already sees what is below.
  if (!isSame && !(isClosing && wasSwipe())) holdPresses();
  openScreens = screens;
}

/** Without the tabs: the tab bar stays under the finger that presses it. */
const keysOf = ({ type, routes }: State): string[] =>
  type === 'tab' ? [] : routes.flatMap(({ key = '', state }) => [key, ...(state ? keysOf(state) : [])]);
