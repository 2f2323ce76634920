/*
 * Lays out a page of the editor that slides in from below: a header in the drag area with a back
 * button and a title of one line, then the content, in a scroll view unless the caller turns that
 * off. The back button and useSubPage get the same closeSubStage, so both lead to the same change
 * in the store.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Animated, { SlideInDown } from 'react-native-reanimated';
import { BackButton, BottomSheetScrollView, SheetDragArea, useSubPage } from '@/modules/common';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { closeSubStage } from '../AppearanceEditorStore';
import { useRoomInSheet } from './useRoomInSheet';

type Props = PropsWithChildren<{
  title: string;
  /** False for content that brings its own scrolling list. */
  isScrollable?: boolean;
}>;

/** The frame of a page that takes the place of a tab's own, with a way back. */
export function SubStage({ title, isScrollable = true, children }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  useSubPage(closeSubStage);
  // In a window 667 high with insets of 20 above and 0 below, half the sheet leaves 323.5, which
  // is less than 360, so a half-open sheet rises to four fifths. With 844, 47 and 34 it leaves
  // 364.5 and stays. On unmount a raised sheet goes back to half, unless it was moved meanwhile.
  useRoomInSheet(360);
  return (
    <Animated.View entering={SlideInDown} style={staticStyles.fill}>
      <SheetDragArea>
        <View style={staticStyles.header}>
          <BackButton onPress={closeSubStage} />
          <Text role="heading" numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          {/* As wide as the button, so that the title is centered. */}
          <View style={staticStyles.counterweight} />
        </View>
      </SheetDragArea>
      {isScrollable ? (
        <BottomSheetScrollView
          fillsViewport
          showsVerticalScrollIndicator={false}
          contentContainerStyle={staticStyles.content}
        >
          {children}
        </BottomSheetScrollView>
      ) : (
        children
      )}
    </Animated.View>
  );
}

/**
 * flexGrow lets short content fill the height of the scroll view, while longer content still
 * scrolls.
 */
const staticStyles = StyleSheet.create({
  fill: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.SM,
    minHeight: 44,
    paddingHorizontal: Spacing.MD,
  },
  counterweight: { width: 24 },
  content: { flexGrow: 1, gap: Spacing.MD, padding: Spacing.MD },
});

const themedStyles = ThemedStyleSheet.create({
  title: { ...ThemedFonts.SubH2, flex: 1, textAlign: 'center' },
});
