/*
 * Shows the amounts of a transaction side by side. A sale gets a bordered card with its total, the
 * commission rate and the earnings; a payout gets the earnings alone, without a border. Both go
 * through one list of values, so the markup doesn't need to know which it draws, and the status
 * affects nothing but the colour and note of the earnings.
 */
import { Text, View, type TextStyle } from 'react-native';
import { CommissionRecordStatus } from '@/api/generated/enumerations';
import { constructPercentage } from '@/core/numbers';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { formatWalletPrice } from '../shared/formatWalletPrice';
import type { WalletTransaction } from '../shared/WalletTransaction';

type Props = Pick<WalletTransaction, 'type' | 'listValue' | 'displayRate' | 'earningAmount' | 'currency' | 'status'>;

/**
 * The label also serves as the React key, so two values of a card must not share one. A note of
 * false is left out.
 */
type Value = { label: string; text?: string; style?: TextStyle; note?: string | false };

/** How a sale became earnings. A payout has only an amount. */
export function TransactionPayoutCard({ type, listValue, displayRate, earningAmount, currency, status }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // A missing status counts as earned, so a payout with a null status gets the success colour and
  // no note.
  const isEarned = status !== CommissionRecordStatus.Pending && status !== CommissionRecordStatus.Retracted;
  const sale = [
    { label: t('Settings:walletScreen.saleTotal'), text: formatWalletPrice(listValue, currency) },
    { label: t('Settings:walletScreen.commission'), text: constructPercentage(displayRate) },
  ];
  // The note explains why the amount is grey. It is built only when the status is Pending or
  // Retracted, so the translation key never ends in null.
  const earnings = {
    label: t('Settings:walletScreen.earnings'),
    text: formatWalletPrice(earningAmount, currency),
    style: isEarned ? styles.earned : styles.notEarned,
    note: !isEarned && t(`Settings:walletScreen.statusFields.${status}`),
  };
  const isPayout = type === 'payout';
  // The order is that of the calculation: a total of 4400 at 7% gives earnings of 308.
  const values: Value[] = isPayout ? [earnings] : [...sale, earnings];
  return (
    <View style={[styles.values, !isPayout && styles.card]}>
      {values.map(({ label, text, style, note }) => (
        <View key={label} accessible style={styles.column}>
          <Text style={styles.label}>{label}</Text>
          <Text style={[styles.value, style]}>{text}</Text>
          {note && <Text style={styles.label}>{note}</Text>}
        </View>
      ))}
    </View>
  );
}

/**
 * The columns share the free width and wrap onto another line where they don't fit, as with long
 * amounts or a large font.
 */
const themedStyles = ThemedStyleSheet.create({
  values: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.MD },
  card: {
    padding: Spacing.MD,
    borderWidth: 1,
    borderColor: ThemedColors.border,
    borderRadius: BorderRadiuses.MD,
  },
  column: { flexGrow: 1, gap: Spacing.XS },
  label: { ...ThemedFonts.Micro, color: ThemedColors.textSecondary },
  value: { ...ThemedFonts.SubH1, lineHeight: ThemedFonts.P1.lineHeight },
  earned: { color: ThemedColors.textSuccess },
  notEarned: { color: ThemedColors.textSecondary },
});
