/*
 * Lays out a sheet's title and its close button in one row above a divider. It keeps no state: the
 * button just calls onClose, so whoever shows the sheet has to close it.
 */
import { Text, View } from 'react-native';
import { CloseButton } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = { title: string; onClose: () => void };

export function SheetHeader({ title, onClose }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.header}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <CloseButton iconSize={16} onPress={onClose} />
    </View>
  );
}

/**
 * The title takes the free width, which keeps the button at the far end of the row.
 */
const themedStyles = ThemedStyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: Spacing.SM,
    paddingLeft: Spacing.MD,
    paddingRight: Spacing.SMD,
    borderBottomWidth: 1,
    borderBottomColor: ThemedColors.divider,
  },
  title: { ...ThemedFonts.H1, flex: 1 },
});
