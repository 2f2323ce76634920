import { Text } from 'react-native';
import { findText } from '@/i18n/findText';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { StatusBar } from '@/theme/StatusBar';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** The title slot of a pushed screen. Takes a text's key, or the title itself. */
export function HeaderTitle({ title }: { title: string }) {
  const styles = useThemedStyleSheet(themedStyles);
  // Draws the title anew when the language changes.
  useTranslation();
  return (
    <>
      <StatusBar barStyle="dark-content" />
      <Text accessibilityRole="header" numberOfLines={1} ellipsizeMode="tail" style={styles.title}>
        {findText(title) ?? title}
      </Text>
    </>
  );
}

const themedStyles = ThemedStyleSheet.create({
  // The letters reach below a line that is as high as they are.
  title: { ...ThemedFonts.Nav1, paddingVertical: Spacing.XS },
});
