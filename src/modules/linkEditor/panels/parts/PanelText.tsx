import type { PropsWithChildren } from 'react';
import { Text, View } from 'react-native';
import { HelpLink } from '@/modules/common';
import { FontFamily, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ConfigPanelColors } from '../../editorStyles';

/** A panel's explanatory paragraph, optionally with a link to the help centre. */
export function PanelText({ helpUrl, children }: PropsWithChildren<{ helpUrl?: string }>) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.row}>
      <Text style={styles.text}>{children}</Text>
      {helpUrl ? <HelpLink href={helpUrl} size={20} containerStyles={styles.help} /> : null}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacing.SM },
  text: { ...ThemedFonts.P2, flex: 1, fontFamily: FontFamily.Regular, color: ConfigPanelColors.Message },
  // Keeps the padding as touch target without pushing the icon off the first line.
  help: { margin: -Spacing.SM, marginLeft: 0 },
});
