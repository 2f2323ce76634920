/*
 * Previews a collection's children in a bottom sheet before a link is moved there. The number of
 * children sets the sheet's height, the count in the header and whether the list scrolls. The
 * sheet moves nothing itself: its footer button gives haptic feedback and calls `onMovePress`, and
 * the parent opens and closes the sheet through `ref`.
 */
import { useMemo, type Ref } from 'react';
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { BottomSheet, BottomSheetScrollView, Button, Haptics, type BottomSheetHandle } from '@/modules/common';
import type { Link } from '@/modules/links/shared/Link';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = { ref: Ref<BottomSheetHandle>; collection: Link; onMovePress: () => void };

/** Shows a collection's members, with a button that moves the link there. */
export function LinksPreviewBottomSheet({ ref, collection, onMovePress }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // A collection without a `children` list counts as empty: the header then says 0 and no rows are
  // drawn.
  const members = collection.children ?? [];
  const count = members.length;
  // Memoized on the count, so that the array keeps its identity across renders and the sheet
  // doesn't see a changed prop each time.
  const snapPoints = useMemo(() => [heightFor(count)], [count]);
  const untitled = t('MoveLinkIntoCollection:untitledCollection');
  // A collection without a title gets the bare "untitled" text here, not the translated pattern
  // around it. The footer button falls back to the same text.
  const heading = collection.title ? t('LinksPreviewBottomSheet:collection', { title: collection.title }) : untitled;

  const footer = (
    <View style={styles.footer}>
      <Button
        fullWidth
        title={`${t('LinksPreviewBottomSheet:moveTo')} "${collection.title || untitled}"`}
        onPress={() => {
          Haptics.medium();
          onMovePress();
        }}
      />
    </View>
  );

  return (
    <BottomSheet ref={ref} snapPoints={snapPoints} isScrollable={false} aria-label={heading} footer={footer}>
      <View style={styles.header}>
        <Text role="heading" numberOfLines={2} style={styles.heading}>
          {heading}
        </Text>
        <Text style={styles.detail}>
          {count} {t(count === 1 ? 'LinksPreviewBottomSheet:linkSingular' : 'LinksPreviewBottomSheet:linkPlural')}
        </Text>
      </View>
      <BottomSheetScrollView scrollEnabled={count > 1} contentContainerStyle={styles.list}>
        {members.map(({ id, title, url }) => (
          <View key={id} accessible style={styles.member}>
            {title?.trim() ? (
              <Text numberOfLines={1} style={styles.title}>
                {title}
              </Text>
            ) : null}
            {url ? (
              <Text numberOfLines={1} style={styles.detail}>
                {url}
              </Text>
            ) : null}
          </View>
        ))}
      </BottomSheetScrollView>
    </BottomSheet>
  );
}

/**
 * Picks the single snap point from the member count: 0 to 4 members give 60%, 5 to 9 give 75%, and
 * 10 or more give 100%.
 */
function heightFor(memberCount: number): `${number}%` {
  if (memberCount < 5) return '60%';
  return memberCount < 10 ? '75%' : '100%';
}

const themedStyles = ThemedStyleSheet.create({
  header: { alignItems: 'center', gap: Spacing.XS, padding: Spacing.MD, paddingTop: Spacing.SM },
  heading: { ...ThemedFonts.H1, lineHeight: 26, textAlign: 'center' },
  detail: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
  list: { paddingHorizontal: Spacing.MD },
  member: { gap: Spacing.XXS, paddingVertical: Spacing.SMD, borderTopWidth: 1, borderTopColor: ThemedColors.divider },
  title: ThemedFonts.SubH1,
  footer: { padding: Spacing.MD },
});
