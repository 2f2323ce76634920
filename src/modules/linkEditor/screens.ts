import { RootRoutes } from '../../navigation/routes/RootRoutes';
import { untitled, withDone } from '../common/screens/headerOptions';
import { lazyScreen } from '../common/screens/lazyScreen';
import { screen } from '../common/screens/screenRecords';

export const EditLinkDetailsScreen = screen({
  name: RootRoutes.EditLinkDetails,
  component: lazyScreen(() => import('./EditLinkDetailsView')),
  options: { ...untitled, ...withDone, headerShadowVisible: false },
});
