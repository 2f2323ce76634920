/*
 * Draws a collection as a row with two touch targets: the row selects the collection and the link
 * count previews it. The select button fills the row behind the texts, which let touches through
 * to it, so only the count takes taps of its own. Screen readers meet the same two buttons, while
 * the visible title and select text are hidden from them because the labels already contain both.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { PressableHighlight } from '@/modules/common';
import type { Link } from '@/modules/links/shared/Link';
import { hitSlopProps } from '@/platform/hitSlop';
import { TouchableOpacity } from '@/platform/TouchableOpacity';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/**
 * The callbacks get no arguments, so the caller has to bind them to this collection.
 */
type Props = { collection: Link; onSelect: () => void; onPreview: () => void };

/** Mostly below the count, so that a tap on the title above it still selects the row. */
const countHitSlop = { top: 6, bottom: 17, left: Spacing.MD, right: Spacing.MD };

/** A collection to move a link into. Its link count is a button of its own, which previews the members. */
export function CollectionRow({ collection, onSelect, onPreview }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // `||` also covers an empty title. The result is used in both labels, so an untitled collection
  // is still announced with a name.
  const title = collection.title || t('MoveLinkIntoCollection:untitledCollection');
  // Missing children count as 0, which disables the preview button; the row can still be selected.
  const count = collection.children?.length ?? 0;
  // A count of 1 takes the singular text; 0 and 2 both take the plural.
  const linksTitle = `${count} ${t(count === 1 ? 'MoveLinkIntoCollection:linkTitle' : 'MoveLinkIntoCollection:linkPlural')}`;
  const select = t('MoveLinkIntoCollection:select');

  // The count's label begins with the title, since "3 links" alone wouldn't tell a screen reader's
  // user which collection is meant.
  return (
    <View style={styles.row}>
      {/* Behind the texts instead of around them: screen readers can't reach a button inside another. */}
      <PressableHighlight
        testID={`collection-${collection.id}`}
        aria-label={`${select}: ${title}`}
        onPress={onSelect}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.texts}>
        <View aria-hidden style={styles.untouchable}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
        </View>
        <TouchableOpacity
          role="button"
          aria-label={`${title}: ${linksTitle}`}
          disabled={count === 0}
          {...hitSlopProps(countHitSlop)}
          onPress={onPreview}
          style={styles.countButton}
        >
          <Text style={styles.count}>{linksTitle}</Text>
        </TouchableOpacity>
      </View>
      <View aria-hidden style={styles.untouchable}>
        <Text style={styles.select}>{select}</Text>
      </View>
    </View>
  );
}

/**
 * The pointer events make the layering work. `box-none` lets taps on the free space of the text
 * column reach the select button behind it, while the count inside still gets its own. `none` does
 * the same for the title and the select text as a whole. Without them these views would lie over
 * the button and take its taps.
 */
const themedStyles = ThemedStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.MD,
    minHeight: 80,
    paddingHorizontal: Spacing.MD,
    borderBottomWidth: 1,
    borderBottomColor: ThemedColors.divider,
  },
  texts: { flex: 1, alignSelf: 'stretch', justifyContent: 'center', gap: Spacing.XS, pointerEvents: 'box-none' },
  untouchable: { pointerEvents: 'none' },
  title: ThemedFonts.SubH1,
  countButton: { alignSelf: 'flex-start' },
  count: { ...ThemedFonts.P2, color: ThemedColors.textSecondary, textDecorationLine: 'underline' },
  select: { ...ThemedFonts.SubH1, color: ThemedColors.textHyperlink },
});
