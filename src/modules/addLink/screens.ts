/*
 * Declares the screen for adding a link: its route, its title and back options, and a view whose
 * module is imported on demand.
 */
import { lazyScreen, screen, titled, withBack } from '@/modules/common';
import { RootRoutes } from '@/navigation/routes/RootRoutes';

export const AddNewLinkView = lazyScreen(() => import('./AddNewLinkView'));

export const AddNewLinkScreen = screen({
  name: RootRoutes.AddNewLink,
  component: AddNewLinkView,
  options: { ...titled('LinkEditor:addNewLink'), ...withBack },
});
