/*
 * Builds a long list of links for a musician, covering many kinds, gates, schedules and states.
 * The seed tools supply what can't be written as plain data, such as provider ids, pictures and
 * dates relative to today, and `picture` and `collection` are handed on so that the link app
 * entries land in the middle of the page. `LinkBook` keeps the order it is given within each
 * status. It sorts by the status of top-level links and leaves members as they are, so the
 * archived collection sets 'ARCHIVED' on itself and on each member. Some links have a null
 * `context`, which readers must allow for.
 */
import type { LinkDetails } from '../link.ts';
import { linkAppLinks } from './linkApps.ts';
import type { SeedTools } from './tools.ts';

/**
 * Turns platform names into music options that are visible and have no URL of their own:
 * `platforms('deezer', 'spotify')` gives two objects, each with `visible: true` and `url: ''`. The
 * order of the names is the order of the options. An option that is hidden or has its own URL
 * can't be made this way, so 'Platform Nine' spreads two results of this helper and then writes
 * out 'qobuz' with a URL and 'tidal' with `visible: false`. Each call makes new objects, so links
 * don't share them.
 */
const platforms = (...types: string[]) => types.map((type) => ({ type, visible: true, url: '' }));

/** Music, video and profiles of most platforms. */
export const musicianLinks = ({
  picture,
  addedToday,
  vectorPicture,
  provider,
  collection,
  scheduled,
  redirecting,
}: SeedTools): LinkDetails[] => [
  {
    type: 'SPOTIFY_ALBUM',
    title: 'Slow Trains (the new record)',
    url: 'https://open.spotify.com/album/slow-trains',
    context: {
      embedOption: 'EMBED_EVERYTHING',
      options: platforms('spotify', 'appleMusic', 'youtubeMusic', 'tidal', 'bandcamp'),
    },
    modifiers: { layoutOption: 'featured', animation: 'SPOTLIGHT', ...picture('slow-trains') },
  },
  {
    type: 'CLASSIC',
    title: 'Tickets for Friday',
    url: 'https://tickets.example.com/theo-lind',
    modifiers: { layoutOption: 'stack', ...redirecting(2) },
  },
  collection('On tour', 'carousel', [
    {
      type: 'CLASSIC',
      title: 'Stockholm, 14 March',
      url: 'https://tickets.example.com/stockholm',
      modifiers: picture('stockholm'),
    },
    { type: 'CLASSIC', title: 'Oslo, 16 March', url: 'https://tickets.example.com/oslo', modifiers: picture('oslo') },
    {
      type: 'CLASSIC',
      title: 'Copenhagen, 17 March',
      url: 'https://tickets.example.com/copenhagen',
      modifiers: picture('copenhagen'),
    },
  ]),
  {
    type: 'APPLE_MUSIC_SONG',
    title: 'Window Seat',
    url: 'https://music.apple.com/album/window-seat',
    context: { options: platforms('appleMusic', 'spotify', 'deezer') },
  },
  { type: 'SOUNDCLOUD_PLAYLIST', title: 'Demos and leftovers', url: 'https://soundcloud.com/theolind/sets/demos' },
  {
    type: 'YOUTUBE_CHANNEL',
    title: 'All videos',
    url: 'https://www.youtube.com/@theolind',
    context: { subscribe: true },
  },
  { type: 'TWITCH_CHANNEL', title: 'Thursdays, live from the attic', url: 'https://www.twitch.tv/theolind' },
  { type: 'VIMEO_VIDEO', title: 'A film about a van', url: 'https://vimeo.com/700000001' },
  { type: 'FACEBOOK_VIDEO', title: 'Live at the harbour', url: 'https://www.facebook.com/theolind/videos/1' },
  {
    type: 'TWITTER_STATUS',
    title: 'We have a date!',
    url: 'https://x.com/theolind/status/1',
    context: { embedOption: 'EMBED_EVERYTHING' },
  },
  { type: 'INSTAGRAM_PROFILE', title: 'Pictures from the road', url: 'https://www.instagram.com/theolind' },
  { type: 'TIKTOK_PROFILE', title: 'Thirty seconds at a time' },
  { type: 'CLUBHOUSE_CLUB', title: 'Songwriters’ Sunday', url: 'https://www.clubhouse.com/club/songwriters-sunday' },
  {
    type: 'SPRING',
    title: 'Shirts and mugs',
    url: 'https://theolind.creator-spring.com',
    context: { message: 'Printed when you order.' },
  },
  {
    type: 'CLASSIC',
    title: 'The after-hours session',
    url: 'https://theolind.example.com/after-hours',
    gate: { activeOrder: ['age'], age: { minAge: 18, message: 'Rude words ahead' } },
  },
  {
    type: 'COMMERCE_PAY',
    title: 'Fill up the van',
    context: { serviceIntegrationId: provider('paypal'), presetAmounts: [1000, 2500] },
  },
  {
    type: 'COMMERCE_PAY',
    title: 'Get us to Tokyo',
    context: { serviceIntegrationId: provider('paypal', 'JPY'), presetAmounts: [750, 1500, 5000] },
  },
  {
    type: 'REQUEST',
    title: 'A song just for you',
    context: {
      serviceIntegrationId: provider('square'),
      options: [
        { title: 'A birthday greeting, sung', amount: 2500 },
        { title: 'Your favourite song on my guitar', amount: 6000 },
        { title: 'A new song about someone you love', amount: 24000 },
      ],
      descriptionMessage: 'Recorded in the attic, and in your inbox within two weeks.',
      requireDetails: true,
    },
  },
  { type: 'REQUEST', title: 'Feedback on your demo', ...addedToday },
  { type: 'FORM', title: 'Play at my place' },
  {
    type: 'CLASSIC',
    title: 'Old shop',
    url: 'https://theolind.example.com/shop',
    notices: [{ code: 'COMMERCE_LINK_APP_CUE', level: 'INFO' }],
  },
  {
    type: 'APPLE_PODCAST',
    title: 'Two Chords, the podcast',
    url: 'https://podcasts.apple.com/podcast/two-chords',
    modifiers: { layoutOption: 'stack', ...vectorPicture('two-chords') },
  },
  {
    type: 'CONTACT_DETAILS',
    title: 'Booking',
    context: { firstName: 'Theo', lastName: 'Lind', emailPrimary: 'theo@example.com', emailPrimaryType: 'WORK' },
  },
  {
    type: 'CLASSIC',
    title: 'A song for subscribers',
    url: 'https://theolind.example.com/thank-you',
    gate: { activeOrder: ['subscribed'] },
  },
  {
    type: 'CLASSIC',
    title: 'The uncut video',
    url: 'https://videos.sensitive.example/uncut',
    gate: { activeOrder: ['sensitiveContent'], sensitiveContent: { enforced: true, suggested: true } },
  },
  {
    type: 'CLASSIC',
    title: 'Order the vinyl early',
    url: 'https://theolind.example.com/vinyl',
    modifiers: { layoutOption: 'stack', ...scheduled(-30, -5) },
  },
  collection('B-sides', 'stack', [
    {
      type: 'DEEZER_SONG',
      title: 'Platform Nine',
      url: 'https://www.deezer.com/track/platform-nine',
      context: {
        options: [
          ...platforms('deezer', 'spotify'),
          { type: 'qobuz', visible: true, url: 'https://www.qobuz.com/album/platform-nine' },
          { type: 'tidal', visible: false, url: '' },
        ],
      },
    },
    { type: 'MUSIC_GENERIC', title: 'A tape from 2009', url: 'https://tapes.example.com/theolind' },
    { type: 'TIDAL_SONG', title: 'The next single', active: false },
  ]),
  collection('From the early days', 'stack', [
    { type: 'YOUTUBE_VIDEO', title: 'My first open mic', url: 'https://youtu.be/first-open-mic', context: null },
    { type: 'YOUTUBE_CHANNEL', title: 'The old channel', url: 'https://www.youtube.com/@theo2009', context: null },
    { type: 'SPOTIFY_ARTIST', title: 'My school band', url: 'https://open.spotify.com/artist/recess', context: null },
    { type: 'VIDEO_GENERIC', title: 'On local TV', url: 'https://tv.example.com/clips/theo-lind' },
  ]),
  { type: 'PRODUCT', title: 'From the tour shop', context: { providerServiceIntegrationId: provider('spring') } },
  ...linkAppLinks({ picture, collection }),
  {
    type: 'COMMERCE_PRODUCT',
    title: 'The strings that I play',
    url: 'https://music-store.example.com/strings',
    appeal: 0.037,
  },
  { type: 'AMAZON_HANDMADE', title: 'Hand-printed posters', url: 'https://www.amazon.com/handmade/theolind' },
  { type: 'CLASSIC', title: 'The first record', url: 'https://theolind.example.com/first', status: 'ARCHIVED' },
  {
    ...collection('Last summer’s festivals', 'grid', [
      { type: 'CLASSIC', title: 'By the lake', url: 'https://tickets.example.com/lake', status: 'ARCHIVED' },
      { type: 'CLASSIC', title: 'In the quarry', url: 'https://tickets.example.com/quarry', status: 'ARCHIVED' },
    ]),
    status: 'ARCHIVED',
  },
  {
    type: 'CLASSIC',
    title: 'The release party',
    url: 'https://tickets.example.com/release-party',
    status: 'DELETED',
    appeal: 0.042,
  },
];
