/*
 * Serves the page's appearance settings and options, and answers questions about the colour of an
 * image. Both colour queries and the luminance route use the same colour derived from the URL, so
 * their answers agree. The route turns a brightness of 0 to 255 into a whole number from 0 to 100.
 */
import type { Area } from '../../base/area.ts';
import { pick } from '../../story/chance.ts';
import { pageOf } from '../account/page.ts';
import { PALETTES } from '../drawings/palettes.ts';
import { brightnessOf } from './colours.ts';
import { appearanceOptions } from './options.ts';

/** Images aren't analysed: the colour is derived from the URL. */
const colourOfPicture = (url: string) => pick(PALETTES, 'colour of a picture', url).body;

/** The page's appearance settings, and the options to choose from. */
export const appearance: Area = {
  queries: {
    appearanceOptions: (_args, { world }) => appearanceOptions(world),
    appearanceSettings: (_args, call) => {
      const { picture, ...page } = pageOf(call);
      const { pageTitle, description } = call.account;
      // The title and description follow the spread, so the account's values win over page fields
      // of the same name.
      return { ...page, pageTitle, description, profilePicture: picture };
    },
    getDominantColorFromImageUrl: ({ input: { url } }: { input: { url: string } }) => ({
      hexColor: colourOfPicture(url),
    }),
    getColorFromImage: ({ input: { url } }: { input: { url: string } }) => ({ color: colourOfPicture(url) }),
  },
  routes: {
    'GET /site/api/images/luminance': ({ url }) => ({
      luminance: Math.round(brightnessOf(colourOfPicture(url.searchParams.get('url') ?? '')) / 2.55),
    }),
  },
};
