import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type PageRequest = { url: string; isTopFrame: boolean; canGoBack: boolean };

export type PageState = { url: string; title: string; loading: boolean; canGoBack: boolean; canGoForward: boolean };

export type WebViewHandle = {
  reload: () => void;
  goBack: () => void;
  /** Runs a script in the page. */
  injectJavaScript: (script: string) => void;
};

export type WebViewProps = {
  ref?: Ref<WebViewHandle>;
  uri: string;
  /** Sent only with the request for `uri`, not with later navigations. */
  headers?: Record<string, string>;
  /** Return true to allow the navigation. A blocked URL is dropped, never passed on to the system. */
  onRequest: (request: PageRequest) => boolean;
  onLoad?: () => void;
  /** Called after success and failure alike. */
  onLoadEnd?: () => void;
  onError?: () => void;
  onProgress?: (progress: number) => void;
  onStateChange?: (state: PageState) => void;
  onScroll?: (offset: number) => void;
  bounces?: boolean;
  showsVerticalScrollIndicator?: boolean;
  style?: StyleProp<ViewStyle>;
};
