import { createStore, useStore } from 'zustand';

/** The height of the Shop tab's hint, which floats over the end of the first tab. Zero while there is none. */
export const tabHintHeight = createStore(() => 0);

export const useTabHintHeight = (): number => useStore(tabHintHeight);
