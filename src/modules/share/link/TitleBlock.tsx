import { Pressable, Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ActivityIndicator } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontFamily, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { cleanUrl } from './shortLinkUrls';

type Props = {
  title: string;
  shortUrl: string;
  loadingShortUrl: boolean;
  /** Set when the short link failed to load. */
  onRetry?: () => void;
};

export function TitleBlock({ title, ...shortUrlProps }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.block}>
      <Text accessibilityRole="header" numberOfLines={3} style={styles.title}>
        {title}
      </Text>
      <View style={styles.line}>
        <ShortUrl {...shortUrlProps} />
      </View>
    </View>
  );
}

function ShortUrl({ shortUrl, loadingShortUrl, onRetry }: Omit<Props, 'title'>) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  if (loadingShortUrl) return <ActivityIndicator size="large" aria-label={t('Global:loading')} />;
  if (onRetry) {
    return (
      <Pressable accessibilityRole="button" onPress={onRetry} style={styles.line}>
        <Text style={styles.error}>{t('LinksList:error.title')}</Text>
        <Text style={styles.retry}>{t('LinksList:error.buttonText')}</Text>
      </Pressable>
    );
  }
  return (
    <Text testID="short-url" selectable numberOfLines={1} style={styles.url}>
      {cleanUrl(shortUrl)}
    </Text>
  );
}

const themedStyles = ThemedStyleSheet.create({
  block: { gap: Spacing.XS, paddingTop: Spacing.LG, paddingBottom: Spacing.L, paddingHorizontal: Spacing.L },
  title: { ...ThemedFonts.H1, fontFamily: FontFamily.SemiBold, lineHeight: 26, textAlign: 'center' },
  // As high as the spinner and the error, so that nothing below it moves.
  line: { justifyContent: 'center', minHeight: 44 },
  url: { ...ThemedFonts.P1, color: ThemedColors.textSecondary, textAlign: 'center' },
  error: { ...ThemedFonts.P2, color: ThemedColors.textError, textAlign: 'center' },
  retry: { ...ThemedFonts.P2, textAlign: 'center', textDecorationLine: 'underline' },
});
