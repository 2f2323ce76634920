import { HomeTabRoutes } from '../../navigation/routes/HomeTabRoutes';
import { lazyScreen } from '../common/screens/lazyScreen';
import { plainScreen } from '../common/screens/PlainScreen';
import { withTabButton, withTabHeader } from '../common/screens/tabOptions';
import { tab } from '../common/screens/tabRecords';
import { withLinkInBioHeader } from './linkInBio/LinkInBioHeader';

export const LinkListScreen = tab({
  name: HomeTabRoutes.LinkEditorList,
  component: plainScreen('Global:linksListPageTitle'),
  options: { ...withTabHeader({ screen: 'linksListPageTitle' }), ...withTabButton('links') },
});

export const LinkInBioScreen = tab({
  name: HomeTabRoutes.LinkInBio,
  component: lazyScreen(() => import('./linkInBio/LinkInBioView')),
  options: { ...withLinkInBioHeader, ...withTabButton('linkInBio') },
});
