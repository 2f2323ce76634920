/*
 * Shows the state of the creator's wallet within the shop settings and leads on to the payment
 * pages. The wallet's balance request decides everything here: a missing wallet or a failed load
 * replaces the whole content, and otherwise the status comes first, followed by one button. That
 * button opens the dashboard of a connected account or starts the setup of a new one.
 */
import { Text, View } from 'react-native';
import { useUserFlag } from '@/core/flags/useFlag';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, SectionFrame, Toast } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useWalletBalance } from '../shared/useWalletBalance';
import { useOnboardWallet } from '../useOnboardWallet';
import { usePaymentPage } from '../usePaymentPage';
import { SocialCommerceErrorAlert } from './SocialCommerceErrorAlert';
import { SocialCommerceStatus } from './SocialCommerceStatus';

/** Whether the creator may earn, and the account that the earnings are paid to. */
export function ShopPayouts() {
  const { t } = useTranslation();
  const { load, connection, walletNotFound } = useWalletBalance();
  const hasPayoutAccounts = useUserFlag('mobile_shop_payments_onboarding');
  // A pending connection is treated like none, so the setup is offered again. A disabled one
  // counts as connected and keeps its dashboard button.
  const isConnected = connection !== undefined && connection.status !== 'pending';

  // Comes before the check for a failed load, so that a missing wallet leads to the support and
  // not to a retry.
  if (walletNotFound) return <SocialCommerceErrorAlert problem="walletNotFound" />;
  if (load.hasFailed)
    return <SectionFrame isInline hasFailed errorTitle={t('Wallet:error.title')} onRetry={load.onRetry} />;
  // While loading, the status passed on is "approved" for want of a connection. That isn't shown,
  // because `SocialCommerceStatus` draws its skeleton first.
  return (
    <>
      <SocialCommerceStatus
        isLoading={load.isLoading}
        status={connection?.status === 'disabled' ? 'disabled' : 'approved'}
      />
      {hasPayoutAccounts &&
        !load.isLoading &&
        (isConnected ? <DashboardButton url={connection.dashboardUrl} /> : <PayoutAccount />)}
    </>
  );
}

/**
 * A connected account can still lack a dashboard address. The button stays, and pressing it shows
 * an error toast.
 */
function DashboardButton({ url }: { url: string | null }) {
  const { t } = useTranslation();
  const openPage = usePaymentPage();
  return (
    <Button
      type="outline"
      fullWidth
      title={t('Settings:shopScreen.socialCommerce.paymentDashboardButtonTitle')}
      onPress={() =>
        url ? openPage(url) : Toast.show({ type: 'error', message: t('Settings:shopScreen.isNotFoundErrorTitle') })
      }
    />
  );
}

function PayoutAccount() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // `isOnboarding` also disables the button, so a second press can't start another setup
  // meanwhile.
  const { onboard, isOnboarding } = useOnboardWallet();
  return (
    <>
      <View style={styles.texts}>
        <Text role="heading" style={styles.title}>
          {t('Settings:shopScreen.socialCommerce.payoutAccountTitle')}
        </Text>
        <Text style={styles.description}>{t('Settings:shopScreen.socialCommerce.payoutAccountDescription')}</Text>
      </View>
      <Button
        type="outline"
        fullWidth
        title={t('Settings:shopScreen.socialCommerce.payoutButtonTitle')}
        onPress={onboard}
        isLoading={isOnboarding}
        disabled={isOnboarding}
      />
    </>
  );
}

const themedStyles = ThemedStyleSheet.create({
  texts: { gap: Spacing.XS },
  title: ThemedFonts.SubH2,
  description: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
});
