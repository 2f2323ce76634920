/*
 * Shows a platform's sign-in page in a web view and watches its addresses for the code that ends
 * it. `takeAnswer` picks out the code, creates the integration with it and then closes the sheet.
 * A veil with a loader covers the page while it loads and while the integration is being created.
 * The platform is read from the store once, on mounting, and stays fixed from then on.
 */
import { useCallback, useRef, useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { isWebViewUrl } from '@/core/urls';
import { useTranslation } from '@/i18n/useTranslation';
import { LoadingView, ModalHeader, SectionFrame, useIsMounted } from '@/modules/common';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { WebView } from '@/platform/WebView';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { SocialAuthDialogStore, useSocialAuthDialogStore } from '../../stores/SocialAuthDialogStore';
import { connectionOf, readCode } from './connections';
import { useCreateSocialIntegration } from './useCreateSocialIntegration';

/** The platform's sign-in, until it returns a code. */
export function ConnectionPage() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const createSocialIntegration = useCreateSocialIntegration();
  const isMounted = useIsMounted();
  // The store is already empty while the sheet closes.
  const [type] = useState(() => SocialAuthDialogStore.getState().bottomSheetSocialAuth);
  const [connection] = useState(() => type && connectionOf(type));
  const [hasFailed, setHasFailed] = useState(false);
  const [isConnecting, setIsConnecting] = useState(false);
  const [isLoading, setIsLoading] = useState(true);
  const isBusy = isLoading || isConnecting;
  // A ref, not state: the same address can arrive through both `onRequest` and `onStateChange`
  // before a render, and a code must be used only once.
  const isAnswered = useRef(false);
  const close = useSocialAuthDialogStore(({ dismissBottomSheetSocialAuth }) => dismissBottomSheetSocialAuth);

  // Returns whether the address is the answer, not whether it was handled just now. A repeated
  // answer therefore gives true as well and is kept from loading, while an ordinary page gives
  // false.
  const takeAnswer = useCallback(
    (url: string): boolean => {
      const code = connection && readCode(url, connection);
      if (!code) return false;
      if (isAnswered.current) return true;
      isAnswered.current = true;
      // Removes the web view and brings the veil back until the integration has been created.
      setIsConnecting(true);
      // The creator may have closed the sheet in the meantime. `close` acts on the shared store,
      // so calling it then could dismiss a sheet opened since.
      void createSocialIntegration(code, connection.type).then(() => {
        if (isMounted.current) close();
      });
      return true;
    },
    [connection, createSocialIntegration, isMounted, close],
  );

  return (
    <View style={styles.page}>
      <ModalHeader
        title={type ? t(`SocialIntegration:types.${type}`) : undefined}
        closeButtonType="close"
        isDragHandleVisible={false}
        containerStyles={styles.transparent}
        onPress={close}
      />
      <KeyboardAvoidingView behavior="padding" automaticOffset style={styles.page}>
        <SectionFrame
          hasFailed={hasFailed}
          onRetry={() => {
            // Both are reset together: without `isLoading`, the veil would stay away while the
            // page loads again.
            setHasFailed(false);
            setIsLoading(true);
          }}
        >
          {connection && !isConnecting && (
            <WebView
              uri={connection.startUrl}
              // The answer is kept from loading, or the service's website would use up the code.
              onRequest={({ url }) => !takeAnswer(url) && isWebViewUrl(url)}
              // Some redirects are only reported once they load.
              onStateChange={({ url }) => takeAnswer(url)}
              onLoadEnd={() => setIsLoading(false)}
              onError={() => setHasFailed(true)}
            />
          )}
          {/* An exiting animation would run over the screen below, once the sheet has closed. */}
          <Animated.View style={[styles.veil, isBusy ? styles.shown : styles.hidden]}>
            {isBusy && <LoadingView loaderType="loadingCorva" backgroundStyle={styles.transparent} />}
          </Animated.View>
        </SectionFrame>
      </KeyboardAvoidingView>
    </View>
  );
}

/**
 * The veil lies over the web view and fades by its opacity within 300 ms. It stays mounted when
 * hidden, so `pointerEvents: 'none'` is what lets touches reach the page beneath.
 */
const themedStyles = ThemedStyleSheet.create({
  page: { flex: 1 },
  // The header's own background would cover the sheet's round corners.
  transparent: { backgroundColor: 'transparent' },
  veil: {
    position: 'absolute',
    inset: 0,
    backgroundColor: ThemedColors.container,
    transitionProperty: 'opacity',
    transitionDuration: 300,
  },
  shown: { opacity: 1 },
  hidden: { opacity: 0, pointerEvents: 'none' },
});
