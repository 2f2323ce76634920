/*
 * Lists the Facebook and Google integrations, each opening its own modal. Loading goes in two
 * stages: first the settings, which hold the pixel's id, then a check of that pixel, which decides
 * whether the Facebook card is marked as connected. A failed check is shown between the cards with
 * its own retry, so the rest of the screen stays usable.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { BrandIcon, QueryScreen, SectionFrame, type ScreenProps } from '@/modules/common';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useSettings } from '../page/useSettings';
import { IntegrationCard } from './IntegrationCard';
import { usePixelCheck } from './usePixelCheck';

/** The services that measure the page's traffic. */
export default function AnalyticsIntegrationsView({ navigation }: ScreenProps<'Corvessa.AnalyticsSettings'>) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { settings, load } = useSettings();
  // Before the settings are there, the check gets their missing value and not an empty id. That
  // keeps "not loaded yet" apart from "loaded, without a pixel".
  const pixel = usePixelCheck(settings && (settings.facebookPixelId ?? ''));

  // Until there are settings, the screen follows their load. From then on the loading state and
  // the pull to refresh belong to the pixel check, while the other fields of `load` stay as they
  // are. Refreshing therefore checks the pixel again and does not go through the settings' own
  // `refresh`.
  return (
    <QueryScreen load={settings ? { ...load, isLoading: pixel.isLoading, refresh: pixel.check } : load}>
      <Text style={styles.note}>{t('Settings:analyticsIntegrations.subText')}</Text>
      <Text role="heading" style={styles.title}>
        {t('Settings:analyticsIntegrations.myIntegrations')}
      </Text>
      <View style={styles.cards}>
        <IntegrationCard
          text={t('Settings:analyticsIntegrations.facebookIntegrationCard')}
          icon={<BrandIcon brand="facebook" size={28} />}
          isConnected={pixel.isTokenValid}
          onPress={() => navigation.navigate(RootRoutes.FacebookPixelIntegrationModal)}
        />
        <SectionFrame isInline hasFailed={pixel.hasFailed} onRetry={pixel.retry} />
        <IntegrationCard
          text={t('Settings:analyticsIntegrations.googleAnalyticsIntegrationCard')}
          icon={<BrandIcon brand="google" size={28} />}
          onPress={() => navigation.navigate(RootRoutes.GoogleAnalyticsIntegrationModal)}
        />
      </View>
    </QueryScreen>
  );
}

const themedStyles = ThemedStyleSheet.create({
  note: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
  title: { ...ThemedFonts.SubH1, marginTop: Spacing.SM },
  cards: { gap: Spacing.SM },
});
