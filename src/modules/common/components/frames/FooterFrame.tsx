import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { createContext, use, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import Animated, { SlideInDown, SlideOutDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardStickyView } from '@/platform/keyboard';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** The height of the footer below a scroll view. An open keyboard lifts it over the end of that. */
export const FooterHeightContext = createContext(0);

/** What a screen must keep clear at its bottom edge. A tab bar already covers the safe area. */
export function useBottomInset(): number {
  const { bottom } = useSafeAreaInsets();
  return use(BottomTabBarHeightContext) ? 0 : bottom;
}

export type FooterProps = {
  /** Stays at the bottom edge, and above the keyboard: usually the screen's main button. */
  footer?: ReactNode;
  hasFooterDivider?: boolean;
};

type Props = FooterProps & {
  /** The footer slides in and out when it comes and goes. */
  hasSlidingFooter?: boolean;
  /** A `ListFrame` or `DragList` with `hasFields`. */
  children: ReactNode;
};

/** A list with fields above a footer. A `ScreenFrame` has a `footer` itself. */
export function FooterFrame({ footer, hasFooterDivider = false, hasSlidingFooter = false, children }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const bottomInset = useBottomInset();
  const tabBarHeight = use(BottomTabBarHeightContext) ?? 0;
  const [footerHeight, setFooterHeight] = useState(0);
  return (
    <View style={styles.frame}>
      <FooterHeightContext value={footer ? footerHeight : 0}>{children}</FooterHeightContext>
      {footer ? (
        <Animated.View {...(hasSlidingFooter && slide)}>
          <KeyboardStickyView
            offset={{ opened: tabBarHeight + bottomInset }}
            style={[styles.footer, hasFooterDivider && styles.divider, { paddingBottom: bottomInset }]}
          >
            <View
              onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
              style={styles.footerContent}
            >
              {footer}
            </View>
          </KeyboardStickyView>
        </Animated.View>
      ) : null}
    </View>
  );
}

const slide = { entering: SlideInDown.duration(1000), exiting: SlideOutDown.duration(1000) };

const themedStyles = ThemedStyleSheet.create({
  frame: { flex: 1 },
  footer: { backgroundColor: ThemedColors.container },
  divider: { borderTopWidth: 1, borderTopColor: ThemedColors.divider },
  footerContent: { padding: Spacing.MD },
});
