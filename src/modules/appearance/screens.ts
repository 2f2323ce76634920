/*
 * Sets up two tabs and passes each view as a dynamic import, so importing this module does not
 * load the views themselves. Profile hides the navigator's header, while the other tab supplies
 * its own.
 */
import { lazyScreen, tab, withTabButton } from '@/modules/common';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { withLinkInBioHeader } from './linkInBio/LinkInBioHeader';

export const ProfileScreen = tab({
  name: HomeTabRoutes.Profile,
  component: lazyScreen(() => import('./ProfileView')),
  options: { headerShown: false, ...withTabButton('profile') },
});

/** Takes the place of the Profile tab in the compact layout. */
export const LinkInBioScreen = tab({
  name: HomeTabRoutes.LinkInBio,
  component: lazyScreen(() => import('./linkInBio/LinkInBioView')),
  options: { ...withLinkInBioHeader, ...withTabButton('linkInBio') },
});
