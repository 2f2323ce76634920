import { create } from 'zustand';

type LoadingOverlayState = {
  isVisible: boolean;
  loadingText: string;
  displayLoading: (text?: string) => void;
  hideLoading: () => void;
};

/** Covers the whole app while something runs that the user has to wait for. The last call wins: calls aren't counted. */
export const LoadingOverlayStore = create<LoadingOverlayState>((set) => ({
  isVisible: false,
  loadingText: '',
  displayLoading: (loadingText = '') => set({ isVisible: true, loadingText }),
  hideLoading: () => set({ isVisible: false, loadingText: '' }),
}));
