import type { PropsWithChildren, ReactNode } from 'react';
import { Keyboard, ScrollView, View } from 'react-native';
import { platform } from '@/platform/device';
import { dimsBelowModals } from '@/platform/modalDimming';
import { Colors } from '@/theme/Colors';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ActionSheetPanel } from '../components/actionSheet/ActionSheetPanel';
import { DragHandle } from '../components/DragHandle';
import { useCloseScreen } from './closeRoute';

type Props = PropsWithChildren<{
  /** Read out by screen readers. */
  label: string;
  /** Stays below the scrolling content. */
  footer: ReactNode;
}>;

/** The body of a screen with the options `sheet`: a panel as high as its content, and above it an area that closes it. */
export function SheetScreen({ label, footer, children }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const close = useCloseScreen();
  // A user who taps beside the panel while typing is only done with the keyboard.
  const leave = () => (Keyboard.isVisible() ? Keyboard.dismiss() : close());
  return (
    <View style={styles.screen}>
      <ActionSheetPanel label={label} onLeave={leave}>
        {() => (
          <>
            <View style={styles.top}>{platform === 'ios' && <DragHandle />}</View>
            <ScrollView alwaysBounceVertical={false} style={styles.content}>
              {children}
            </ScrollView>
            <View style={styles.footer}>{footer}</View>
          </>
        )}
      </ActionSheetPanel>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: dimsBelowModals ? Colors.Transparent : Colors.BlackTransparent50 },
  top: { alignItems: 'center', minHeight: Spacing.MD, marginBottom: Spacing.SM },
  content: { flexShrink: 1 },
  footer: { paddingHorizontal: Spacing.MD, paddingTop: Spacing.MD, paddingBottom: Spacing.L },
});
