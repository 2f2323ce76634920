/*
 * Shows the details of one transaction as a modal: a large picture, the title, the date and the
 * card with the amounts. It makes no request of its own but draws what the list row passed as a
 * route parameter. The title comes from the same titleOf as in the row, so both places name a
 * transaction alike.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ModalScreen, ScreenFrame, type ScreenProps } from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { TransactionImage } from './TransactionImage';
import { titleOf } from './transactionKinds';
import { TransactionPayoutCard } from './TransactionPayoutCard';
import { formatWalletDate } from './walletDates';

/** What was sold and what the creator earned with it, or a payout. */
export default function TransactionView({ route }: ScreenProps<typeof RootRoutes.Transaction>) {
  // A copy from the moment of the press: a later refetch of the list doesn't change what is shown
  // here. Whoever navigates here must pass the complete transaction, as the picture, title, date
  // and card each take their part of it.
  const { transaction } = route.params;
  const { type, date, thumbnailUrl, quantity } = transaction;
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <ModalScreen title={t('Settings:transactionScreen.title')} closeButtonType="close" headerStyles={styles.header}>
      <ScreenFrame contentContainerStyle={styles.content}>
        <TransactionImage size="large" {...{ type, thumbnailUrl, quantity }} />
        <View style={styles.texts}>
          <Text role="heading" style={styles.title}>
            {titleOf(transaction)}
          </Text>
          <Text style={styles.date}>{formatWalletDate(date)}</Text>
        </View>
        <TransactionPayoutCard {...transaction} />
      </ScreenFrame>
    </ModalScreen>
  );
}

/**
 * The large picture is as wide as its container, so the maximum width of the content limits it as
 * well.
 */
const themedStyles = ThemedStyleSheet.create({
  header: { borderBottomWidth: 0 },
  // On a tablet, the picture would otherwise fill the screen.
  content: { gap: Spacing.L, width: '100%', maxWidth: 480, alignSelf: 'center', padding: Spacing.MD },
  texts: { gap: Spacing.XS },
  title: { ...ThemedFonts.SubH1, lineHeight: ThemedFonts.P1.lineHeight },
  date: { ...ThemedFonts.Micro, color: ThemedColors.textSecondary },
});
