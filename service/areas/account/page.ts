import type { Account, Story } from '../../base/people.ts';
import { accountState } from '../../base/state.ts';
import type { World } from '../../base/world.ts';
import { themeLooks } from '../appearance/themeLooks.ts';
import { pictureUrl } from '../pictures/area.ts';

/** How an account's public page looks and what it tells others, apart from its links. Title and bio are the account's. */
export type Page = {
  picture: string;
  avatarMode: string;
  theme: string;
  backgroundStyle: string;
  backgroundColor: string;
  backgroundImage: string | null;
  backgroundHeroColor: string;
  luminance: string;
  buttonStyle: string;
  buttonColor: string;
  buttonTextColor: string;
  shadowColor: string;
  fontStyle: string;
  fontColor: string;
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

const THEME_OF: Record<Story, string> = {
  potter: 'breeze-orange',
  musician: 'starry-night',
  beginner: 'lake-white',
  empty: 'lake-white',
};

export const pageOf = accountState(seedPage);

function seedPage(account: Account, world: World): Page {
  const theme = THEME_OF[account.story];
  const isGrown = account.story === 'potter' || account.story === 'musician';
  return {
    // Whoever hasn't got round to a title hasn't got round to a picture either.
    picture: isGrown && account.pageTitle ? pictureUrl(world, `portrait-${account.username}`) : '',
    avatarMode: 'CIRCLE_SMALL',
    theme,
    ...themeLooks(theme),
    backgroundImage: null,
    backgroundHeroColor: '',
    isLogoVisible: account.story !== 'potter',
    metaTitle: isGrown ? `${account.pageTitle || account.username} | Corvessa` : '',
    metaDescription: isGrown ? account.description : '',
    donationsActive: false,
    causeBanner: null,
    contentWarning: null,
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
