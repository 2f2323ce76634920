import { modal, plainScreen, screen } from '@/modules/common';
import { RootRoutes } from '@/navigation/routes/RootRoutes';

export const CreatorCoachScreen = screen({
  name: RootRoutes.CreatorCoach,
  component: plainScreen('CreatorCoachScreen:title'),
  options: modal,
});
