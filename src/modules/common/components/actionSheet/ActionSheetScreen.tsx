import { StackActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect } from 'react';
import type { ActionSheetRequest } from '@/core/handles/actionSheet';
import { Colors } from '@/theme/Colors';
import { ActionSheetPanel } from './ActionSheetPanel';

type Props = {
  route: { key: string; params?: ActionSheetRequest };
  navigation: Pick<NavigationProp<ParamListBase>, 'addListener' | 'dispatch' | 'getState'>;
};

/** The app's one action sheet, a route above the screen that opened it. */
function ActionSheetScreen({ route: { key, params }, navigation }: Props) {
  const onDismissed = params?.onDismissed;
  // The route is still drawn while it fades, and an owner that hadn't heard of its end would open it again.
  useEffect(() => navigation.addListener('beforeRemove', () => onDismissed?.()), [navigation, onDismissed]);

  // This very route: going back twice, or after the user did, would take away the screen below.
  function leave() {
    const stack = navigation.getState();
    const isThere = stack.routes.some((route) => route.key === key);
    if (isThere) navigation.dispatch({ ...StackActions.pop(), source: key, target: stack.key });
  }

  return <ActionSheetPanel {...params} onLeave={leave} />;
}

/** What the navigator needs to show the sheet. */
export const ActionSheetWrapperScreen = {
  name: 'Shared.ActionSheet',
  component: ActionSheetScreen,
  options: {
    presentation: 'transparentModal',
    animation: 'fade',
    headerShown: false,
    gestureEnabled: true,
    contentStyle: { backgroundColor: Colors.BlackTransparent50 },
  },
} as const;
