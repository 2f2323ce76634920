/*
 * Builds the addresses of help articles from the help centre's base URL and a slug, which joins an
 * article's number and its title.
 */
import { helpCentre } from './publicSite';

const article = (slug: string): string => `${helpCentre}/articles/${slug}`;

/** The help centre serves these articles under fixed paths. */
export const helpArticles = {
  redirectLink: article('5434176-how-to-set-up-a-redirect-link'),
  musicLink: article('5453735-how-to-add-a-music-link'),
  amazonInfluencer: article('5434191-how-to-add-an-amazon-influencer-link'),
  amazonHandmade: article('5434157-how-to-add-an-amazon-handmade-link'),
  rssFeed: article('5434185-how-to-create-an-rss-feed-link'),
};
