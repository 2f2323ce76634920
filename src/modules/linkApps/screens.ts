/*
 * Declares the two screens as records of route, component and header options. Each uses a single
 * translation key for both its content and its header title, and merges in the options for going
 * back.
 */
import { RootRoutes } from '../../navigation/routes/RootRoutes';
import { titled, withBack } from '../common/screens/headerOptions';
import { plainScreen } from '../common/screens/PlainScreen';
import { screen } from '../common/screens/screenRecords';

export const AddNewLinkScreen = screen({
  name: RootRoutes.AddNewLink,
  component: plainScreen('LinkEditor:addNewLink'),
  options: { ...titled('LinkEditor:addNewLink'), ...withBack },
});

export const MoveLinkIntoCollectionScreen = screen({
  name: RootRoutes.MoveLinkIntoCollection,
  component: plainScreen('MoveLinkIntoCollection:screenTitle'),
  options: { ...titled('MoveLinkIntoCollection:screenTitle'), ...withBack },
});
