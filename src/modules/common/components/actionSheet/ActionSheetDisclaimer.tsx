/*
 * Draws a short text beside an info icon in a tinted, rounded box, for use inside an action sheet.
 */
import { Text, View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontSize, ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Icon } from '../../icons/Icon';

/** An info notice at the bottom of an action sheet. */
export function ActionSheetDisclaimer({ text }: { text: string }) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.container}>
      <View style={styles.box}>
        <Icon name="info" size={22} color={ThemedColors.iconOnLightBackground} />
        <Text style={styles.text}>{text}</Text>
      </View>
    </View>
  );
}

/**
 * The outer container has the same background token as the sheet's rows and header, so the box's
 * margin blends in with them. In `text`, the font spread has to stay first, because the size, line
 * height and colour after it override its values.
 */
const themedStyles = ThemedStyleSheet.create({
  container: { backgroundColor: ThemedColors.container },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    margin: Spacing.MD,
    paddingVertical: Spacing.SM,
    paddingHorizontal: Spacing.MD,
    borderRadius: BorderRadiuses.SM,
    backgroundColor: ThemedColors.alertNeutralContainer,
  },
  text: {
    ...ThemedFonts.SubH2,
    fontSize: FontSize.Regular,
    lineHeight: 22,
    color: ThemedColors.textOnContainer,
    margin: Spacing.MD,
    flexShrink: 1,
  },
});
