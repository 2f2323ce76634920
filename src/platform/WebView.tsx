import { requireOptionalNativeModule } from 'expo';
import { useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import type { ScrollEvent } from 'react-native';
import { WebView as PlatformWebView } from 'react-native-webview';
import type { WebViewProps } from './WebView.types';

// The library opens any URL outside its whitelist in the system. Allowing every origin sends all URLs to `onRequest`.
const everyOrigin = ['*'];

/** Implemented in `modules/web-view-data`, for Android only. */
type NativeModule = { clear: () => Promise<void> };

/**
 * Android keeps the data of websites on the device, where `incognito` only deletes the cookies, and only before the next
 * page. On iOS each web view has a store of its own in memory.
 */
const websiteData = () => requireOptionalNativeModule<NativeModule>('WebViewData');

/** A page is signed in nowhere when it opens, and everything that it stores is gone once it closes. */
export function WebView({
  ref,
  uri,
  headers,
  onRequest,
  onLoad,
  onLoadEnd,
  onError,
  onProgress,
  onStateChange,
  onScroll,
  ...props
}: WebViewProps) {
  const view = useRef<PlatformWebView<object>>(null);
  const canGoBack = useRef(false);
  const [isDataCleared, setIsDataCleared] = useState(() => !websiteData());
  // A new object would load the page again.
  const source = useMemo(() => ({ uri, headers }), [uri, headers]);

  useImperativeHandle(ref, () => ({
    reload: () => view.current?.reload(),
    goBack: () => view.current?.goBack(),
    injectJavaScript: (script) => view.current?.injectJavaScript(script),
  }));

  useEffect(() => {
    // The app may have been ended with a page open.
    void websiteData()
      ?.clear()
      .finally(() => setIsDataCleared(true));
    return () => void websiteData()?.clear();
  }, []);

  // Without this, Android opens links for a new window in the system browser, bypassing `onRequest`.
  function openHere(url: string) {
    if (!onRequest({ url, isTopFrame: true, canGoBack: canGoBack.current })) return;
    view.current?.injectJavaScript(`location.assign(${JSON.stringify(url)}); true;`);
  }

  // The first request would still carry the old cookies.
  if (!isDataCleared) return null;
  return (
    <PlatformWebView<object>
      {...props}
      ref={view}
      source={source}
      originWhitelist={everyOrigin}
      onShouldStartLoadWithRequest={onRequest}
      onOpenWindow={({ nativeEvent }) => openHere(nativeEvent.targetUrl)}
      onLoad={onLoad}
      onLoadEnd={onLoadEnd}
      onError={onError}
      onLoadProgress={({ nativeEvent }) => onProgress?.(nativeEvent.progress)}
      onNavigationStateChange={(state) => {
        canGoBack.current = state.canGoBack;
        onStateChange?.(state);
      }}
      onScroll={({ nativeEvent }: ScrollEvent) => onScroll?.(nativeEvent.contentOffset.y)}
      onMessage={ignoreMessage}
      incognito
      cacheEnabled={false}
      cacheMode="LOAD_NO_CACHE"
      javaScriptEnabled
      setBuiltInZoomControls={false}
      allowsFullscreenVideo={false}
      allowsInlineMediaPlayback
      androidLayerType="hardware"
    />
  );
}

const ignoreMessage = () => {};
