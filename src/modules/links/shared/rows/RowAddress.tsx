/*
 * Renders a link's URL as a single line of themed text. The string comes from
 * `parseUrlForDisplay`, which also receives the translated placeholder, and `isUnsafe` changes
 * nothing but the colour.
 */
import { Text } from 'react-native';
import { useTranslation } from '../../../../i18n/useTranslation';
import { ThemedColors } from '../../../../theme/ColorTokens';
import { ThemedFonts } from '../../../../theme/Fonts';
import { Spacing } from '../../../../theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '../../../../theme/ThemedStyleSheet';
import { parseUrlForDisplay } from '../linkAddresses';

/** Where a link leads, in one line under its title. */
export function RowAddress({ url, isUnsafe = false }: { url: string | null; isUnsafe?: boolean }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <Text accessibilityLabel="URL Text Field" numberOfLines={1} style={[styles.address, isUnsafe && styles.unsafe]}>
      {parseUrlForDisplay(url, t('LinksList:placeholderUrl'))}
    </Text>
  );
}

/**
 * `unsafe` follows `address` in the style array, so its colour replaces `textSecondary` while the
 * font and margin stay.
 */
const themedStyles = ThemedStyleSheet.create({
  address: { ...ThemedFonts.LinkBlockURL, marginTop: Spacing.XSM, color: ThemedColors.textSecondary },
  unsafe: { color: ThemedColors.textError },
});
