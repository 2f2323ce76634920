/*
 * Shows a page in an iframe and keeps the history that the iframe can't provide. `load` fetches
 * the current entry of `visited` and puts the result into `page`. Messages from the framed page
 * come back through `receive`: a requested URL is put to `onRequest` and, if allowed, becomes a
 * new entry and another `load`, while titles and scroll offsets go to the callbacks. Position,
 * address and offset live in refs, so that changing them doesn't render anything.
 */
import { useCallback, useEffect, useImperativeHandle, useRef, useState, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { documentForFrame, type PageMessage } from './pageInFrame.web';
import type { WebViewProps } from './WebView.types';

/** The iframe's source: HTML that we fetched, or the URL of a page that CORS keeps us from reading. */
type Page = { srcDoc: string } | { src: string };
/**
 * `url` is where the redirects ended, which may differ from the URL asked for.
 */
type Visit = { page: Page; url: string };

/** An iframe can't send headers or intercept links, so pages are fetched here and rendered in a sandboxed iframe. */
export function WebView({ ref, uri, headers, showsVerticalScrollIndicator, style, ...callbacks }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  // Lets the stable functions and listeners below call the newest callbacks without being set up
  // again at each render.
  const latest = useRef(callbacks);
  latest.current = callbacks;
  const [page, setPage] = useState<Page>();
  const visited = useRef({ urls: [uri], index: 0 });
  /** Where the redirects of the current visit have ended. */
  const address = useRef(uri);
  // Belongs to the newest load; starting another or unmounting aborts it.
  const loading = useRef<AbortController>(undefined);
  const scrollOffset = useRef(0);

  // The URL reported is the one after redirects, whereas the history keeps the URLs as requested.
  const reportState = useCallback((isLoading: boolean, title = '') => {
    const { urls, index } = visited.current;
    const canGoForward = index < urls.length - 1;
    const state = { url: address.current, title, canGoBack: index > 0, canGoForward };
    latest.current.onStateChange?.({ ...state, loading: isLoading });
  }, []);

  const load = useCallback(async () => {
    const url = visited.current.urls[visited.current.index] ?? uri;
    // Only one load may be under way, or a slow earlier page could replace a later one.
    loading.current?.abort();
    const { signal } = (loading.current = new AbortController());
    address.current = url;
    reportState(true);
    latest.current.onProgress?.(0.1);
    // The headers go with `uri` alone, also when the user comes back to it.
    const visit = await fetchPage(url, url === uri ? headers : undefined, signal);
    // An aborted fetch also ends in undefined, and must not be reported as an error.
    if (signal.aborted) return;
    setPage(visit?.page);
    // On success the iframe's load event and the page's own message report the rest.
    if (visit) {
      address.current = visit.url;
      return;
    }
    // A failure has removed the iframe, so no load event will follow to call `onLoadEnd`.
    reportState(false);
    latest.current.onError?.();
    latest.current.onLoadEnd?.();
  }, [headers, reportState, uri]);

  // Starts over with a new history. `load` changes with `headers` too, so callers must pass the
  // same object at each render to keep the page.
  useEffect(() => {
    visited.current = { urls: [uri], index: 0 };
    scrollOffset.current = 0;
    void load();
    return () => loading.current?.abort();
  }, [load, uri]);

  useEffect(() => {
    const visit = (url: string) => {
      const { urls, index } = visited.current;
      if (!latest.current.onRequest({ url, isTopFrame: true, canGoBack: index > 0 })) return;
      // A new visit drops the entries ahead: from the first of [a, b, c], going to d leaves [a, d]
      // at index 1.
      visited.current = { urls: [...urls.slice(0, index + 1), url], index: index + 1 };
      scrollOffset.current = 0;
      void load();
    };
    const receive = ({ source, data }: MessageEvent<{ fromPage?: PageMessage }>) => {
      // Other windows and frames can post messages here as well; only those of our own iframe
      // count.
      if (source !== frame.current?.contentWindow || !data.fromPage) return;
      const message = data.fromPage;
      if (message.kind === 'request') visit(message.url);
      if (message.kind === 'state') reportState(false, message.title);
      if (message.kind !== 'scroll') return;
      scrollOffset.current = message.offset;
      latest.current.onScroll?.(message.offset);
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, [load, reportState]);

  useEffect(() => letDragsPass(frame), []);

  useImperativeHandle(ref, () => ({
    reload: () => void load(),
    goBack: () => {
      if (visited.current.index === 0) return;
      // The later entries stay in the list, which is what makes `canGoForward` true.
      visited.current.index -= 1;
      scrollOffset.current = 0;
      void load();
    },
    // The sandbox gives the page an opaque origin, which no target but '*' matches. The script
    // runs only if the page listens for such messages.
    injectJavaScript: (script) => frame.current?.contentWindow?.postMessage({ script }, '*'),
  }));

  return (
    <View style={[styles.container, style]}>
      {page && (
        <iframe
          {...page}
          ref={frame}
          title={uri}
          sandbox="allow-scripts allow-forms"
          scrolling={showsVerticalScrollIndicator === false ? 'no' : undefined}
          onLoad={() => {
            // As on phones, a page that is loaded again stays where it was.
            const script = `scrollTo(0, ${scrollOffset.current})`;
            // Visiting another page or going back sets the offset to 0, so only a reload gets here
            // with more.
            if (scrollOffset.current > 0) frame.current?.contentWindow?.postMessage({ script }, '*');
            callbacks.onProgress?.(1);
            callbacks.onLoad?.();
            callbacks.onLoadEnd?.();
          }}
          style={{ border: 0, width: '100%', height: '100%' }}
        />
      )}
    </View>
  );
}

/** Otherwise a drag from outside, such as that of a sheet, ends where the pointer reaches the iframe. */
function letDragsPass(frame: RefObject<HTMLIFrameElement | null>) {
  const toggle = ({ type }: PointerEvent) =>
    frame.current?.style.setProperty('pointer-events', type === 'pointerdown' ? 'none' : 'auto');
  const events = ['pointerdown', 'pointerup', 'pointercancel'] as const;
  // Listens in the capture phase, so that a handler which stops the event can't leave the iframe
  // in the wrong state.
  for (const name of events) window.addEventListener(name, toggle, true);
  return () => {
    for (const name of events) window.removeEventListener(name, toggle, true);
  };
}

type Headers = Record<string, string> | undefined;

/** Resolves to undefined if the page is unreachable. */
async function fetchPage(url: string, headers: Headers, signal: AbortSignal): Promise<Visit | undefined> {
  try {
    // An HTTP error status doesn't reject, so a server's error page is shown like any other.
    const response = await fetch(url, { headers, signal });
    return { page: { srcDoc: documentForFrame(await response.text(), response.url) }, url: response.url };
  } catch {
    // The response to such a request is unreadable; that it arrives at all shows that the server
    // can be reached.
    return fetch(url, { mode: 'no-cors', signal }).then(
      // Reachable, but blocked by CORS. The iframe may still be able to load it.
      () => ({ page: { src: url }, url }),
      () => undefined,
    );
  }
}

const styles = StyleSheet.create({ container: { flex: 1 } });
