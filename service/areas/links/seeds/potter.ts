/*
 * Builds a potter's links, with collections, payments, gates, schedules and archived entries. The
 * link tests look these up by title and count on their order, for instance on 'In the press'
 * following 'Songs for the wheel', and on collections of 3, 1 and 0 members. Renaming, moving or
 * adding a link here can therefore break them. The three archived links stand after the hologram,
 * but `LinkBook` sorts them into a list of their own, so they neither count towards the 23 nor
 * follow it on the page. Where tool results are spread after `layoutOption`, they would win for a
 * key that both set.
 */
import type { LinkDetails } from '../link.ts';
import type { SeedTools } from './tools.ts';

/**
 * The fields of the form 'Ask me anything', in the order given to the link; all three are enabled
 * and required. The array is created once, when the module loads, while the links around it are
 * built anew at each call. Every list that `potterLinks` returns thus points to the same field
 * objects, and a change made to them in place would show in the other lists too. Replace the array
 * on a link instead of editing it.
 */
const FORM_FIELDS = [
  { label: 'Name', name: 'name', type: 'TEXT', enabled: true, required: true },
  { label: 'Email', name: 'email', type: 'TEXT', enabled: true, required: true },
  { label: 'What would you like to know?', name: 'message', type: 'TEXT_AREA', enabled: true, required: true },
];

/** 23 top-level links, so that the list has three pages. Many have settings. */
export const potterLinks = ({ picture, provider, collection, scheduled, redirecting }: SeedTools): LinkDetails[] => [
  {
    type: 'CLASSIC',
    title: 'New from the kiln: the winter glaze',
    url: 'https://mayamakes.example.com/winter-glaze',
    appeal: 0.055,
    modifiers: { layoutOption: 'featured', animation: 'BUZZ', ...picture('pot-winter') },
  },
  collection('Workshops in Lisbon', 'stack', [
    {
      type: 'CLASSIC',
      title: 'First time at the wheel',
      url: 'https://mayamakes.example.com/workshops/wheel',
      modifiers: picture('pot-wheel'),
    },
    {
      type: 'CLASSIC',
      title: 'A weekend of glazing',
      url: 'https://mayamakes.example.com/workshops/glazing',
      modifiers: picture('pot-glazing'),
    },
    { type: 'CLASSIC', title: 'Give a workshop', url: 'https://mayamakes.example.com/workshops/voucher' },
  ]),
  {
    type: 'YOUTUBE_VIDEO',
    title: 'How a mug is made',
    url: 'https://www.youtube.com/watch?v=mug-on-the-wheel',
    modifiers: picture('pot-mug'),
  },
  {
    type: 'COMMERCE_PAY',
    title: 'Buy me a bag of clay',
    context: {
      serviceIntegrationId: provider('stripe'),
      presetAmounts: [500, 1500, 3000],
      descriptionMessage: 'Ten kilos make about twenty mugs.',
      successMessage: 'Thank you! You can hear the wheel turning.',
    },
  },
  {
    type: 'REQUEST',
    title: 'A plate with your name on it',
    context: {
      serviceIntegrationId: provider('paypal'),
      options: [
        { title: 'Small plate, 18 cm', amount: 3800 },
        { title: 'Dinner plate, 26 cm', amount: 5400 },
      ],
      descriptionMessage: 'Tell me the name and a colour that you love. It takes about five weeks.',
      requireDetails: true,
    },
  },
  { type: 'HEADER', title: 'From the studio' },
  {
    type: 'TIKTOK_VIDEO',
    title: 'Trimming, very close',
    url: 'https://www.tiktok.com/@mayamakes/video/7310000000000000001',
  },
  {
    type: 'CLASSIC',
    title: 'Winter market at the old tram depot',
    url: 'https://mayamakes.example.com/winter-market',
    modifiers: { layoutOption: 'stack', ...scheduled(3, 10), ...picture('market') },
  },
  {
    type: 'CLASSIC',
    title: 'Price list for shops',
    url: 'https://mayamakes.example.com/wholesale',
    gate: { activeOrder: ['passcode'], passcode: { code: '2846', message: 'Ask me for the code' } },
  },
  {
    type: 'CLASSIC',
    title: 'The kiln opens: watch live',
    url: 'https://mayamakes.example.com/live',
    modifiers: { layoutOption: 'stack', ...redirecting(-1) },
  },
  {
    type: 'CLASSIC',
    title: 'My tools',
    url: 'https://www.amazon.com/shop/mayamakes',
    modifiers: {
      layoutOption: 'stack',
      amazonAffiliate: { type: 'INFLUENCER', style: 'DOT' },
      ...picture('pot-tools'),
    },
  },
  {
    type: 'SPOTIFY_PLAYLIST',
    title: 'Songs for the wheel',
    url: 'https://open.spotify.com/playlist/songs-for-the-wheel',
  },
  collection('In the press', 'grid', [
    {
      type: 'CLASSIC',
      title: 'Ten potters to follow',
      url: 'https://magazine.example.com/ten-potters',
      modifiers: picture('press'),
    },
  ]),
  collection('Coming in spring', 'stack', []),
  // Lives in the legacy backend, like all text links.
  {
    type: 'EXTENSION',
    title: 'How I pack and send',
    context: {
      linkTypeId: 'text',
      hasUrl: false,
      isValid: true,
      data: JSON.stringify({ text: 'Every piece travels in paper and straw. Should one break, I make it again.' }),
    },
  },
  {
    type: 'PINTEREST_BOARD',
    title: 'Colours of this year',
    url: 'https://www.pinterest.com/mayamakes/colours-of-this-year/',
  },
  {
    type: 'RSS_FEED',
    title: 'Studio diary',
    url: 'https://mayamakes.example.com/diary.xml',
    appeal: 0.043,
    context: { itemCount: 6 },
  },
  {
    type: 'PRODUCT',
    title: 'On the shelf right now',
    context: { providerServiceIntegrationId: provider('shopify') },
    modifiers: { layoutOption: 'grid' },
  },
  {
    type: 'FORM',
    title: 'Ask me anything',
    context: {
      submissionMethod: 'SEND_EMAIL',
      emailRecipient: 'maya@example.com',
      fields: FORM_FIELDS,
      confirmationMessage: 'I answer on Mondays.',
    },
  },
  {
    type: 'CLASSIC',
    title: 'Figures in clay',
    url: 'https://gallery.sensitive.example/figures',
    gate: { sensitiveContent: { suggested: true } },
  },
  {
    type: 'CLASSIC',
    title: 'Free glaze recipes',
    url: 'https://recipes.unsafe.example/glazes',
    active: false,
    appeal: 0,
  },
  { type: 'CLASSIC', title: 'Video: my first wheel', url: '', active: false, appeal: 0 },
  // Must be last on the page: the app hides unknown types, so positions after it would be off by one.
  { type: 'HOLOGRAM', title: 'Walk through the studio', url: 'https://mayamakes.example.com/studio', appeal: 0.001 },

  {
    type: 'CLASSIC',
    title: 'Summer market',
    url: 'https://mayamakes.example.com/summer-market',
    status: 'ARCHIVED',
    appeal: 0.004,
    modifiers: picture('summer'),
  },
  {
    type: 'YOUTUBE_VIDEO',
    title: 'Studio tour 2025',
    url: 'https://www.youtube.com/watch?v=studio-tour',
    status: 'ARCHIVED',
    appeal: 0.003,
  },
  {
    type: 'CLASSIC',
    title: 'Sale of seconds',
    url: 'https://mayamakes.example.com/seconds',
    status: 'ARCHIVED',
    active: false,
    appeal: 0,
  },
];
