import { HomeTabRoutes } from '../../navigation/routes/HomeTabRoutes';
import { RootRoutes } from '../../navigation/routes/RootRoutes';
import { untitled, withBack } from '../common/screens/headerOptions';
import { plainScreen } from '../common/screens/PlainScreen';
import { screen } from '../common/screens/screenRecords';
import { withTabButton, withTabHeader } from '../common/screens/tabOptions';
import { tab } from '../common/screens/tabRecords';

export const AnalyticsScreen = tab({
  name: HomeTabRoutes.Analytics,
  component: plainScreen('Global:analytics'),
  options: { ...withTabHeader({ screen: 'analytics' }), ...withTabButton('analytics') },
  isDiscardedOnBlur: true,
});

export const CalendarScreen = screen({
  name: RootRoutes.AnalyticsCalendar,
  component: plainScreen('Global:analytics'),
  options: { ...untitled, ...withBack, headerShadowVisible: false },
});
