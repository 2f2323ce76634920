/*
 * Frames a tab's page in the editor's sheet. The title lies in the drag area outside the scroll
 * view, so it stays in place while the children scroll below it. It comes from the tab in the
 * editor's store, and pages therefore pass only their sections.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, Text } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useTranslation } from '@/i18n/useTranslation';
import { BottomSheetScrollView, SheetDragArea } from '@/modules/common';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useAppearanceEditorStore } from '../AppearanceEditorStore';
import { titleOf } from '../appearanceTabs';
import { useKeptScroll } from './useKeptScroll';

/** The frame of a tab's page: its title, and sections that scroll at every position of the sheet. */
export function StageWrapper({ children }: PropsWithChildren) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Brings the ref and the handlers that keep the offset while a sub-stage replaces this page. All
  // of them have to reach the scroll view: a prop of the same name after the spread would replace
  // one and lose the position.
  const scroll = useKeptScroll();
  // May be empty, in which case the heading has no text and t isn't called.
  const title = useAppearanceEditorStore(({ tab }) => titleOf(tab));
  return (
    <Animated.View entering={FadeIn} style={staticStyles.fill}>
      <SheetDragArea>
        <Text role="heading" style={styles.title}>
          {title && t(title)}
        </Text>
      </SheetDragArea>
      <BottomSheetScrollView
        {...scroll}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={staticStyles.sections}
      >
        {children}
      </BottomSheetScrollView>
    </Animated.View>
  );
}

const staticStyles = StyleSheet.create({
  fill: { flex: 1 },
  sections: { gap: Spacing.L, paddingTop: Spacing.SM, paddingBottom: Spacing.L },
});

const themedStyles = ThemedStyleSheet.create({
  title: { ...ThemedFonts.H1, lineHeight: 26, paddingHorizontal: Spacing.MD, paddingBottom: Spacing.SM },
});
