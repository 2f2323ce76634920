/*
 * Shows an introduction with a help link, and one text field in which the user sets, changes or
 * clears the affiliate token. The screen component calls `useAffiliateToken` once and passes the
 * token and its save function to the field, so reading and writing go through the same hook
 * instance. `QueryScreen` gets the load state and stands between the query and the field. Saving
 * starts in `useTextField`, which hands the entered text to `saveToken`.
 */
import { Text } from 'react-native';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { Anchor, FloatingInput, QueryScreen, useTextField } from '@/modules/common';
import { Linking } from '@/services/Linking';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useAffiliateToken } from './useAffiliateToken';

/** The creator's own affiliate token, which the service adds to links to Apple's services. */
export default function AffiliateProgramSettingsView() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { token, load, saveToken } = useAffiliateToken();
  // The address is itself a translation, so a language can point to a help page of its own.
  const openHelp = () => Linking.openURL(t('Settings:affiliateProgramSettings.helpUrl'));

  return (
    <QueryScreen
      load={load}
      footer={<Text style={styles.footnote}>{t('Settings:affiliateProgramSettings.bottomText')}</Text>}
    >
      <Text style={styles.introduction}>
        <RichText
          text="Settings:affiliateProgramSettings.earnCommission"
          components={{ 0: <Text />, 1: <Anchor onPress={openHelp} style={styles.link} /> }}
        />
      </Text>
      <Text role="heading" style={styles.title}>
        {t('Settings:affiliateProgramSettings.applePerformancePartners')}
      </Text>
      <Text style={styles.note}>{t('Settings:affiliateProgramSettings.affiliateToken')}</Text>
      <TokenField token={token} saveToken={saveToken} />
    </QueryScreen>
  );
}

/**
 * Taken from the hook's return type, so that a change to `saveToken` shows up here as a type error
 * instead of drifting apart.
 */
type Props = Pick<ReturnType<typeof useAffiliateToken>, 'token' | 'saveToken'>;

/**
 * Empty text is a real value here: it means that no token is stored, and saving it deletes one.
 * That is why the field must not appear after a failed load, when an empty token would merely mean
 * that nothing was read.
 */
function TokenField({ token, saveToken }: Props) {
  const { t } = useTranslation();
  // In turn: whether a token is created or updated depends on the change before.
  const { field } = useTextField({ saved: token, save: saveToken });
  return (
    <FloatingInput
      {...field}
      label={t('Settings:affiliateProgramSettings.affiliateTokenLabel')}
      autoCapitalize="none"
    />
  );
}

/**
 * `link` sets just the font size of the paragraph around it and leaves the rest of its look to
 * `Anchor`.
 */
const themedStyles = ThemedStyleSheet.create({
  introduction: { ...ThemedFonts.P1, color: ThemedColors.textSecondary },
  link: { fontSize: ThemedFonts.P1.fontSize },
  title: { ...ThemedFonts.SubH1, marginTop: Spacing.SM },
  note: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
  footnote: { ...ThemedFonts.Micro, color: ThemedColors.textSecondary },
});
