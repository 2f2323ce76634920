/*
 * Shows a heading above a description, taking each from its prop or else from a translation. The
 * caller's wrapper styles are applied after the built-in ones, so they win where both set the same
 * property.
 */
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontFamily, FontSize } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = { heading?: string; description?: string; wrapperStyles?: StyleProp<ViewStyle> };

/** A placeholder for a feature that the app lacks, saying where to find it instead. */
export function ComingSoon({ heading, description, wrapperStyles }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  // The fallbacks below use `||`, so an empty string gets the translated text just as a missing
  // prop does. With `??`, an empty heading would leave a blank line.
  const { t } = useTranslation();
  return (
    <View style={[styles.wrapper, wrapperStyles]}>
      <Text style={styles.heading}>{heading || t('ComingSoon:title')}</Text>
      <Text style={styles.description}>{description || t('ComingSoon:description')}</Text>
    </View>
  );
}

/**
 * The wrapper centres its content horizontally but not vertically: the text starts at the top,
 * below the padding.
 */
const themedStyles = ThemedStyleSheet.create({
  wrapper: { flex: 1, alignItems: 'center', paddingTop: Spacing.XL, paddingHorizontal: Spacing.LG },
  heading: {
    marginVertical: Spacing.SM,
    fontFamily: FontFamily.Bold,
    fontSize: FontSize.Regular,
    color: ThemedColors.textPrimary,
    textAlign: 'center',
  },
  description: {
    marginBottom: Spacing.XL,
    fontFamily: FontFamily.Regular,
    fontSize: FontSize.Small,
    lineHeight: 21,
    color: ThemedColors.textSecondary,
    textAlign: 'center',
  },
});
