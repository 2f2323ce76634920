/*
 * Checks how devices, referrers, places and social icons become pie entries and list rows. The
 * helpers build counts and shares like those of a response, and textOf flattens a row so that a
 * whole list can be compared at a glance. The texts are the English ones.
 */
import { english } from '@/i18n/texts/english';
import { createLookup } from '@/i18n/translate';
import { deviceRows } from '../devices/deviceRows';
import { flagOf } from '../locations/flagOf';
import { locationRows } from '../locations/locationRows';
import { referrerPie, referrerRows } from '../referrers/referrerShares';
import { mapSocialName } from '../socialIcons/mapSocialName';
import { socialIconPie, socialIconRows } from '../socialIcons/socialIconShares';
import type { ListRow } from './shares';

const { t } = createLookup(english);

const count = (total: number | null) => ({ __typename: 'AnalyticsCount' as const, total });
const share = (name: string | null, views: number | null, clicks: number | null) => ({
  name,
  views: count(views),
  clicks: count(clicks),
});

/**
 * A row without a title starts with a comma, as in ", 0 views, 0 clicks".
 */
const textOf = ({ title, fields }: ListRow) =>
  [title, ...fields.map(({ label, value }) => `${value} ${label}`)].join(', ');

test('a device has its rate', () => {
  const rows = deviceRows([{ ...share('mobile', 10, 4), clickThroughRate: 0.4 }], t);
  expect(rows.map(textOf)).toEqual(['Mobile, 10 views, 4 clicks, 40% CTR']);
});

// Covers ties and gaps. Alpha and beta shop both have 5 views, and the capital A sorts before the
// small b. The nameless referrer and the newsletter both count as 0, and the empty name goes
// first.
test('referrers are ranked, those without a total last', () => {
  const referrers = [
    share('newsletter', null, 3),
    share('beta shop', 5, 0),
    share('Alpha', 5, 1),
    share('tiktok', 1234, 3),
    { name: null, views: null, clicks: null },
  ];
  expect(referrerRows(referrers).map(textOf)).toEqual([
    'TikTok, 1.23k views, 3 clicks',
    'Alpha, 5 views, 1 clicks',
    'Beta Shop, 5 views, 0 clicks',
    ', 0 views, 0 clicks',
    'Newsletter, 0 views, 3 clicks',
  ]);
  // Newsletter and TikTok tie at 3 and are ordered by their reported names. Beta Shop with 0
  // clicks and the referrer without a count are left out.
  expect(referrerPie(referrers, 'clicks')).toEqual([
    { label: 'Newsletter', value: 3 },
    { label: 'TikTok', value: 3 },
    { label: 'Alpha', value: 1 },
  ]);
});

test('the first 50 places are listed, only countries with their rate', () => {
  const places = Array.from({ length: 60 }, (_, index) => ({
    ...share(`Place ${index}`, 4, 1),
    countryCode: 'FR',
    clickThroughRate: 0.25,
  }));
  const [first] = locationRows(places, 'country', t);
  expect(first).toMatchObject({ title: 'Place 0', emoji: '🇫🇷' });
  expect(first?.fields).toHaveLength(3);
  // Index 49 is the last row that is kept. A city has views and clicks but no rate.
  expect(locationRows(places, 'city', t)[49]?.fields).toHaveLength(2);
  expect(locationRows(places, 'city', t)).toHaveLength(50);
});

test.each([
  ['PT', '🇵🇹'],
  ['pt', undefined],
  ['P1', undefined],
  ['PRT', undefined],
  ['', undefined],
  [null, undefined],
])('the flag of %j is %s', (code, flag) => expect(flagOf(code)).toBe(flag));

test('the pie of the social icons leaves out the profile clicks, which their list counts', () => {
  const socialIcon = (name: string | null, views: number, total: number | null, profile: number | null) => ({
    __typename: 'SocialIconAnalytics' as const,
    date: null,
    name,
    views: count(views),
    clicks: { __typename: 'SocialIconClicks' as const, total, profile },
  });
  const socialIcons = [
    socialIcon('instagram', 48, 12, 2),
    socialIcon('venmo', 0, 20, null),
    socialIcon('my_site', 5, null, 3),
    socialIcon(null, 5, 1, 0),
  ];
  // The profile clicks are subtracted: 12 - 2 = 10 for Instagram. Venmo has none, so its 20 stay.
  // A missing total gives 0 and not -3, and unlike referrers, entries of 0 remain.
  expect(socialIconPie(socialIcons)).toEqual([
    { label: 'Instagram', value: 10 },
    { label: 'Venmo', value: 20 },
    { label: 'My Site', value: 0 },
    { label: '', value: 1 },
  ]);
  const rows = socialIconRows(socialIcons, t);
  // The rates use all clicks: 12 of 48 views are 25%, and 1 of 5 is 20%. Without views, the rate
  // is 0% instead of a division by zero.
  expect(rows.map(textOf)).toEqual([
    'Instagram, 12 clicks, 25% CTR',
    'Venmo, 20 clicks, 0% CTR',
    'My Site, 0 clicks, 0% CTR',
    ', 1 clicks, 20% CTR',
  ]);
  // A name that the map doesn't know has no icon, while a missing name gets the general link icon.
  expect(rows.map(({ icon }) => icon !== undefined)).toEqual([true, true, false, true]);
});

// The first name comes from the table of special spellings, the others from the general title
// case.
test.each([
  ['linkedin', 'LinkedIn'],
  ['x', 'X'],
  ['android_play_store', 'Android Play Store'],
])('%s is called %s', (key, name) => expect(mapSocialName(key)).toBe(name));
