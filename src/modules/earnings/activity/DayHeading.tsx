import { Text } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

export function DayHeading({ text }: { text: string }) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <Text role="heading" style={styles.heading}>
      {text}
    </Text>
  );
}

const themedStyles = ThemedStyleSheet.create({
  heading: {
    ...ThemedFonts.SubH2,
    paddingTop: Spacing.MD,
    paddingBottom: Spacing.XS,
    paddingHorizontal: Spacing.MD,
    color: ThemedColors.textSecondary,
  },
});
