/*
 * Renders one transaction of the activity list: picture, kind, title, amount and status. The same
 * row content is built once and then wrapped by type, so a payout is plain text while anything
 * else can be pressed. A press hands the whole transaction to the details screen as a route
 * parameter, so that screen has its data at once.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { CommissionRecordStatus } from '@/api/generated/enumerations';
import { useTranslation } from '@/i18n/useTranslation';
import { PressableHighlight } from '@/modules/common';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { formatWalletPrice } from '../shared/formatWalletPrice';
import type { WalletTransaction } from '../shared/WalletTransaction';
import { TransactionImage } from './TransactionImage';
import { titleOf, transactionKinds } from './transactionKinds';

/**
 * The fields are separate props instead of one object, so memo compares them one by one. After a
 * refetch, a new object with equal plain values doesn't render the row again.
 */
type Props = WalletTransaction & { hasDivider: boolean };

/** A commission, which opens its details, or a payout. */
export const TransactionListItem = memo(function TransactionListItem({ hasDivider, ...transaction }: Props) {
  // The rest object holds the transaction without hasDivider, which therefore doesn't end up in
  // the route's parameters.
  const { type, thumbnailUrl, quantity, status, earningAmount, currency } = transaction;
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const isPayout = type === 'payout';
  // May be undefined for a missing or unlisted type; the row then has no kind above its title.
  const kind = transactionKinds[type ?? ''];

  // The title is cut to one line and takes the free width, so a long one can't push the amount out
  // of the row. A retracted amount is greyed, and a missing status leaves out the last line.
  const row = (
    <View style={styles.row}>
      <TransactionImage size="small" {...{ type, thumbnailUrl, quantity }} />
      <View style={styles.texts}>
        {kind && <Text style={styles.kind}>{t(kind.label)}</Text>}
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.title}>
            {titleOf(transaction)}
          </Text>
          <Text style={[styles.earning, status === CommissionRecordStatus.Retracted && styles.retracted]}>
            {formatWalletPrice(earningAmount, currency)}
          </Text>
        </View>
        {status && (
          <Text style={[styles.kind, styles[status]]}>{t(`Settings:walletScreen.statusFields.${status}`)}</Text>
        )}
      </View>
    </View>
  );
  // A payout has no details to open. Its accessible wrapper still makes a screen reader read the
  // row as one element, not text by text.
  return (
    <View>
      {hasDivider && <View style={styles.divider} />}
      {isPayout ? (
        <View accessible>{row}</View>
      ) : (
        <PressableHighlight onPress={() => navigateTo(RootRoutes.Transaction, { transaction })}>
          {row}
        </PressableHighlight>
      )}
    </View>
  );
});

/**
 * The names in capitals are status values, since the row looks its colour up with styles[status].
 * Renaming one breaks that lookup, and a new status needs an entry here.
 */
const themedStyles = ThemedStyleSheet.create({
  divider: { height: 1, marginHorizontal: Spacing.MD, backgroundColor: ThemedColors.divider },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.SMD,
    paddingVertical: Spacing.SMD,
    paddingHorizontal: Spacing.MD,
  },
  texts: { flex: 1 },
  kind: { ...ThemedFonts.Micro, color: ThemedColors.textSecondary },
  line: { flexDirection: 'row', gap: Spacing.SMD },
  title: { ...ThemedFonts.P2, flex: 1 },
  earning: { ...ThemedFonts.SubH2, lineHeight: ThemedFonts.P2.lineHeight },
  retracted: { color: ThemedColors.textSecondary },
  PENDING: { color: ThemedColors.textSecondary },
  LOCKED: { color: ThemedColors.textError },
  RETRACTED: { color: ThemedColors.textError },
  APPROVED: { color: ThemedColors.textSuccess },
  PAID: { color: ThemedColors.textSuccess },
});
