/*
 * Lays out a heading with an optional subtitle below it and an optional link at the end of the
 * row. The link is there only when `onPress` is given, and `isTemplate` chooses its words and
 * whether they are underlined.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/modules/common';
import { hitSlopProps } from '@/platform/hitSlop';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = {
  /**
   * With null the heading is empty, and screen readers get the link's own words alone.
   */
  title: string | null;
  /**
   * Takes up no line when it is left out or ''.
   */
  subtitle?: string;
  /** Adds a link at the end. */
  onPress?: () => void;
  /**
   * Makes the link speak of one collection instead of a list, and removes its underline.
   */
  isTemplate?: boolean;
};

/** The title row of a section. */
export function CatalogTitleSection({ title, subtitle = '', onPress, isTemplate = false }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const link = t(isTemplate ? 'Shop:catalog.seeCollection' : 'Shop:catalog.seeAll');
  // Links of several sections can read the same, so the name for screen readers adds the title, as
  // in 'See collection, At the wheel'.
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {subtitle !== '' && (
          <Text numberOfLines={1} style={styles.subtitle}>
            {subtitle}
          </Text>
        )}
      </View>
      {onPress && (
        <Pressable
          role="link"
          aria-label={title ? `${link}, ${title}` : link}
          {...hitSlopProps(Spacing.MD)}
          onPress={onPress}
          style={styles.link}
        >
          <Text style={[styles.linkText, !isTemplate && styles.underlined]}>{link}</Text>
          <Icon name="chevronRight" size={12} strokeWidth={2.5} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * `texts` takes all the free width, which puts the link at the end of the row. A long title is cut
 * off within that width and doesn't push the link out.
 */
const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.MD, paddingHorizontal: Spacing.MD },
  texts: { flex: 1, gap: Spacing.XXS },
  title: ThemedFonts.SubH1,
  subtitle: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
  link: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  linkText: ThemedFonts.Button2,
  underlined: { textDecorationLine: 'underline' },
});
