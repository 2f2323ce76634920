import { createStore, useStore } from 'zustand';

const openCount = createStore(() => 0);

/**
 * Wrap every call that presents system UI (a picker, the share sheet, a browser session) in this. On iOS, our sheets
 * and the loading overlay would cover it and take its touches, so they hide until the call settles.
 */
export async function withSystemUi<Result>(present: () => Promise<Result>): Promise<Result> {
  openCount.setState((count) => count + 1);
  try {
    return await present();
  } finally {
    openCount.setState((count) => count - 1);
  }
}

export const useIsSystemUiOpen = (): boolean => useStore(openCount, (count) => count > 0);
