import { createAccountStore, hookFor } from '@/core/stores';

/** The user's choices are numbered in the order in which they are made. */
export type Choice = number;

let lastChoice: Choice = 0;

export const newChoice = (): Choice => (lastChoice += 1);

type SavedChoices = Partial<Record<string, Choice>>;

/** The latest saved choice of each subject, such as "background". Outside React, since an upload outlives its screen. */
const SavedChoiceStore = createAccountStore<SavedChoices>(() => ({}));

const useSavedChoiceStore = hookFor(SavedChoiceStore);

/** What is chosen for "Link:5", such as its deletion, also counts for "Link:5/thumbnail". */
function latestOf(saved: SavedChoices, subject: string): Choice {
  const [record = ''] = subject.split('/');
  return Math.max(saved[record] ?? 0, saved[subject] ?? 0);
}

export const savedChoice = (subject: string): Choice => latestOf(SavedChoiceStore.getState(), subject);
export const useSavedChoice = (subject: string): Choice => useSavedChoiceStore((saved) => latestOf(saved, subject));

/**
 * Uploads end in any order, but the last choice wins. Call this right before a choice is saved, and save nothing if it
 * returns false. Leave out `choice` for what the user chooses at this moment.
 */
export function takeTurn(subject: string, choice: Choice = newChoice()): boolean {
  if (choice < savedChoice(subject)) return false;
  SavedChoiceStore.setState({ [subject]: choice });
  return true;
}
