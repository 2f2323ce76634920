import { createElement } from 'react';
import { tab, withTabButton, withTabHeader } from '@/modules/common';
import { ShopHeaderButtons } from '@/modules/shop/shared/ShopHeaderButtons';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import LinksListView from './list/LinksListView';

export const LinkListScreen = tab({
  name: HomeTabRoutes.LinkEditorList,
  // Not lazy: every start needs it, and what it shares with later screens would load as two dozen small chunks.
  component: LinksListView,
  options: {
    ...withTabHeader({
      screen: 'linksListPageTitle',
      extraHeaderButton: createElement(ShopHeaderButtons, { onlyShowWallet: true }),
    }),
    ...withTabButton('links'),
  },
});
