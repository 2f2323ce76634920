import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { modal, plainScreen, screen } from '@/modules/common';

export const CreatorCoachScreen = screen({
  name: RootRoutes.CreatorCoach,
  component: plainScreen('CreatorCoachScreen:title'),
  options: modal,
});
