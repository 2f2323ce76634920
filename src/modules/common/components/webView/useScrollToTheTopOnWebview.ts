import { useScrollToTop } from '@react-navigation/native';
import { useRef, type RefObject } from 'react';
import type { WebViewHandle } from '@/platform/WebView.types';

/** Scrolls the page to the top when the active tab is pressed again. */
export function useScrollToTheTopOnWebview(webView: RefObject<WebViewHandle | null>): void {
  const scroller = useRef({
    scrollToTop: () => webView.current?.injectJavaScript("window.scrollTo({ top: 0, behavior: 'smooth' }); true;"),
  });
  useScrollToTop(scroller);
}
