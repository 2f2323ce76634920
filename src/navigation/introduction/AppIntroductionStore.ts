import { createStore } from 'zustand';
import { hookFor } from '@/core/stores';

type AppIntroductionState = {
  hasIncompleteSteps: boolean;
  /** True while the steps are being checked. The current route set stays until then. */
  isDeciding: boolean;
  setHasIncompleteSteps: (value: boolean) => void;
};

/** Whether a permission prompt is due. The root navigator then shows the introduction instead of the home tabs. */
export const AppIntroductionStore = createStore<AppIntroductionState>((set) => ({
  hasIncompleteSteps: false,
  isDeciding: false,
  setHasIncompleteSteps: (hasIncompleteSteps) => set({ hasIncompleteSteps, isDeciding: false }),
}));

export const useAppIntroductionStore = hookFor(AppIntroductionStore);
