/*
 * Defines the settings of an account's public page and their starting values. Readers go through
 * pageOf, which accountState builds from seedPage; the seed picks a theme and texts by the
 * account's story, and the donation and warning settings by its link story.
 */
import type { Account, Story } from '../../base/people.ts';
import { accountState } from '../../base/state.ts';
import type { World } from '../../base/world.ts';
import { themeStyles, type Styles } from '../appearance/themeStyles.ts';
import { pictureUrl } from '../pictures/area.ts';

/** The appearance, SEO and tracking settings of a public page. Title and bio are stored on the account. */
export type Page = Styles & {
  /**
   * Empty if there is no picture; the profilePictureUrl resolver turns that into null.
   */
  picture: string;
  avatarMode: string;
  theme: string;
  backgroundImage: string | null;
  backgroundHeroColor: string;
  isLogoVisible: boolean;
  metaTitle: string;
  metaDescription: string;
  donationsActive: boolean;
  causeBanner: string | null;
  contentWarning: string | null;
  facebookPixelId: string;
  hasFacebookToken: boolean;
  googleAnalyticsId: string;
  utmActive: boolean;
  utmMedium: string;
  utmSource: string;
  isStoreTabEnabled: boolean;
  defaultProfilePage: string;
};

/**
 * Typed over every Story, so adding a story without a theme fails to compile.
 */
const THEME_OF: Record<Story, string> = {
  potter: 'breeze-orange',
  musician: 'starry-night',
  beginner: 'lake-white',
  empty: 'lake-white',
};

export const pageOf = accountState(seedPage);

function seedPage(account: Account, world: World): Page {
  const theme = THEME_OF[account.story];
  // Established accounts start with meta texts, and the title falls back to the username if the
  // page has none.
  const isEstablished = account.story === 'potter' || account.story === 'musician';
  // The order counts: properties below the themeStyles spread win over a style of the same name,
  // while a style would replace those above it.
  return {
    // Accounts seeded without a title have no picture either.
    picture: isEstablished && account.pageTitle ? pictureUrl(world, `portrait-${account.username}`) : '',
    avatarMode: 'CIRCLE_SMALL',
    theme,
    ...themeStyles(theme),
    backgroundImage: null,
    backgroundHeroColor: '',
    isLogoVisible: account.story !== 'potter',
    metaTitle: isEstablished ? `${account.pageTitle || account.username} | Corvessa` : '',
    metaDescription: isEstablished ? account.description : '',
    // A cause that is no longer offered, and a warning that only moderation sets.
    donationsActive: account.linkStory === 'band',
    causeBanner: account.linkStory === 'band' ? 'ANTIWAR' : null,
    contentWarning: account.linkStory === 'lessons' ? 'moderated' : null,
    facebookPixelId: '',
    hasFacebookToken: false,
    googleAnalyticsId: account.story === 'musician' ? 'UA-204817-1' : '',
    utmActive: false,
    utmMedium: '',
    utmSource: '',
    isStoreTabEnabled: account.story === 'potter',
    defaultProfilePage: 'LINKS',
  };
}
