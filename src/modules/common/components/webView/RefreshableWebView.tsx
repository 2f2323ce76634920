/*
 * Wraps a web page in a native scroll view so that pulling down reloads it, and covers it with a
 * loading view until its first load ends. Navigation requests go through `decideLoad`, whose
 * answer lets the page load, sends the web view back, opens the address outside or drops the
 * request. Scroll offsets reported by the page switch the pull gesture on and off. Reloading,
 * going back and scrolling to the top share one ref, which is null while `uri` is empty.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import { platform } from '@/platform/device';
import { WebView } from '@/platform/WebView';
import type { PageRequest, PageState, WebViewHandle } from '@/platform/WebView.types';
import { Linking } from '@/services/Linking';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { RefreshControl } from '../controls/RefreshControl';
import { LoadingView } from '../loaders/LoadingView';
import { serviceHosts } from './allowedHosts';
import { decideLoad } from './navigationPolicy';
import { useScrollToTheTopOnWebview } from './useScrollToTheTopOnWebview';

type Props = {
  /** While it is empty, the loading view shows. */
  uri?: string;
  headers?: Record<string, string>;
  /** Another key loads the page again. The old page stays until the new one arrives. */
  reloadKey?: string | number;
  /** Hosts to allow in addition to `serviceHosts`. */
  originWhitelist?: readonly string[];
  /** Loads pages of any host in the web view instead of opening them externally. */
  stayWithinApp?: boolean;
  /** Stays on `uri`: links to allowed hosts do nothing, and others open externally. */
  disableNavigation?: boolean;
  /**
   * Receives the handle, so that the caller can act on the loaded page. It isn't called if the ref
   * is already null.
   */
  onLoad?: (webView: WebViewHandle) => void;
  onExternalLinkOpened?: () => void;
  onLoadEnd?: () => void;
  onLoadError?: () => void;
  onLoadProgress?: (progress: number) => void;
  onNavStateChanged?: (state: PageState) => void;
  loadingOverlayContainerStyles?: StyleProp<ViewStyle>;
  showsVerticalScrollIndicator?: boolean;
  bounces?: boolean;
  webViewContainerStyles?: StyleProp<ViewStyle>;
  scrollViewStyles?: StyleProp<ViewStyle>;
};

/**
 * One shared array: a `[]` written as the default would be new on every render and recreate
 * `shouldStartLoad` each time.
 */
const noHosts: readonly string[] = [];

/** A web view with pull-to-refresh. */
export function RefreshableWebView({
  uri = '',
  headers,
  reloadKey,
  originWhitelist = noHosts,
  stayWithinApp = false,
  disableNavigation = false,
  onLoad,
  onExternalLinkOpened,
  onLoadEnd,
  onLoadError,
  onLoadProgress,
  onNavStateChanged,
  loadingOverlayContainerStyles,
  showsVerticalScrollIndicator = true,
  bounces = false,
  webViewContainerStyles,
  scrollViewStyles,
}: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const webView = useRef<WebViewHandle>(null);
  // Further down the page, dragging down has to scroll it back up instead of reloading it.
  const [isAtTop, setIsAtTop] = useState(true);
  // Never becomes true again, so a later reload or another `uri` doesn't bring the overlay back
  // over the page.
  const [isFirstLoad, setIsFirstLoad] = useState(true);
  useScrollToTheTopOnWebview(webView);
  // Another page starts at the top but may not report a scroll. The old page's offset would then
  // keep the gesture disabled.
  useEffect(() => setIsAtTop(true), [uri]);

  // The key that the page was last loaded with. On mount both are equal, so the first load isn't
  // repeated; a change from 1 to 2 reloads once.
  const loadedKey = useRef(reloadKey);
  useEffect(() => {
    if (loadedKey.current !== reloadKey) webView.current?.reload();
    loadedKey.current = reloadKey;
  }, [reloadKey]);

  const shouldStartLoad = useCallback(
    (request: PageRequest) => {
      const decision = decideLoad(request, {
        uri,
        allowedHosts: [...serviceHosts, ...originWhitelist],
        stayWithinApp,
        disableNavigation,
        isIos: platform === 'ios',
      });
      // Without history there is nothing to return to, so a link to an allowed host under
      // `disableNavigation` then has no effect.
      if (decision === 'goBack' && request.canGoBack) webView.current?.goBack();
      if (decision === 'openOutside') {
        // Called before the address is handed over, and without waiting for the result, so it
        // doesn't prove that another app opened.
        onExternalLinkOpened?.();
        Linking.openURL(request.url);
      }
      // The request itself goes ahead only for 'load'. After 'goBack' and 'openOutside' the action
      // above replaces it, and after 'refuse' nothing happens.
      return decision === 'load';
    },
    [uri, originWhitelist, stayWithinApp, disableNavigation, onExternalLinkOpened],
  );

  return (
    <ScrollView
      style={styles.scroller}
      contentContainerStyle={[styles.content, scrollViewStyles]}
      // The page does its own scrolling; this ScrollView only provides pull-to-refresh.
      refreshControl={
        <RefreshControl enabled={isAtTop} refreshing={false} onRefresh={() => webView.current?.reload()} />
      }
    >
      {uri !== '' && (
        <WebView
          ref={webView}
          uri={uri}
          headers={headers}
          onRequest={shouldStartLoad}
          onLoad={() => webView.current && onLoad?.(webView.current)}
          onLoadEnd={() => {
            setIsFirstLoad(false);
            onLoadEnd?.();
          }}
          onError={onLoadError}
          onProgress={onLoadProgress}
          onStateChange={onNavStateChanged}
          onScroll={(offset) => setIsAtTop(offset === 0)}
          bounces={bounces}
          showsVerticalScrollIndicator={showsVerticalScrollIndicator}
          style={[styles.page, webViewContainerStyles]}
        />
      )}
      {(uri === '' || isFirstLoad) && (
        <Animated.View exiting={FadeOut} style={[styles.loading, loadingOverlayContainerStyles]}>
          <LoadingView loaderType="loadingCorva" backgroundStyle={styles.loadingView} />
        </Animated.View>
      )}
    </ScrollView>
  );
}

const themedStyles = ThemedStyleSheet.create({
  scroller: { flex: 1, backgroundColor: ThemedColors.background },
  content: { flex: 1, flexDirection: 'column' },
  page: { flex: 1 },
  loading: { position: 'absolute', inset: 0, zIndex: 5, backgroundColor: ThemedColors.skeletonLoader },
  loadingView: { backgroundColor: 'transparent' },
});
