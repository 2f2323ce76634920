import { RootRoutes } from '../../navigation/routes/RootRoutes';
import { untitled, withDone } from '../common/screens/headerOptions';
import { plainScreen } from '../common/screens/PlainScreen';
import { screen } from '../common/screens/screenRecords';

export const EditLinkDetailsScreen = screen({
  name: RootRoutes.EditLinkDetails,
  component: plainScreen('Global:link'),
  options: { ...untitled, ...withDone, headerShadowVisible: false },
});
