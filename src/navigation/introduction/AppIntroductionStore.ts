import { createStore } from 'zustand';
import { hookFor } from '@/core/stores';

type AppIntroductionState = {
  hasIncompleteSteps: boolean;
  /** It isn't known yet whether a question is due: whatever shows now stays until it is. */
  isDeciding: boolean;
  setHasIncompleteSteps: (value: boolean) => void;
};

/** Whether a question of the introduction is due. The root navigator shows it in place of the app. */
export const AppIntroductionStore = createStore<AppIntroductionState>((set) => ({
  hasIncompleteSteps: false,
  isDeciding: false,
  setHasIncompleteSteps: (hasIncompleteSteps) => set({ hasIncompleteSteps, isDeciding: false }),
}));

export const useAppIntroductionStore = hookFor(AppIntroductionStore);
