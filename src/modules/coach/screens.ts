/*
 * Defines the coach's modal screen, whose view is loaded by a dynamic import.
 */
import { lazyScreen, modal, screen } from '@/modules/common';
import { RootRoutes } from '@/navigation/routes/RootRoutes';

export const CreatorCoachScreen = screen({
  name: RootRoutes.CreatorCoach,
  component: lazyScreen(() => import('./CreatorCoachView')),
  options: modal,
});
