import { lazyScreen, screen, untitled, withDone } from '@/modules/common';
import { RootRoutes } from '@/navigation/routes/RootRoutes';

export const EditLinkDetailsScreen = screen({
  name: RootRoutes.EditLinkDetails,
  component: lazyScreen(() => import('./EditLinkDetailsView')),
  options: { ...untitled, ...withDone, headerShadowVisible: false },
});
