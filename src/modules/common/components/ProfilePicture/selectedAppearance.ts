import { create } from 'zustand';

/** How the profile of the account in use looks, as far as its picture shows it. Whoever keeps the appearance fills it in. */
export const useSelectedAppearance = create(() => ({ pageTitle: '', theme: '' }));
