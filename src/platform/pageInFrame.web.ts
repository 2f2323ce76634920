/** A message from the page in the iframe to the app. */
export type PageMessage =
  | { kind: 'request'; url: string }
  | { kind: 'state'; title: string }
  | { kind: 'scroll'; offset: number };

/**
 * Runs inside the sandboxed page, and posts the events that a native WebView would report. It is injected as a string,
 * so it can't use outer variables, or syntax that Babel compiles to helpers.
 */
const bridge = () => {
  const post = (message: PageMessage) => parent.postMessage({ fromPage: message }, '*');
  addEventListener('message', ({ source, data }) => {
    // oxlint-disable-next-line typescript/no-implied-eval -- the app's own script, within the sandboxed page
    if (source === parent && typeof data?.script === 'string') new Function(data.script)();
  });
  addEventListener('load', () => post({ kind: 'state', title: document.title }));
  addEventListener('scroll', () => post({ kind: 'scroll', offset: scrollY }), { passive: true });
  addEventListener('click', (event) => {
    const link = event.target instanceof Element && event.target.closest('a');
    if (!link || !link.href || link.getAttribute('href')?.startsWith('#')) return;
    event.preventDefault();
    post({ kind: 'request', url: link.href });
  });
  addEventListener('submit', (event) => {
    const form = event.target;
    if (!(form instanceof HTMLFormElement) || form.method !== 'get') return;
    event.preventDefault();
    const fields = Array.from(new FormData(form)).map(([name, value]) => [name, String(value)]);
    post({ kind: 'request', url: `${form.action.split('?')[0]}?${new URLSearchParams(fields)}` });
  });
};

/** Builds the iframe's `srcDoc`: relative URLs keep working, and link presses go through `onRequest`. */
export function documentForFrame(html: string, url: string): string {
  const base = /^https?:/.test(url) ? `<base href="${url.replaceAll('&', '&amp;').replaceAll('"', '&quot;')}">` : '';
  return `<!doctype html>${base}<script>(${bridge})()</script>${html.replace(/^\s*<!doctype[^>]*>/i, '')}`;
}
