/*
 * Keeps one list of media inputs, which `updateContent` replaces as a whole, so a caller has to
 * pass the entries to keep along with the new ones.
 */
import type { UgcContentInput } from '@/api/generated/types';
import { createAccountStore, hookFor } from '@/core/stores';

type State = {
  content: readonly UgcContentInput[];
  updateContent: (content: readonly UgcContentInput[]) => void;
  resetStore: () => void;
};

/** The media of a post that doesn't exist yet. */
export const NewPostMediaStore = createAccountStore<State>((set) => ({
  content: [],
  updateContent: (content) => set({ content }),
  resetStore: () => set({ content: [] }),
}));

export const useNewPostMediaStore = hookFor(NewPostMediaStore);
