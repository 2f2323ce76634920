import { Text } from 'react-native';
import { findText } from '@/i18n/findText';
import { useTranslation } from '@/i18n/useTranslation';
import { platform } from '@/platform/device';
import { maxFixedFontScale, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { StatusBar } from '@/theme/StatusBar';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** The `headerTitle` of a pushed screen. `title` is a translation key, or the literal title. */
export function HeaderTitle({ title }: { title: string }) {
  const styles = useThemedStyleSheet(themedStyles);
  // Re-renders the title when the language changes.
  useTranslation();
  return (
    <>
      <StatusBar barStyle="dark-content" />
      <Text role="heading" numberOfLines={2} maxFontSizeMultiplier={maxFixedFontScale} style={styles.title}>
        {findText(title) ?? title}
      </Text>
    </>
  );
}

const themedStyles = ThemedStyleSheet.create({
  // Two lines fit into the header of an iPhone.
  title: {
    ...ThemedFonts.Nav1,
    lineHeight: 18,
    paddingVertical: Spacing.XS,
    textAlign: platform === 'ios' ? 'center' : 'left',
  },
});
