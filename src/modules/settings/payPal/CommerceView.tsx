/*
 * Shows a screen with a single button that opens the payment service at the endpoint from
 * Environment.
 */
import { View } from 'react-native';
import { Environment } from '@/core/settings/Environment';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { AuthorizationButton } from './AuthorizationButton';

/** Connects the creator's PayPal account. Nothing here follows the outcome: the link editor lists what is connected. */
export default function CommerceView() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // The button gets neither authorizeSuccess nor authorizeFail, so an answer that returns in the
  // route params triggers nothing on this screen.
  return (
    <View style={styles.screen}>
      <AuthorizationButton
        title={t('Settings:commerceGroup.connectPayPal')}
        baseOauthUrl={Environment.PAYPAL_PAYMENTS_ENDPOINT ?? ''}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, padding: Spacing.MD, backgroundColor: ThemedColors.container },
});
