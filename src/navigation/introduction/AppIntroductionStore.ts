import { create } from 'zustand';

type AppIntroductionState = { hasIncompleteSteps: boolean; setHasIncompleteSteps: (value: boolean) => void };

/** Whether a question of the introduction is due. The root navigator shows it in place of the app. */
export const AppIntroductionStore = create<AppIntroductionState>((set) => ({
  hasIncompleteSteps: false,
  setHasIncompleteSteps: (hasIncompleteSteps) => set({ hasIncompleteSteps }),
}));
