/*
 * The empty state of a search: an illustration, a heading and a description above a form for a
 * suggestion. The form alone depends on the query, which becomes its first text.
 */
import { Text } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ScreenFrame } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ShopIllustration } from '../../shared/illustrations/ShopIllustration';
import { SuggestionForm } from './SuggestionForm';

/** Fills the place of a list, and asks which brand or retailer the catalogue lacks. */
export function NoSearchResults({ query }: { query: string }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // SuggestionForm reads query just once, as initial state, so its key has to change with it.
  // Without the key, going from 'mug' to 'vase' would leave 'mug' in the field, and a form already
  // submitted would stay locked.
  return (
    <ScreenFrame contentContainerStyle={styles.content}>
      <ShopIllustration name="noProducts" width={140} />
      <Text role="heading" style={styles.title}>
        {t('Shop:catalog.noSearchResultsTitle')}
      </Text>
      <Text style={styles.description}>{t('Shop:catalog.noSearchResultsDescription')}</Text>
      {/* Another search asks anew. */}
      <SuggestionForm key={query} query={query} />
    </ScreenFrame>
  );
}

const themedStyles = ThemedStyleSheet.create({
  content: { alignItems: 'center', gap: Spacing.SM, padding: Spacing.MD },
  title: { ...ThemedFonts.SubH1, marginTop: Spacing.SM, textAlign: 'center' },
  description: { ...ThemedFonts.P2, color: ThemedColors.textSecondary, textAlign: 'center' },
});
