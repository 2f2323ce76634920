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
  /** Sent with the request for `uri` alone. */
  headers?: Record<string, string>;
  /** Whether the page may go there. Without a yes nothing happens: no address leaves for the system by itself. */
  onRequest: (request: PageRequest) => boolean;
  onLoad?: () => void;
  /** After a failure too. */
  onLoadEnd?: () => void;
  onError?: () => void;
  onProgress?: (progress: number) => void;
  onStateChange?: (state: PageState) => void;
  onScroll?: (offset: number) => void;
  bounces?: boolean;
  showsVerticalScrollIndicator?: boolean;
  style?: StyleProp<ViewStyle>;
};
