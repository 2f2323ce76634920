/*
 * Gathers the places where a user finds help: a mail link to support and the help centre's
 * articles. All of it is computed once, on import, so `Environment` must be able to answer by
 * then.
 */
import { Environment } from './Environment';
import { helpCentre } from './externalPage';

export const MAIL_TO_CORVESSA_SUPPORT = `mailto:${Environment.SUPPORT_EMAIL}`;

const article = (slug: string): string => `${helpCentre}/articles/${slug}`;
/**
 * Pins the English version through "/en", while `article` leaves the language out of the path.
 */
const englishArticle = (slug: string): string => `${helpCentre}/en/articles/${slug}`;

/**
 * Shared by two entries below, so that a music link and an incomplete one lead to the same
 * article.
 */
const musicLink = article('5453735-how-to-add-a-music-link');

/** The help articles with fixed addresses, by the link type, message or cause that they are about. */
export const supportLinks = {
  EXPRESS_LINK: article('5434176-how-to-set-up-a-redirect-link'),
  MUSIC_LINK: musicLink,
  INCOMPLETE_MUSIC_LINK: musicLink,
  AMAZON_AFFILIATE: {
    INFLUENCER: article('5434191-how-to-add-an-amazon-influencer-link'),
    HANDMADE: article('5434157-how-to-add-an-amazon-handmade-link'),
    RSS_FEED: article('5434185-how-to-create-an-rss-feed-link'),
  },
  DONATIONS: englishArticle('5434158-support-anti-racism-the-action-feature'),
  CAUSE_UKRAINE: englishArticle('6018793-standwithukraine-the-action-feature'),
  CAUSE_TURKEY_SYRIA_EARTHQUAKE: englishArticle('7017394-turkiye-syria-earthquake-the-action-feature'),
  CAUSE_PRIDE_2023: englishArticle('7893841-support-banner-pride-month'),
  CAUSE_LA_FIRES: englishArticle('10372801'),
};
