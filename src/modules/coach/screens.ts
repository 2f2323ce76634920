import { RootRoutes } from '../../navigation/routes/RootRoutes';
import { modal } from '../common/screens/headerOptions';
import { plainScreen } from '../common/screens/PlainScreen';
import { screen } from '../common/screens/screenRecords';

export const CreatorCoachScreen = screen({
  name: RootRoutes.CreatorCoach,
  component: plainScreen('CreatorCoachScreen:title'),
  options: modal,
});
