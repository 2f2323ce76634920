/*
 * Renders an illustration, a title and a subtitle for a search that found nothing. Texts given as
 * props win over the translated defaults, even when they are empty strings, because the fallback
 * is `??`. The search term is appended to the title in either case. `subTitleStyle` comes after
 * the themed style, so a caller can override single properties of it.
 */
import { Text, View, type StyleProp, type TextStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Illustration } from '../illustrations/Illustration';

type Props = { title?: string; subTitle?: string; searchTerm?: string; subTitleStyle?: StyleProp<TextStyle> };

/** The empty state of a search. */
export function NoResults({ title, subTitle, searchTerm = '', subTitleStyle }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Keyboards put a space after a suggested word.
  const term = searchTerm.trim();
  // A term of blanks counts as none: 'vinyl ' is passed on as 'vinyl', while '  ' adds nothing to
  // the title.
  const search = term === '' ? '' : t('Global:noResults.searchTerm', { searchTerm: term });
  return (
    <View style={styles.container}>
      <Illustration name="noResults" />
      <Text style={styles.title}>
        {title ?? t('Global:noResults.title')}
        {search}
      </Text>
      <Text style={[styles.subTitle, subTitleStyle]}>{subTitle ?? t('Global:noResults.subTitle')}</Text>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center', marginTop: Spacing.LG },
  title: { ...ThemedFonts.SubH2, marginTop: Spacing.MD, textAlign: 'center' },
  subTitle: { ...ThemedFonts.P2, color: ThemedColors.textSecondary, marginTop: Spacing.XS, textAlign: 'center' },
});
