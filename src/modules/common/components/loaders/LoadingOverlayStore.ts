import { createAccountStore, hookFor } from '@/core/stores';

type LoadingOverlayState = {
  isVisible: boolean;
  loadingText: string;
  /** The running tasks of `withLoadingOverlay`. */
  tasks: readonly symbol[];
  displayLoading: (text?: string) => void;
  hideLoading: () => void;
};

/**
 * Controls the blocking overlay over the whole app. Calls aren't counted: the last one wins. The next account, or the
 * sign-in screen, doesn't wait for what the previous account was waiting for.
 */
export const LoadingOverlayStore = createAccountStore<LoadingOverlayState>((set) => ({
  isVisible: false,
  loadingText: '',
  tasks: [],
  displayLoading: (loadingText = '') => set({ isVisible: true, loadingText }),
  hideLoading: () => set({ isVisible: false, loadingText: '' }),
}));

export const useLoadingOverlayStore = hookFor(LoadingOverlayStore);

/** Shows the overlay until this task, and any that overlaps it, has ended. */
export async function withLoadingOverlay<Result>(task: () => Promise<Result>, text?: string): Promise<Result> {
  const { getState, setState } = LoadingOverlayStore;
  const id = Symbol('task');
  setState(({ tasks }) => ({ tasks: [...tasks, id] }));
  getState().displayLoading(text);
  try {
    return await task();
  } finally {
    const { tasks } = getState();
    const others = tasks.filter((other) => other !== id);
    setState({ tasks: others });
    if (others.length === 0 && tasks.length > 0) getState().hideLoading();
  }
}
