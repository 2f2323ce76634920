import type { ReactElement, ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props<Item> = {
  title?: string;
  /** Names the group for screen readers where no title shows. */
  'aria-label'?: string;
  /** Between the title and the tiles, such as an error. */
  message?: ReactNode;
  data: readonly Item[];
  /** A `StageCarouselItem` with a key. */
  renderItem: (item: Item, index: number) => ReactElement;
  /** A grid instead of a row that scrolls sideways. */
  isGrid?: boolean;
  /** Between the tiles of a row. */
  gap?: number;
  /** After the last option. */
  footer?: ReactNode;
};

/** Options to choose one from, as tiles. */
export function StageCarousel<Item>({
  title,
  'aria-label': ariaLabel = title,
  message,
  data,
  renderItem,
  isGrid = false,
  gap = Spacing.MD,
  footer,
}: Props<Item>) {
  const styles = useThemedStyleSheet(themedStyles);
  const tiles = (
    <>
      {data.map(renderItem)}
      {footer}
    </>
  );
  return (
    <View role="radiogroup" aria-label={ariaLabel} style={staticStyles.section}>
      {title ? <Text style={styles.title}>{title}</Text> : null}
      {message ? <View style={staticStyles.message}>{message}</View> : null}
      {isGrid ? (
        <View style={staticStyles.grid}>{tiles}</View>
      ) : (
        <ScrollView
          horizontal
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={[staticStyles.row, { gap }]}
        >
          {tiles}
        </ScrollView>
      )}
    </View>
  );
}

const staticStyles = StyleSheet.create({
  section: { gap: Spacing.SMD },
  message: { paddingHorizontal: Spacing.MD },
  // The selected frame is larger than its tile, and needs this room.
  row: { paddingHorizontal: Spacing.MD, paddingVertical: Spacing.XS },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: Spacing.MD,
    rowGap: Spacing.L,
    paddingHorizontal: Spacing.SM,
    paddingTop: Spacing.XS,
  },
});

const themedStyles = ThemedStyleSheet.create({
  title: { ...ThemedFonts.SubH2, paddingHorizontal: Spacing.MD },
});
