/*
 * Checks the outside URLs of the settings and texts, once as fixed addresses and once by opening
 * them on the test service. Both tests get the URLs through `loadUrls`, which imports the modules
 * anew after each registry reset. A setting must therefore be replaced before `loadUrls` runs.
 */
import { startService } from '@test/service';

/**
 * Imports on demand, because static imports would evaluate these modules before a test could
 * change the build settings.
 */
async function loadUrls() {
  const { appLinks, storePages } = await import('@/core/settings/appLinks');
  const { supportLinks } = await import('@/core/settings/supportLinks');
  const { urls: textUrls } = await import('@/i18n/texts/urls');
  return { appLinks, storePages, supportLinks, textUrls };
}

// Otherwise the second test would reuse the modules that the first one evaluated under its
// replaced setting.
beforeEach(() => jest.resetModules());

test('outside pages have the paths that their sites serve', async () => {
  const { buildSettings } = await import('@/platform/settings');
  // The settings are imported after the reset, so this changes the same instance that the URL
  // modules are about to read.
  jest.replaceProperty(buildSettings, 'LOCAL_SERVICE', '');
  const { appLinks, supportLinks, textUrls } = await loadUrls();

  expect([
    appLinks.TAVREL_URL,
    appLinks.TAVREL_TERMS_OF_USE,
    appLinks.TAVREL_PRIVACY_POLICY,
    textUrls['URL:termsAndConditionsHelp'],
    textUrls['URL:privacyPolicyHelp'],
    textUrls['URL:amazonAffiliateHelp'],
    textUrls['ConfigPanel:MUSIC_LINK.questionMark.url'],
    textUrls['LinkEditor:tooltip.RSS_FEED.supportLink'],
    supportLinks.EXPRESS_LINK,
  ]).toEqual([
    'https://app.tavrel.com/register-corvessa-app',
    'https://tavrel.com/tavrel-privacy-and-terms-of-use/#terms-of-use',
    'https://tavrel.com/tavrel-privacy-and-terms-of-use/#privacy-policy',
    'https://corvessa.com/s/terms--nojs/',
    'https://corvessa.com/s/privacy--nojs/',
    'https://corvessa.com/help/articles/5434191-how-to-add-an-amazon-influencer-link',
    'https://corvessa.com/help/articles/5453735-how-to-add-a-music-link',
    'https://corvessa.com/help/articles/5434185-how-to-create-an-rss-feed-link',
    'https://corvessa.com/help/articles/5434176-how-to-set-up-a-redirect-link',
  ]);
});

test('a build for the local service opens a titled page of that service instead', async () => {
  const service = startService();
  const { appLinks, storePages, textUrls } = await loadUrls();
  const { CORVESSA_HOME: _identifiesTheSite, ...pages } = appLinks;
  // Entries with another scheme, or that are no URL at all, can't be fetched here.
  const urls = Object.values({ ...pages, ...storePages, ...textUrls }).filter((url) => /^https?:/.test(url));
  const titles = await Promise.all(
    urls.map(async (url) => /<h1>(.*)<\/h1>/.exec(await (await service.fetch(url)).text())?.[1]),
  );
  // A response without a one-line h1 yields undefined, so a single URL without a titled page fails
  // the test.
  expect(titles).not.toContain(undefined);
  // An empty list of titles would pass the check above, but not this one.
  expect(titles).toEqual(expect.arrayContaining(['Terms and conditions', 'How to add a music link', 'Custom meta']));
});
