import { useNavigation, useRoute, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { createContext, use, useCallback, type PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

const ClosingContext = createContext<() => boolean>(() => false);

/** Returns whether the screen or sheet around the component is closing, for what could still report a value meanwhile. */
export const useIsClosing = () => use(ClosingContext);

type Props = ViewProps & { isClosing: () => boolean };

/**
 * Its content stays mounted while it fades out, but takes no more presses: a double tap must not save or delete twice.
 * Asked at each touch, because a phone can hand one over before the closing has rendered.
 */
export function ClosingGuard({ isClosing, children, ...view }: Props) {
  return (
    <ClosingContext value={isClosing}>
      <View collapsable={false} onStartShouldSetResponderCapture={isClosing} {...view}>
        {children}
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
  return (
    <ClosingGuard isClosing={isClosing} style={styles.fill}>
      {children}
    </ClosingGuard>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
