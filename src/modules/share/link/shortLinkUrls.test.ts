/*
 * Checks the URL helpers with tables of inputs and results. The expected URLs are put together
 * from Environment, so the tables hold for whichever endpoints are configured. Destinations are
 * built first, then matched back to an option, and the last two tests cover the path and the
 * display form.
 */
import { Environment } from '@/core/settings/Environment';
import { buildDestinationUrl, cleanUrl, findShareOption, parseShortPath } from './shortLinkUrls';

const tracking = 'cv_utm_source=cv_admin_share_link';
const profile = `${Environment.PROFILE_ENDPOINT}/demo?${tracking}`;
const anchor = `${profile}#42`;
const direct = `https://pots.example/mugs?${tracking}`;
/**
 * The number of locks matters: "subscribed" alone leads to the profile, while "subscribed" with
 * "age" leaves the link direct.
 */
const lockedBy = (...activeOrder: string[]) => ({ rules: { gate: { activeOrder } } });

test.each<[Partial<Parameters<typeof buildDestinationUrl>[0]>, string]>([
  [{}, direct],
  [{ shareOption: 'TO_PROFILE' }, anchor],
  [{ shareOption: 'TO_PROFILE', id: undefined }, profile],
  [lockedBy('subscribed'), anchor],
  [lockedBy('subscribed', 'age'), direct],
  [{ ...lockedBy('subscribed'), shareOption: 'DIRECT' }, direct],
  [{ ...lockedBy('subscribed'), shareOption: 'DIRECT', linkUrl: '' }, anchor],
  [{ linkUrl: null }, profile],
  [
    { linkUrl: 'https://pots.example/?q=a%20b&cv_utm_source=x#top' },
    `https://pots.example/?q=a+b&cv_utm_source=x&${tracking}#top`,
  ],
  [{ linkUrl: ' pots.example/mugs' }, direct],
  [{ linkUrl: 'pots.example:8080' }, `https://pots.example:8080/?${tracking}`],
  [{ linkUrl: 'mailto:maya@example.com?subject=A%20mug' }, 'mailto:maya@example.com?subject=A%20mug'],
  [{ linkUrl: 'tel:+351210000000' }, 'tel:+351210000000'],
  [{ linkUrl: 'sms:+351210000000' }, 'sms:+351210000000'],
  [{ linkUrl: 'not a url' }, profile],
  [{ linkUrl: 'javascript:alert(1)', shareOption: 'DIRECT' }, profile],
])('the destination for %j', (changes, expected) => {
  // The changes come last, so a row with `id: undefined` really removes the 42 and its anchor.
  expect(buildDestinationUrl({ username: 'demo', id: 42, linkUrl: 'https://pots.example/mugs', ...changes })).toBe(
    expected,
  );
});

// The tracking parameter is ignored in the comparison, but the anchor isn't: the plain profile URL
// lacks #42 and so matches no option.
test.each([
  ['https://pots.example/mugs', direct, 'DIRECT'],
  ['pots.example/mugs', direct, 'DIRECT'],
  ['https://pots.example/mugs', anchor, 'TO_PROFILE'],
  ['https://pots.example/plates', direct, undefined],
  ['', profile, undefined],
  ['tel:+351210000000', 'tel:+351210000000', 'DIRECT'],
])('for a link to "%s", %s is the option %s', (linkUrl, destinationUrl, option) => {
  expect(findShareOption(destinationUrl, { username: 'demo', id: 42, linkUrl })).toBe(option);
});

// The one-letter path "a" is found because the URL starts with the service's own base. Other hosts
// go through a pattern that needs at least two characters, skips leading directories and keeps a
// trailing slash.
test.each([
  [`${Environment.CORVA_SERVICE_ENDPOINT}/a`, 'a'],
  [`${Environment.CORVA_SERVICE_ENDPOINT}/mugs?x=1`, 'mugs'],
  [`${Environment.CORVA_SERVICE_ENDPOINT}/`, null],
  ['https://short.example/x/abc?x=1', 'abc'],
  ['https://short.example/abc/', 'abc/'],
  ['https://short.example/', null],
  ['', null],
])('the path of "%s" is %s', (url, path) => expect(parseShortPath(url)).toBe(path));

test('cleanUrl removes only a leading scheme with its slashes', () => {
  const urls = ['https://a.example/?to=https://b', '//a.example', 'mailto:a@example.com'];
  expect(urls.map(cleanUrl)).toEqual(['a.example/?to=https://b', 'a.example', 'mailto:a@example.com']);
});
