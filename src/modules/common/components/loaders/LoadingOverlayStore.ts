import { createStore } from 'zustand';
import { hookFor } from '@/core/stores';

type LoadingOverlayState = {
  isVisible: boolean;
  loadingText: string;
  displayLoading: (text?: string) => void;
  hideLoading: () => void;
};

/** Controls the blocking overlay over the whole app. Calls aren't counted: the last one wins. */
export const LoadingOverlayStore = createStore<LoadingOverlayState>((set) => ({
  isVisible: false,
  loadingText: '',
  displayLoading: (loadingText = '') => set({ isVisible: true, loadingText }),
  hideLoading: () => set({ isVisible: false, loadingText: '' }),
}));

export const useLoadingOverlayStore = hookFor(LoadingOverlayStore);

let runningTasks = 0;

/** Shows the overlay until this task, and any that overlaps it, has ended. */
export async function withLoadingOverlay<Result>(task: () => Promise<Result>, text?: string): Promise<Result> {
  runningTasks += 1;
  LoadingOverlayStore.getState().displayLoading(text);
  try {
    return await task();
  } finally {
    runningTasks -= 1;
    if (runningTasks === 0) LoadingOverlayStore.getState().hideLoading();
  }
}
