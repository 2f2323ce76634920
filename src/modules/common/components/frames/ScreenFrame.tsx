import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { use, useImperativeHandle, useRef, useState, type ComponentRef, type ReactNode, type Ref } from 'react';
import { View, type ScrollViewProps } from 'react-native';
import Animated, { SlideInDown, SlideOutDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardStickyView } from '@/platform/keyboard';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { FieldScrollView, type FieldScrollViewProps } from './FieldScrollView';
import { ScrollAreaContext, useScrollArea } from './ScrollArea';

type ScrollViewRef = ComponentRef<typeof FieldScrollView> | null;

type Props = Omit<ScrollViewProps, 'ref'> &
  Pick<FieldScrollViewProps, 'disableScrollOnKeyboardHide'> & {
    ref?: Ref<ScrollViewRef>;
    /** Stays at the bottom edge, and above the keyboard: usually the screen's main button. */
    footer?: ReactNode;
    hasFooterDivider?: boolean;
    /** The footer slides in and out when it comes and goes. */
    hasSlidingFooter?: boolean;
  };

/**
 * The scrolling body of a screen. It keeps the focused field above the keyboard and its end clear of the safe area.
 * It must reach down to the window's edge or the tab bar. Headers need no offset: fields are measured in the window.
 */
export function ScreenFrame({
  ref,
  footer,
  hasFooterDivider = false,
  hasSlidingFooter = false,
  children,
  ...scrollProps
}: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const { bottom } = useSafeAreaInsets();
  const tabBarHeight = use(BottomTabBarHeightContext) ?? 0;
  const [footerHeight, setFooterHeight] = useState(0);
  const scrollView = useRef<ScrollViewRef>(null);
  useImperativeHandle<ScrollViewRef, ScrollViewRef>(ref, () => scrollView.current);
  const scrollArea = useScrollArea(scrollView);
  // A tab bar already covers the safe area.
  const safeArea = tabBarHeight > 0 ? 0 : bottom;

  return (
    <View style={styles.frame}>
      {/* Around the scroll view, because `stickyHeaderIndices` counts its direct children. */}
      <ScrollAreaContext value={scrollArea}>
        <FieldScrollView {...scrollProps} ref={scrollView} bottomOffset={footer ? footerHeight : 0}>
          {children}
          {footer ? null : <View style={{ height: safeArea }} />}
        </FieldScrollView>
      </ScrollAreaContext>
      {footer ? (
        <Animated.View {...(hasSlidingFooter && slide)}>
          <KeyboardStickyView
            offset={{ opened: tabBarHeight + safeArea }}
            style={[styles.footer, hasFooterDivider && styles.divider, { paddingBottom: safeArea }]}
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
