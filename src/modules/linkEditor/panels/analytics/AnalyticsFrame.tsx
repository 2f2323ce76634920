/*
 * Chooses what an analytics panel shows, in a fixed order: loading, then failure, then emptiness,
 * then the table passed as children. The panels spread their query's state into it and add only
 * the type of the empty card and a test id.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { NoDataFound, type NoDataType } from '@/modules/analytics/shared/NoDataFound';
import { ActivityIndicator, SectionFrame, type LoadState } from '@/modules/common';
import { retryRowQueries } from '@/modules/links/shared/analytics/useRowQuery';
import { Spacing } from '@/theme/Sizes';

type Props = PropsWithChildren<LoadState & { isEmpty: boolean; emptyType: NoDataType; loadingTestID: string }>;

/** Renders an analytics panel's spinner, error or empty card, and otherwise its table. */
export function AnalyticsFrame({ isLoading, hasFailed, onRetry, isEmpty, emptyType, loadingTestID, children }: Props) {
  const { t } = useTranslation();

  // Repeats the panel's own query and the row queries together, so that the panel and the badge
  // recover from one press.
  function tryAgain() {
    onRetry();
    // The tab's badge has a request of its own, which has probably failed too.
    retryRowQueries();
  }

  // Checked first, so a retry that reports loading replaces the error with the spinner.
  if (isLoading) {
    return (
      <View testID={loadingTestID} style={styles.loading}>
        <ActivityIndicator aria-label={t('Global:loading')} />
      </View>
    );
  }
  // Failure has to win over `isEmpty`: without data the figures count as zero, and a failed query
  // would otherwise look like a link without clicks.
  return (
    <SectionFrame
      hasFailed={hasFailed}
      errorTitle={t('Analytics:error.title')}
      errorText={t('Global:error.checkConnection')}
      onRetry={tryAgain}
    >
      {isEmpty ? <NoDataFound type={emptyType} /> : <View>{children}</View>}
    </SectionFrame>
  );
}

const styles = StyleSheet.create({
  loading: { paddingVertical: Spacing.XXL },
});
