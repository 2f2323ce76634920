import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { plainScreen, screen, titled, withBack } from '@/modules/common';

const title = 'ConfigPanel:MUSIC_LINK.reorderServicesTitle';

export const MusicStreamingServicesScreen = screen({
  name: RootRoutes.MusicStreamingServices,
  component: plainScreen(title),
  options: { ...titled(title), ...withBack, headerShadowVisible: false },
});
