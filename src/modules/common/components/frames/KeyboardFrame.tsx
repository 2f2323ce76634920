import { createContext, use, useLayoutEffect, useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardAvoidingView } from '@/platform/keyboard';

const StandBackContext = createContext<(isStandingBack: boolean) => void>(() => undefined);

type Props = { style?: StyleProp<ViewStyle>; children: ReactNode };

/**
 * Shrinks above the keyboard, so that its last child stays in view: for a screen whose field isn't in its scroll view. Its
 * children respect the safe area themselves. It stands back while a `ScreenFrame` inside it makes room for its own fields.
 */
export function KeyboardFrame({ style, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const [isStandingBack, setIsStandingBack] = useState(false);
  return (
    <StandBackContext value={setIsStandingBack}>
      <KeyboardAvoidingView
        behavior="padding"
        automaticOffset
        // Not by `enabled={false}`, which would keep the room of a keyboard that is open already.
        keyboardVerticalOffset={isStandingBack ? -height : -bottom}
        style={[styles.frame, style]}
      >
        {children}
      </KeyboardAvoidingView>
    </StandBackContext>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });

/** For a scroll view that makes room for the keyboard itself. */
export function useStandBack(): void {
  const setIsStandingBack = use(StandBackContext);
  useLayoutEffect(() => {
    setIsStandingBack(true);
    return () => setIsStandingBack(false);
  }, [setIsStandingBack]);
}
