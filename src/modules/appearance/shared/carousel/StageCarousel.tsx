import type { ReactElement } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props<Item> = {
  title?: string;
  /** Names the group for screen readers where no title shows. */
  accessibilityLabel?: string;
  data: readonly Item[];
  /** A `StageCarouselItem` with a key. */
  renderItem: (item: Item) => ReactElement;
  /** A grid instead of a row that scrolls sideways. */
  isGrid?: boolean;
};

/** Options to choose one from, as tiles. */
export function StageCarousel<Item>({
  title,
  accessibilityLabel = title,
  data,
  renderItem,
  isGrid = false,
}: Props<Item>) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View role="radiogroup" aria-label={accessibilityLabel} style={staticStyles.section}>
      {title ? <Text style={styles.title}>{title}</Text> : null}
      {isGrid ? (
        <View style={staticStyles.grid}>{data.map(renderItem)}</View>
      ) : (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={staticStyles.row}>
          {data.map(renderItem)}
        </ScrollView>
      )}
    </View>
  );
}

const staticStyles = StyleSheet.create({
  section: { gap: Spacing.SMD },
  // The selected frame is larger than its tile, and needs this room.
  row: { gap: Spacing.MD, paddingHorizontal: Spacing.MD, paddingTop: Spacing.XS },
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
