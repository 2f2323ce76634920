import { lazyScreen, screen, titled, withBack } from '@/modules/common';
import { RootRoutes } from '@/navigation/routes/RootRoutes';

export const AddNewLinkScreen = screen({
  name: RootRoutes.AddNewLink,
  component: lazyScreen(() => import('./AddNewLinkView')),
  options: { ...titled('LinkEditor:addNewLink'), ...withBack },
});
