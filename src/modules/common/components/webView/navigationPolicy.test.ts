/*
 * Checks the navigation policy with a table of links, settings and decisions, then the cases that
 * depend on iOS or on history, and last the host matching on its own. The `decide` helper assumes
 * a top-frame request without history on a platform other than iOS, so a case states just what
 * differs from that.
 */
import { decideLoad, isURLOriginInWhitelist, type LoadDecision, type LoadSettings } from './navigationPolicy';

const uri = 'https://corvessa.com/mia';
const preview = { disableNavigation: true };
const browser = { stayWithinApp: true };

function decide(url: string, settings: Partial<LoadSettings>, request = {}): LoadDecision {
  return decideLoad(
    { url, isTopFrame: true, canGoBack: false, ...request },
    { uri, allowedHosts: ['corvessa.com'], stayWithinApp: false, disableNavigation: false, isIos: false, ...settings },
  );
}

// The preview goes by the host list and the browser by `isWebViewUrl`, so the same shop address
// opens outside in one and loads in the other. The unsafe schemes are refused only after failing
// that first test.
test.each<[string, string, Partial<LoadSettings>, LoadDecision]>([
  ['stays in the preview for the profile’s own pages', 'https://corvessa.com/other', preview, 'goBack'],
  ['opens another site externally from the preview', 'https://shop.example/', preview, 'openOutside'],
  ['opens the mail app', 'mailto:mia@shop.example', preview, 'openOutside'],
  ['follows every page in the browser', 'https://shop.example/', browser, 'load'],
  ['opens the phone app from the browser', 'tel:+123', browser, 'openOutside'],
  ['does nothing for the current page', uri, browser, 'refuse'],
  ['never runs a script outside', 'javascript:alert(1)', preview, 'refuse'],
  ['never runs a script outside, however it is written', ' JavaScript:alert(1)', browser, 'refuse'],
  ['never opens a data URL externally', 'data:text/html,<script></script>', preview, 'refuse'],
  ['never opens a file externally', 'file:///etc/hosts', browser, 'refuse'],
  ['never opens a blob externally', 'blob:https://corvessa.com/1', preview, 'refuse'],
  ['never launches an Android intent', 'intent://scan/#Intent;end', browser, 'refuse'],
])('a link %s', (_, url, settings, decision) => {
  expect(decide(url, settings)).toBe(decision);
});

test('allows the initial load and iframes, which iOS also reports', () => {
  // Without history, a request for the page's own address counts as the initial load. With history
  // it is a link back to that page, which the preview refuses.
  expect(decide(uri, { ...preview, isIos: true })).toBe('load');
  expect(decide('https://player.example/', { ...preview, isIos: true }, { isTopFrame: false })).toBe('load');
  expect(decide(uri, { ...preview, isIos: true }, { canGoBack: true })).toBe('refuse');
});

// History makes the difference here: the table above refuses the same address in the browser
// because nothing lies behind it.
test.each([true, false])('in the browser, a link leads back to the first page (on iOS: %s)', (isIos) => {
  expect(decide(uri, { ...browser, isIos }, { canGoBack: true })).toBe('load');
});

// A host has to match as a whole or after a dot. The name as a prefix, in the query or before an @
// doesn't count.
test.each([
  ['https://corvessa.com/a', true],
  ['https://GO.corvessa.com/a', true],
  ['https://corvessa.com.evil.example/', false],
  ['https://evilcorvessa.com/', false],
  ['https://evil.example/?corvessa.com', false],
  ['https://corvessa.com@evil.example/', false],
  ['ftp://corvessa.com/', false],
  ['corvessa.com', false],
])('%s belongs to corvessa.com: %s', (url, expected) => {
  expect(isURLOriginInWhitelist(url, ['corvessa.com'])).toBe(expected);
});
