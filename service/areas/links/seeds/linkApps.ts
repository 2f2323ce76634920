/*
 * Builds 'EXTENSION' links, whose settings depend on a link app. `linkApp` wraps the title, URL
 * and data of one app into the common shape and looks up in the app's definition whether it has a
 * URL. `linkAppLinks` calls it for each entry and puts the document app inside a collection. An
 * empty URL is left out of the link, because spreading '' adds no key.
 */
import { definitionOf } from '../../linkApps/definitions.ts';
import type { LinkDetails } from '../link.ts';
import type { SeedTools } from './tools.ts';

/**
 * The settings of one link app, whose fields differ from app to app. They are stored as JSON text,
 * so values must survive `JSON.stringify`. The `days` of the opening hours are already a string,
 * so they are encoded twice and need two parses. Leaving the data out differs from passing `{}`:
 * both are stored as '{}', but 'typeform' without data gets `isValid: false`, while 'cameo' with
 * `{}` gets true. An `embedOption` in the data is also copied to the context, which otherwise gets
 * 'EMBED_EVERYTHING'.
 */
type Data = Record<string, unknown>;

/** Without data the link app hasn't been set up yet. */
const linkApp = (linkTypeId: string, title: string, url?: string, data?: Data): LinkDetails => ({
  type: 'EXTENSION',
  title,
  ...(url && { url }),
  context: {
    linkTypeId,
    hasUrl: definitionOf(linkTypeId).has_url,
    isValid: data !== undefined,
    data: JSON.stringify(data ?? {}),
    embedOption: data?.embedOption ?? 'EMBED_EVERYTHING',
  },
});

/** One link for each link app. */
export const linkAppLinks = ({ picture, collection }: Pick<SeedTools, 'picture' | 'collection'>): LinkDetails[] => [
  linkApp('text', 'A word from the road', '', { text: 'The van is mended. See you all in Oslo.' }),
  linkApp('text-and-media', 'How the record was made', '', {
    headline: 'Nine songs, one attic',
    text: 'We recorded between the last night train and the first one in the morning.',
    images: ['1_attic', '2_harbour'].map((name) => picture(name).thumbnailUrl),
    buttonLabel: 'Read the diary',
    buttonUrl: 'https://theolind.example.com/diary',
  }),
  linkApp('opening-hours', 'Visit the studio', '', {
    days: JSON.stringify([
      { day: 'Thursday', hours: '16 to 20', admission: 'anyone', isActive: true },
      { day: 'Friday', hours: '12 to 18', admission: 'booked', isActive: true },
      { day: 'Sunday', hours: '11 to 14', admission: 'anyone', isActive: false },
    ]),
  }),
  collection('For promoters', 'stack', [
    linkApp('document', 'Technical rider', '', {
      file: 'https://files.example.com/7f3a9c_Stage%20plan.pdf',
      allowDownload: true,
      embedOption: 'EMBED_EVERYTHING',
    }),
  ]),
  linkApp('bandsintown', 'All tour dates', 'https://www.bandsintown.com/a/theo-lind', {
    artist: 'Theo Lind',
    count: 5,
    isOwnArtist: true,
  }),
  linkApp('reddit', 'The listeners’ corner', 'https://www.reddit.com/r/theolind', {
    embedOption: 'EMBED_EVERYTHING',
    sort: 'new',
  }),
  linkApp('go-fund-me', 'A piano for the attic', 'https://www.gofundme.com/f/attic-piano', {
    embedOption: 'EMBED_EVERYTHING',
  }),
  linkApp('typeform', 'Choose the encore', 'https://theolind.typeform.com/to/encore'),
  linkApp('cameo', 'A greeting from me', 'https://www.cameo.com/theolind', {}),
  linkApp('gleam', 'Win the test pressing', 'https://gleam.io/theolind/test-pressing', { campaign: 'a' }),
];
