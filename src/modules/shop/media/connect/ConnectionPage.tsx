import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createState } from '@/core/oauthState';
import { useTranslation } from '@/i18n/useTranslation';
import { LoadingView, ModalHeader, RefreshableWebView, SectionFrame, useIsMounted } from '@/modules/common';
import { SocialAuthDialogStore } from '../../stores/SocialAuthDialogStore';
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
  const isAnswered = useRef(false);
  const close = SocialAuthDialogStore.getState().dismissBottomSheetSocialAuth;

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
        onPress={close}
      />
      {isConnecting ? (
        <LoadingView loaderType="loadingCorva" />
      ) : (
        <SectionFrame hasFailed={hasFailed} onRetry={() => setHasFailed(false)}>
          <RefreshableWebView
            uri={connection?.startUrl}
            stayWithinApp
            // Kept from loading, or the service would use up the code itself.
            interceptPage={takeAnswer}
            // Some redirects are only reported once they load.
            onNavStateChanged={({ url }) => takeAnswer(url)}
            onLoadError={() => setHasFailed(true)}
          />
        </SectionFrame>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
