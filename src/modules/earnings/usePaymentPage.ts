import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { defaultErrorHandler } from '@/services/http/errorToasts';
import { useRefetchEarnings } from './shared/useRefetchEarnings';

/** Opens a page of the payment company in the in-app browser, and reads the earnings again when that closes. */
export function usePaymentPage() {
  const refetchEarnings = useRefetchEarnings();
  const isOpen = useRef(false);

  useFocusEffect(
    useCallback(() => {
      if (!isOpen.current) return;
      isOpen.current = false;
      refetchEarnings().catch(defaultErrorHandler);
    }, [refetchEarnings]),
  );

  return (url: string, autoCloseUrl?: string) => {
    isOpen.current = true;
    navigateTo(RootRoutes.Webview, {
      url,
      autoCloseUrl,
      title: 'Settings:shopScreen.socialCommerce.paymentSetupTitle',
      presentation: 'fullScreenModal',
    });
  };
}
