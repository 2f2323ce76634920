/*
 * Shows a centred link that leads out of the app. Its address is a translation just like its text,
 * so a language can have a page of its own, and a new language needs both entries.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { Anchor } from '@/modules/common';
import { Linking } from '@/services/Linking';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** Accounts can't be added in the app. */
export function HowToAddAccount() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <Anchor
      standalone
      style={styles.link}
      onPress={() => Linking.openURL(t('Settings:AccountSwitcher.howToAddAccountUrl'))}
    >
      {t('Settings:AccountSwitcher.howToAddAccount')}
    </Anchor>
  );
}

const themedStyles = ThemedStyleSheet.create({
  link: { alignSelf: 'center', color: ThemedColors.textSecondary, textAlign: 'center' },
});
