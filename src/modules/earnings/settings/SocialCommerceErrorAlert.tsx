/*
 * Shows an error alert for a wallet that is missing or whose access was revoked, with a link in
 * its message that writes to the support. It offers no retry, since loading again wouldn't help.
 */
import { Text } from 'react-native';
import { MAIL_TO_CORVESSA_SUPPORT } from '@/core/settings/supportLinks';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert, Anchor } from '@/modules/common';
import { Linking } from '@/services/Linking';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/**
 * The keys are also the values that the `problem` prop accepts, so a new entry can be used at
 * once. `as const` keeps the text keys as literal types.
 */
const problems = {
  walletNotFound: {
    title: 'Settings:shopScreen.isNotFoundErrorTitle',
    message: 'Settings:shopScreen.isNotFoundErrorMessage',
  },
  accessRevoked: {
    title: 'Settings:shopScreen.socialCommerce.statusDisabledTitle',
    message: 'Settings:shopScreen.socialCommerce.statusDisabledMessage',
  },
} as const;

/** What only the support can solve. */
export function SocialCommerceErrorAlert({ problem }: { problem: keyof typeof problems }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { title, message } = problems[problem];
  return (
    <Alert
      type="error"
      title={t(title)}
      messageComponent={
        <Text style={styles.message}>
          <RichText text={message} components={{ 0: <Text />, 1: <Anchor onPress={writeToSupport} /> }} />
        </Text>
      }
    />
  );
}

/**
 * Defined below the component that uses it, which works because it is read only on rendering,
 * after the module has run.
 */
const writeToSupport = () => Linking.openURL(MAIL_TO_CORVESSA_SUPPORT);

const themedStyles = ThemedStyleSheet.create({
  message: { ...ThemedFonts.P2, color: ThemedColors.textOnContainer },
});
