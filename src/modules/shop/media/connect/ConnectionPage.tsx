import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import { createState } from '@/core/oauthState';
import { isWebViewUrl } from '@/core/urls';
import { useTranslation } from '@/i18n/useTranslation';
import { LoadingView, ModalHeader, SectionFrame, useIsMounted } from '@/modules/common';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { WebView } from '@/platform/WebView';
import { SocialAuthDialogStore, useSocialAuthDialogStore } from '../../stores/SocialAuthDialogStore';
import { connectionOf, readCode } from './connections';
import { useCreateSocialIntegration } from './useCreateSocialIntegration';

/** The platform's sign-in, until it returns a code. */
export function ConnectionPage() {
  const { t } = useTranslation();
  const createSocialIntegration = useCreateSocialIntegration();
  const isMounted = useIsMounted();
  // The store is already empty while the sheet closes.
  const [type] = useState(() => SocialAuthDialogStore.getState().bottomSheetSocialAuth);
  const [connection] = useState(() => type && connectionOf(type, createState()));
  const [hasFailed, setHasFailed] = useState(false);
  const [isConnecting, setIsConnecting] = useState(false);
  const [isLoading, setIsLoading] = useState(true);
  const isAnswered = useRef(false);
  const close = useSocialAuthDialogStore(({ dismissBottomSheetSocialAuth }) => dismissBottomSheetSocialAuth);

  const takeAnswer = useCallback(
    (url: string): boolean => {
      const code = connection && readCode(url, connection);
      if (!code) return false;
      if (isAnswered.current) return true;
      isAnswered.current = true;
      setIsConnecting(true);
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
        containerStyles={styles.header}
        onPress={close}
      />
      <KeyboardAvoidingView behavior="padding" automaticOffset style={styles.page}>
        <SectionFrame
          hasFailed={hasFailed}
          onRetry={() => {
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
          {(isLoading || isConnecting) && (
            <Animated.View exiting={FadeOut} style={StyleSheet.absoluteFill}>
              <LoadingView loaderType="loadingCorva" />
            </Animated.View>
          )}
        </SectionFrame>
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // Its own background would cover the sheet's round corners.
  header: { backgroundColor: 'transparent' },
});
