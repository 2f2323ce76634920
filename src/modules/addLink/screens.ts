import { plainScreen, screen, titled, withBack } from '@/modules/common';
import { RootRoutes } from '@/navigation/routes/RootRoutes';

export const AddNewLinkScreen = screen({
  name: RootRoutes.AddNewLink,
  component: plainScreen('LinkEditor:addNewLink'),
  options: { ...titled('LinkEditor:addNewLink'), ...withBack },
});
