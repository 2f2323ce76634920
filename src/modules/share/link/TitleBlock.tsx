/*
 * Shows a link's title with its short URL below, for both the main share screen and the customize
 * screen. The line below the title has three states: a spinner while loading, the frame's error
 * with a retry, or the URL as selectable text.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ActivityIndicator, SectionFrame } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontFamily, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { cleanUrl } from './shortLinkUrls';

type Props = {
  title: string;
  /**
   * Both screens pass an empty string while there is no short URL.
   */
  shortUrl: string;
  loadingShortUrl: boolean;
  hasFailed: boolean;
  onRetry: () => void;
};

/**
 * Keeps the title and hands the other props on as they are, so a prop added to `Props` reaches
 * `ShortUrl` by itself.
 */
export function TitleBlock({ title, ...shortUrlProps }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.block}>
      <Text role="heading" numberOfLines={3} style={styles.title}>
        {title}
      </Text>
      <View style={styles.line}>
        <ShortUrl {...shortUrlProps} />
      </View>
    </View>
  );
}

function ShortUrl({ shortUrl, loadingShortUrl, hasFailed, onRetry }: Omit<Props, 'title'>) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Loading is tested before failure, so the spinner shows even if `hasFailed` is still set during
  // a retry.
  if (loadingShortUrl) return <ActivityIndicator size="large" aria-label={t('Global:loading')} />;
  return (
    <SectionFrame isInline hasFailed={hasFailed} onRetry={onRetry}>
      <Text testID="short-url" selectable numberOfLines={1} style={styles.url}>
        {cleanUrl(shortUrl)}
      </Text>
    </SectionFrame>
  );
}

const themedStyles = ThemedStyleSheet.create({
  block: { gap: Spacing.SM, paddingTop: Spacing.LG, paddingBottom: Spacing.MD, paddingHorizontal: Spacing.MD },
  title: { ...ThemedFonts.H1, fontFamily: FontFamily.SemiBold, lineHeight: 26, textAlign: 'center' },
  // As high as the spinner and the error, so that nothing below it moves.
  line: { justifyContent: 'center', minHeight: 54 },
  url: { ...ThemedFonts.P1, color: ThemedColors.textSecondary, textAlign: 'center' },
});
