import { Text } from 'react-native';
import { ThemedFonts } from '@/theme/Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

export function HeaderButtonText({ text }: { text: string }) {
  const styles = useThemedStyleSheet(themedStyles);
  return <Text style={styles.text}>{text}</Text>;
}

const themedStyles = ThemedStyleSheet.create({ text: ThemedFonts.Button2 });
