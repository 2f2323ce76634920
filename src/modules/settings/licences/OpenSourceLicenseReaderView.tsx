/*
 * Shows the text of one licence, which arrives complete in the route's parameters.
 * `joinWrappedLines` first removes the fixed line breaks within paragraphs, so that they flow to
 * the width of the screen.
 */
import { ScrollView, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ScreenProps } from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { joinWrappedLines } from './joinWrappedLines';

export default function OpenSourceLicenseReaderView({ route }: ScreenProps<typeof RootRoutes.OpenSourceLicenseReader>) {
  const styles = useThemedStyleSheet(themedStyles);
  const { bottom } = useSafeAreaInsets();
  // The bottom padding adds the safe area to the normal spacing, so the last line can be scrolled
  // clear of the screen's edge. The text is selectable, so that parts of it can be copied.
  return (
    <ScrollView style={styles.screen} contentContainerStyle={[styles.content, { paddingBottom: bottom + Spacing.L }]}>
      <Text selectable style={styles.text}>
        {joinWrappedLines(route.params.licenseText)}
      </Text>
    </ScrollView>
  );
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.container },
  content: { paddingHorizontal: Spacing.MD, paddingTop: Spacing.SM },
  text: ThemedFonts.P2,
});
