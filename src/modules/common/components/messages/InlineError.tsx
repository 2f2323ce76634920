/*
 * Puts an icon, a message and a text-style button in one bordered row. It keeps no state, and a
 * press goes straight to the caller.
 */
import { Text, View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Icon } from '../../icons/Icon';
import { Button } from '../Button';

/**
 * Unlike in FullScreenError, both texts are required.
 */
type Props = { title: string; buttonText: string; onButtonPress?: () => void };

/** An error with a retry button in one row, for a failed load in a screen that is usable without it. */
export function InlineError({ title, buttonText, onButtonPress }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.row}>
      <Icon name="alert" size={20} color={ThemedColors.iconError} />
      <Text role="alert" style={styles.title}>
        {title}
      </Text>
      <Button type="transparent" title={buttonText} onPress={onButtonPress} titleStyles={styles.buttonText} />
    </View>
  );
}

/**
 * The title takes the width that the icon and button leave, so a long message wraps instead of
 * pushing the button out of the row. The button's text takes only its size from Button2, which
 * leaves its other font settings to the Button component.
 */
const themedStyles = ThemedStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.SM,
    paddingLeft: Spacing.SMD,
    paddingVertical: Spacing.XXS,
    borderWidth: 1,
    borderColor: ThemedColors.border,
    borderRadius: BorderRadiuses.SM,
  },
  title: { ...ThemedFonts.P2, flex: 1 },
  buttonText: { fontSize: ThemedFonts.Button2.fontSize },
});
