import { createStore } from 'zustand';
import { hookFor } from '@/core/stores';

type LoadingOverlayState = {
  isVisible: boolean;
  loadingText: string;
  displayLoading: (text?: string) => void;
  hideLoading: () => void;
};

/** Covers the whole app while something runs that the user has to wait for. The last call wins: calls aren't counted. */
export const LoadingOverlayStore = createStore<LoadingOverlayState>((set) => ({
  isVisible: false,
  loadingText: '',
  displayLoading: (loadingText = '') => set({ isVisible: true, loadingText }),
  hideLoading: () => set({ isVisible: false, loadingText: '' }),
}));

export const useLoadingOverlayStore = hookFor(LoadingOverlayStore);
