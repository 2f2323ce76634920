/*
 * Defines one stack screen whose header title and plain component use the same translation key, so
 * they can't drift apart.
 */
import { plainScreen, screen, titled, withBack } from '@/modules/common';
import { RootRoutes } from '@/navigation/routes/RootRoutes';

const title = 'ConfigPanel:MUSIC_LINK.reorderServicesTitle';

export const MusicStreamingServicesScreen = screen({
  name: RootRoutes.MusicStreamingServices,
  component: plainScreen(title),
  options: { ...titled(title), ...withBack, headerShadowVisible: false },
});
