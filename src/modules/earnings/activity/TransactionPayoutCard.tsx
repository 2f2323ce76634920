import { Text, View } from 'react-native';
import { CommissionRecordStatus } from '@/api/generated/enumerations';
import { constructPercentage } from '@/core/numbers';
import { useTranslation } from '@/i18n/useTranslation';
import type { WalletTransaction } from '@/navigation/routes/RootParameters';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { formatWalletPrice } from '../shared/formatWalletPrice';

type Props = Pick<WalletTransaction, 'listValue' | 'displayRate' | 'earningAmount' | 'currency' | 'status'>;

/** How a sale became earnings. */
export function TransactionPayoutCard({ listValue, displayRate, earningAmount, currency, status }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const isEarned = status !== CommissionRecordStatus.Pending && status !== CommissionRecordStatus.Retracted;
  const values = [
    { label: t('Settings:walletScreen.saleTotal'), text: formatWalletPrice(listValue, currency) },
    { label: t('Settings:walletScreen.commission'), text: constructPercentage(displayRate) },
    {
      label: t('Settings:walletScreen.earnings'),
      text: formatWalletPrice(earningAmount, currency),
      style: isEarned ? styles.earned : styles.notEarned,
      note: !isEarned && t(`Settings:walletScreen.statusFields.${status}`),
    },
  ];
  return (
    <View style={styles.card}>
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

const themedStyles = ThemedStyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: Spacing.MD,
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
