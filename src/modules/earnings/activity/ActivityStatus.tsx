/*
 * Fills the end of the activity list: placeholder rows while loading, otherwise a section frame
 * that gets the failure and its retry, with the notice inside it if the list is empty. The caller
 * supplies both the load state and the emptiness, and TransactionList shows this block when it has
 * no rows or no further page. What is decided here is the height, which is at least that of the
 * window while an account with filters has no rows.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, SectionFrame, SkeletonLoader, type LoadState } from '@/modules/common';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useCanFilter } from './useCanFilter';

type Props = { load: LoadState; isEmpty: boolean };

/** Stands below the rows: placeholders while more are loading, an error, or a notice if there are none. */
export function ActivityStatus({ load, isEmpty }: Props) {
  // Hooks must run in every render, so useCanFilter stands to the left of && below. Behind
  // isEmpty, it would be skipped whenever there are rows, and the order of hooks would change.
  const { t } = useTranslation();
  const { height } = useWindowDimensions();
  // A list that was scrolled to its filters stays there while they have no rows.
  const keepsPlace = useCanFilter() && isEmpty;
  return (
    <View style={[styles.status, keepsPlace && { minHeight: height }]}>
      {load.isLoading ? (
        <View accessible aria-label={t('Global:loading')} style={styles.placeholders}>
          {Array.from({ length: 8 }, (_, index) => (
            <RowPlaceholder key={index} />
          ))}
        </View>
      ) : (
        <SectionFrame isInline hasFailed={load.hasFailed} onRetry={load.onRetry}>
          {isEmpty && <EmptyComponent />}
        </SectionFrame>
      )}
    </View>
  );
}

/**
 * Mirrors a TransactionListItem, so little moves when the rows arrive: a picture of 60, then bars
 * for the kind, the title and the status.
 */
const RowPlaceholder = () => (
  <View style={styles.row}>
    <SkeletonLoader width={60} height={60} containerStyles={styles.picture} />
    <View style={styles.bars}>
      <SkeletonLoader width="30%" height={12} />
      <SkeletonLoader width="80%" height={16} />
      <SkeletonLoader width="20%" height={12} />
    </View>
  </View>
);

const exploreProducts = () => navigateTo(RootRoutes.AddProducts, { addMode: { type: 'myShop' } });

/**
 * Rendered as a child of SectionFrame, which shows the error in its place if a request has failed.
 */
function EmptyComponent() {
  const { t } = useTranslation();
  const themed = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.empty}>
      <Text style={themed.notice}>{t('Settings:walletScreen.noTransactionData')}</Text>
      <Button type="outline" fullWidth title={t('Settings:walletScreen.exploreProducts')} onPress={exploreProducts} />
    </View>
  );
}

const styles = StyleSheet.create({
  status: { paddingHorizontal: Spacing.MD, paddingTop: Spacing.L },
  placeholders: { gap: Spacing.L },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SMD },
  picture: { borderRadius: BorderRadiuses.SM },
  bars: { flex: 1, gap: Spacing.SM },
  empty: { gap: Spacing.L },
});

const themedStyles = ThemedStyleSheet.create({
  notice: { ...ThemedFonts.P2, color: ThemedColors.textSecondary, textAlign: 'center' },
});
