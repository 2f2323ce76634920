import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useEffect } from 'react';
import type { ActionSheetRequest } from '@/core/handles/actionSheet';
import { Colors } from '@/theme/Colors';
import { closeRoute } from '../../screens/closeRoute';
import { useLayerClosing } from '../layers/closeLayers';
import { ActionSheetPanel } from './ActionSheetPanel';

type Props = {
  route: { key: string; params?: ActionSheetRequest };
  navigation: Pick<NavigationProp<ParamListBase>, 'addListener' | 'dispatch' | 'getState'>;
};

/** The app's one action sheet, a route above the screen that opened it. */
function ActionSheetScreen({ route: { key, params }, navigation }: Props) {
  const onDismissed = params?.onDismissed;
  // Report the removal at once: the route stays mounted while it fades out, and a caller that still thinks it is open
  // would present it again.
  useEffect(() => navigation.addListener('beforeRemove', () => onDismissed?.()), [navigation, onDismissed]);

  const close = () => closeRoute(navigation, key);
  useLayerClosing(close);
  return <ActionSheetPanel {...params} onLeave={close} />;
}

/** Props for the sheet's `Stack.Screen`. */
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
