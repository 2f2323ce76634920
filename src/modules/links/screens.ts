import { createElement } from 'react';
import { HomeTabRoutes } from '../../navigation/routes/HomeTabRoutes';
import { lazyScreen } from '../common/screens/lazyScreen';
import { withTabButton, withTabHeader } from '../common/screens/tabOptions';
import { tab } from '../common/screens/tabRecords';
import { ShopHeaderButtons } from '../shop/shared/ShopHeaderButtons';
import { withLinkInBioHeader } from './linkInBio/LinkInBioHeader';

export const LinksListView = lazyScreen(() => import('./list/LinksListView'));

export const LinkListScreen = tab({
  name: HomeTabRoutes.LinkEditorList,
  component: LinksListView,
  options: {
    ...withTabHeader({
      screen: 'linksListPageTitle',
      extraHeaderButton: createElement(ShopHeaderButtons, { onlyShowWallet: true }),
    }),
    ...withTabButton('links'),
  },
});

export const LinkInBioScreen = tab({
  name: HomeTabRoutes.LinkInBio,
  component: lazyScreen(() => import('./linkInBio/LinkInBioView')),
  options: { ...withLinkInBioHeader, ...withTabButton('linkInBio') },
});
