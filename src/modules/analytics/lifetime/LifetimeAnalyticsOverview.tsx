/*
 * Loads an account's lifetime totals and shows them as tiles in a card. The response passes
 * through `lifetimeValues`, which makes a text of each total, and the tiles pick their text by
 * metric name. Two tiles depend on feature flags. After a failed load, the error with its retry
 * lies over the tiles, which stay mounted.
 */
import { Text, View } from 'react-native';
import { useGetAccountLifetimeQuery } from '@/api/generated/operations';
import { useFlag } from '@/core/flags/useFlag';
import { useTranslation } from '@/i18n/useTranslation';
import { SectionFrame } from '@/modules/common';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { AnalyticsOverview } from '../chartKit/AnalyticsOverview';
import { Card } from '../panels/Card';
import { lifetimeValues } from './lifetimeValues';

/**
 * Listed in the order in which they are handed to the overview. `as const` keeps each metric a
 * literal type, so it can index the values and form a checked translation key.
 */
const tiles = [
  { metric: 'views', color: ThemedColors.success },
  { metric: 'clicks', color: Colors.LightPrimary },
  { metric: 'ctr', color: Colors.LightBlue },
  { metric: 'avgTimeToClick', color: Colors.Orange },
  { metric: 'revenue', color: Colors.Pink },
  { metric: 'subscribers', color: Colors.Yellow },
] as const;

/** The account's totals since its creation. */
export function LifetimeAnalyticsOverview({ id }: { id: number }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { data, loading, error, refetch } = useGetAccountLifetimeQuery({
    variables: { accountId: id },
    // Shows the spinners while the user tries again.
    notifyOnNetworkStatusChange: true,
  });
  // Also runs before there is data: the revenue is then "-" and the other texts are undefined.
  const values = lifetimeValues(data?.getAccountAnalytics?.lifetime);
  // The flags are read on every render, whatever the data, because hooks may not be called
  // conditionally. Only metrics that depend on a flag have an entry.
  const isShown: Partial<Record<keyof typeof values, boolean>> = {
    ctr: useFlag('analytics_click_through_rate'),
    avgTimeToClick: useFlag('analytics_time_to_click'),
  };
  // A metric without an entry is shown, and a flag that is off removes its tile. With both flags
  // off, views, clicks, revenue and subscribers remain.
  const shownTiles = tiles
    .filter(({ metric }) => isShown[metric] ?? true)
    .map(({ metric, color }) => ({ label: t(`Analytics:lifetime.label.${metric}`), color, value: values[metric] }));
  const hasFailed = error !== undefined;
  // Opacity alone would leave the invisible tiles readable to a screen reader, hence `aria-hidden`
  // along with it.
  return (
    <View style={styles.margins}>
      <Card>
        <Text role="heading" style={styles.title}>
          {t('Analytics:lifetime.title')}
        </Text>
        <View aria-hidden={hasFailed} style={hasFailed && styles.hidden}>
          <AnalyticsOverview isLoading={loading} data={shownTiles} />
        </View>
        {hasFailed && (
          <View style={styles.error}>
            <SectionFrame isInline hasFailed errorTitle={t('Analytics:error.title')} onRetry={() => void refetch()} />
          </View>
        )}
      </Card>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  margins: { marginTop: Spacing.SM, marginBottom: Spacing.XL },
  // Keeps the card's height, so that nothing below it moves after a retry.
  hidden: { opacity: 0 },
  error: { position: 'absolute', inset: Spacing.MD, justifyContent: 'center' },
  title: { ...ThemedFonts.H1, marginTop: Spacing.SM, marginBottom: Spacing.MD, textAlign: 'center' },
});
