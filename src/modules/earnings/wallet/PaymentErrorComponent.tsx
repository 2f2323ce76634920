/*
 * Renders a card with a heading, an explanation and one button that starts the wallet's
 * onboarding. The card keeps no state of its own: useOnboardWallet supplies both the action and
 * its progress, and what follows a press is left to that hook.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useOnboardWallet } from '../useOnboardWallet';

/** Asks the creator to set up the account that receives payouts. */
export function PaymentErrorComponent() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // isOnboarding drives the spinner and the disabled state together, so a second press can't start
  // the onboarding again while one is running.
  const { onboard, isOnboarding } = useOnboardWallet();
  return (
    <View style={styles.card}>
      <Text role="heading" style={styles.title}>
        {t('Settings:walletScreen.noWalletErrorTitle')}
      </Text>
      <Text style={styles.description}>{t('Settings:walletScreen.noWalletErrorDescription')}</Text>
      <Button
        fullWidth
        title={t('Settings:shopScreen.socialCommerce.payoutButtonTitle')}
        isLoading={isOnboarding}
        disabled={isOnboarding}
        onPress={onboard}
      />
    </View>
  );
}

/**
 * The font tokens are spread first, so that a value set after them wins, such as the title's line
 * height of 26.
 */
const themedStyles = ThemedStyleSheet.create({
  card: {
    gap: Spacing.SM,
    marginHorizontal: Spacing.MD,
    marginBottom: Spacing.SM,
    padding: Spacing.L,
    borderWidth: 1,
    borderColor: ThemedColors.sectionDefaultBorder,
    borderRadius: BorderRadiuses.ML,
    backgroundColor: ThemedColors.container,
  },
  title: { ...ThemedFonts.H1, lineHeight: 26, textAlign: 'center' },
  description: { ...ThemedFonts.P2, marginBottom: Spacing.SM, textAlign: 'center', color: ThemedColors.textSecondary },
});
