import { buildSettings } from '@/platform/settings';

test('outside pages have the paths that their sites serve', async () => {
  // A build for the real service: the local one replaces these pages with its own.
  jest.replaceProperty(buildSettings, 'LOCAL_SERVICE', '');
  const { appLinks } = await import('@/core/settings/appLinks');
  const { urls: textUrls } = await import('@/i18n/texts/urls');
  const { EXPRESS_LINK } = await import('@/modules/common');
  const pathOf = (url: string) => url.slice(new URL(url).origin.length);

  expect(
    [
      appLinks.TAVREL_URL,
      appLinks.TAVREL_TERMS_OF_USE,
      appLinks.TAVREL_PRIVACY_POLICY,
      textUrls['URL:termsAndConditionsHelp'],
      textUrls['URL:privacyPolicyHelp'],
      textUrls['URL:amazonAffiliateHelp'],
      textUrls['ConfigPanel:MUSIC_LINK.questionMark.url'],
      textUrls['LinkEditor:tooltip.RSS_FEED.supportLink'],
      EXPRESS_LINK,
    ].map(pathOf),
  ).toEqual([
    '/register-corvessa-app',
    '/tavrel-privacy-and-terms-of-use/#terms-of-use',
    '/tavrel-privacy-and-terms-of-use/#privacy-policy',
    '/s/terms--nojs/',
    '/s/privacy--nojs/',
    '/help/articles/5434191-how-to-add-an-amazon-influencer-link',
    '/help/articles/5453735-how-to-add-a-music-link',
    '/help/articles/5434185-how-to-create-an-rss-feed-link',
    '/help/articles/5434176-how-to-set-up-a-redirect-link',
  ]);
});
