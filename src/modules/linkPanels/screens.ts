import { RootRoutes } from '../../navigation/routes/RootRoutes';
import { titled, withBack } from '../common/screens/headerOptions';
import { plainScreen } from '../common/screens/PlainScreen';
import { screen } from '../common/screens/screenRecords';

const title = 'ConfigPanel:MUSIC_LINK.reorderServicesTitle';

export const MusicStreamingServicesScreen = screen({
  name: RootRoutes.MusicStreamingServices,
  component: plainScreen(title),
  options: { ...titled(title), ...withBack, headerShadowVisible: false },
});
