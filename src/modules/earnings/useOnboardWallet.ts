/*
 * Starts the wallet's onboarding and sends the creator to the page where it continues. The
 * mutation runs in the earnings queue, its wallet is written to the cache, and the link in the
 * pending connection is then opened. A failed save and a response without a link end in the same
 * toast.
 */
import { useNavigation } from '@react-navigation/native';
import { GetCommerceWalletDocument, OnboardCommerceWalletDocument } from '@/api/generated/operations';
import { Environment } from '@/core/settings/Environment';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { i18nInstance } from '@/i18n/language';
import { Toast, useWaiting } from '@/modules/common';
import { deviceCountry } from '@/platform/locale';
import { refetchQuery } from '@/services/graphql/refetch';
import { useSaveChange } from '@/services/graphql/useSaveChange';
import { earningsQueue } from './shared/earningsQueue';
import { usePaymentPage } from './usePaymentPage';

const reportFailure = () =>
  Toast.show({ type: 'error', message: i18nInstance.t('Settings:shopScreen.socialCommerce.errorOpeningDashboard') });

/** Sets up the account at the payment company, on that company's page. */
export function useOnboardWallet() {
  const saveChange = useSaveChange();
  const navigation = useNavigation();
  const openPage = usePaymentPage();

  const { run: onboard, isWaiting: isOnboarding } = useWaiting(async () => {
    const accountUuid = selectedAccountUuid();
    // The same query and variables as in `useWalletBalance`. The cache write, the refetch and the
    // recovery share them, and with other variables the balance on screen would not see the new
    // wallet.
    const request = { query: GetCommerceWalletDocument, variables: { accountUuid, country: deviceCountry } };
    const { data } = await saveChange({
      mutation: OnboardCommerceWalletDocument,
      variables: { accountUuid },
      queue: earningsQueue,
      // Without a wallet until now, no query holds the record that the response carries.
      update: (cache, { onboardCommerceWallet }) =>
        void cache.writeQuery({ ...request, data: { getCommerceWallet: onboardCommerceWallet } }),
      refetch: refetchQuery(request),
      // A wallet in the cache shows that the onboarding went through, so it can serve as the
      // mutation's response.
      recoverResponse(cache) {
        const wallet = cache.readQuery(request)?.getCommerceWallet;
        return wallet ? { onboardCommerceWallet: wallet } : undefined;
      },
      onFailed: reportFailure,
    });
    if (!data) return;
    const connection = data.onboardCommerceWallet?.connection;
    // Just a pending connection is asked for its link. For another kind, or without a wallet,
    // `url` is falsy and the toast appears.
    const url = connection?.__typename === 'PendingWalletConnection' && connection.onboardingUrl;
    if (!url) return reportFailure();
    // The creator may have gone elsewhere in the meantime.
    if (navigation.isFocused()) openPage(url, Environment.PROFILE_ENDPOINT);
  });

  return { onboard, isOnboarding };
}
