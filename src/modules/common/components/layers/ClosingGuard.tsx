import {
  useNavigation,
  useNavigationState,
  useRoute,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { createContext, use, useCallback, type PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

const ClosingContext = createContext<() => boolean>(() => false);

/** Returns whether the screen or sheet around the component is closing, for what could still report a value meanwhile. */
export const useIsClosing = () => use(ClosingContext);

type Props = ViewProps & {
  /** Also read between renders: a phone can hand over a touch before the closing has rendered. */
  isClosing: () => boolean;
};

/**
 * Its content stays mounted while it fades out, but takes no more presses: a double tap must not save or delete twice.
 * Re-render it when the closing begins.
 */
export function ClosingGuard({ isClosing, children, ...view }: Props) {
  return (
    <ClosingContext value={isClosing}>
      <View collapsable={false} onStartShouldSetResponderCapture={isClosing} {...view}>
        {children}
        {/* Capturing a touch doesn't keep a browser from sending the click. */}
        {isClosing() && <View style={styles.cover} />}
      </View>
    </ClosingContext>
  );
}

/** Guards a screen from the moment its route is removed. */
export function ScreenClosingGuard({ children }: PropsWithChildren) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { key } = useRoute();
  const isClosing = useCallback(
    () => !navigation.getState().routes.some((route) => route.key === key),
    [navigation, key],
  );
  useNavigationState(isClosing);
  return (
    <ClosingGuard isClosing={isClosing} style={styles.fill}>
      {children}
    </ClosingGuard>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // The navigator has switched pointer events off for the whole screen, but not for what switches them on again.
  cover: { ...StyleSheet.absoluteFill, pointerEvents: 'auto' },
});
