import { create } from 'zustand';

/** The selected account's page title and theme, for its avatar. `AppearanceStore` keeps it up to date. */
export const useSelectedAppearance = create(() => ({ pageTitle: '', theme: '' }));
