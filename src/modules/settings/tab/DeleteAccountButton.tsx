/*
 * Shows a small centred button with a bin icon. A press deletes nothing by itself; it only opens
 * the screen for deleting the account.
 */
import { useNavigation } from '@react-navigation/native';
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, PressableHighlight } from '@/modules/common';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

export function DeleteAccountButton() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { navigate } = useNavigation();
  return (
    <View style={styles.frame}>
      <PressableHighlight onPress={() => navigate(RootRoutes.DeleteAccount)} style={styles.button}>
        <Icon name="trash" size={20} color={ThemedColors.iconLinkEditorDefault} />
        <Text style={styles.text}>{t('Settings:deleteAccountScreen.buttonText')}</Text>
      </PressableHighlight>
    </View>
  );
}

/**
 * Centring the frame on its own axis makes it as wide as its content instead of the full row. It
 * also clips the press highlight to its rounded shape. The height is a minimum, so the button can
 * grow with larger system text, and the padding keeps the text off the round ends.
 */
const themedStyles = ThemedStyleSheet.create({
  frame: { alignSelf: 'center', marginTop: Spacing.L, borderRadius: BorderRadiuses.XL, overflow: 'hidden' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.SM,
    minHeight: 44,
    paddingHorizontal: Spacing.L,
  },
  text: { ...ThemedFonts.SubH2, color: ThemedColors.textSecondary },
});
