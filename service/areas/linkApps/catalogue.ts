/** An entry of the add-link screen. */
type Item = [linkTypeId: string, title: string, description: string, linkType: string, ...searchTerms: string[]];

/**
 * Positions carry meaning: they become the order numbers of categories and items, and the first
 * three items of the first category are the recommended ones. The items with link type EXTENSION
 * have ids that are also keys in definitions.ts. A new one needs a definition there, or its
 * settings and details are refused as not found.
 */
const CATEGORIES: [categoryId: string, title: string, description: string, items: Item[]][] = [
  [
    'share',
    'Connect your content',
    'Share your content directly on your Corvessa.',
    [
      [
        'music',
        'Music',
        'Embed or link to your music on every platform.',
        'MUSIC_GENERIC',
        'song',
        'album',
        'playlist',
      ],
      ['video', 'Video', 'Embed Youtube, Vimeo, TikTok or Facebook video.', 'VIDEO_GENERIC', 'clip', 'film'],
      ['text-and-media', 'Text', 'Display text and an optional button.', 'EXTENSION', 'paragraph', 'picture', 'note'],
      ['text', 'Note', 'Say something in a few plain lines.', 'EXTENSION', 'announcement'],
      ['header', 'Header', 'Clearly group your links.', 'HEADER', 'heading', 'title'],
      ['document', 'Document', 'Upload a PDF to share with your visitors.', 'EXTENSION', 'file', 'menu', 'price list'],
      ['reddit', 'Reddit', 'Show what your community talks about.', 'EXTENSION', 'forum'],
      ['opening-hours', 'Opening hours', 'Tell people when they find you.', 'EXTENSION', 'shop', 'calendar'],
    ],
  ],
  [
    'sell',
    'Make and collect money',
    'Collect payments and sell products.',
    [
      ['store', 'Product Gallery', 'Display products from Shopify or Spring.', 'PRODUCT', 'shop', 'merch'],
      ['tip-jar', 'Tip Jar', 'Collect tips and raise funds for your projects.', 'COMMERCE_PAY', 'donation', 'support'],
      ['requests', 'Requests', 'Receive requests and payments from your visitors.', 'REQUEST', 'commission', 'order'],
      ['go-fund-me', 'GoFundMe', 'Collect donations for causes you care about.', 'EXTENSION', 'charity', 'fundraiser'],
      ['cameo', 'Cameo', 'Sell personal video messages.', 'EXTENSION', 'greeting'],
    ],
  ],
  [
    'grow',
    'Grow your following',
    'Connect with your audience and followers.',
    [
      ['contact-form', 'Form', 'Receive messages and collect information.', 'FORM', 'question', 'survey'],
      ['contact-details', 'Contact Form', 'Display your contact details.', 'CONTACT_DETAILS', 'address', 'phone'],
      ['typeform', 'Typeform', 'Ask your visitors something.', 'EXTENSION', 'survey', 'quiz'],
      ['bandsintown', 'Bandsintown', 'List your next shows.', 'EXTENSION', 'concert', 'tour', 'tickets'],
      ['gleam', 'Gleam', 'Run competitions.', 'EXTENSION', 'giveaway'],
    ],
  ],
];

/**
 * Whatever follows the first four elements of the tuple becomes the search terms. The order is the
 * index that map passes in: the video entry, second in its category, gets order 1 and the terms
 * "clip" and "film".
 */
const itemOf = ([linkTypeId, title, description, linkType, ...searchTerms]: Item, order: number) => ({
  __typename: 'LinkTypeItemSingle',
  linkTypeId,
  title,
  description,
  linkType,
  searchTerms,
  order,
});

/** A group entry: it creates no link itself, only its `subLinks` do. */
const SOCIAL_GROUP = {
  __typename: 'LinkTypeItemGroup',
  linkTypeId: 'social',
  title: 'Social profiles',
  description: 'Show your latest posts.',
  searchTerms: [],
  order: 99,
  subLinks: ['instagram', 'tiktok'],
};

/**
 * Builds the categories anew on each call, but the social group is one shared object, so callers
 * must not change it.
 */
export function linkTypeCatalogue(withRecommended: boolean) {
  // The social group is appended to the "grow" category alone. Its order of 99 keeps it behind the
  // five items there, which are numbered 0 to 4.
  const categories = CATEGORIES.map(([categoryId, title, description, items], order) => ({
    category: { categoryId, title, description, order },
    linkTypes: [...items.map(itemOf), ...(categoryId === 'grow' ? [SOCIAL_GROUP] : [])],
  }));
  // The first category is the source of the recommendations, so moving another one to the top
  // changes them.
  const [first] = categories;
  // Takes music, video and text-and-media, with ranks 0, 1 and 2. The spread makes copies, so the
  // metadata does not show up on the same items inside their category.
  const recommended = first?.linkTypes
    .slice(0, 3)
    .map((item, rank) => ({ ...item, metadata: { source: 'popular', isFallback: false, rank } }));
  // Null says that recommendations were not asked for, which differs from an empty list.
  return { categories, recommended: withRecommended ? recommended : null };
}
