/** What a page in the browser's frame tells its host. */
export type PageMessage =
  | { kind: 'request'; url: string }
  | { kind: 'state'; title: string }
  | { kind: 'scroll'; offset: number };

/**
 * Runs within the page, which has no rights in the app around it, and hands over what a phone's web view would report.
 * It travels as text: it may use nothing from outside, nor syntax that the build replaces with helpers.
 */
const bridge = () => {
  const tell = (message: PageMessage) => parent.postMessage({ fromPage: message }, '*');
  addEventListener('message', ({ source, data }) => {
    // oxlint-disable-next-line typescript/no-implied-eval -- the app's own script, within the sandboxed page
    if (source === parent && typeof data?.script === 'string') new Function(data.script)();
  });
  addEventListener('load', () => tell({ kind: 'state', title: document.title }));
  addEventListener('scroll', () => tell({ kind: 'scroll', offset: scrollY }), { passive: true });
  addEventListener('click', (event) => {
    const link = event.target instanceof Element && event.target.closest('a');
    if (!link || !link.href || link.getAttribute('href')?.startsWith('#')) return;
    event.preventDefault();
    tell({ kind: 'request', url: link.href });
  });
  addEventListener('submit', (event) => {
    const form = event.target;
    if (!(form instanceof HTMLFormElement) || form.method !== 'get') return;
    event.preventDefault();
    const fields = Array.from(new FormData(form)).map(([name, value]) => [name, String(value)]);
    tell({ kind: 'request', url: `${form.action.split('?')[0]}?${new URLSearchParams(fields)}` });
  });
};

/** The page as a document for a frame: its own addresses keep working, and its links ask first. */
export function documentForFrame(html: string, url: string): string {
  const base = /^https?:/.test(url) ? `<base href="${url.replaceAll('&', '&amp;').replaceAll('"', '&quot;')}">` : '';
  return `<!doctype html>${base}<script>(${bridge})()</script>${html.replace(/^\s*<!doctype[^>]*>/i, '')}`;
}
