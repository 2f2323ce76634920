import { askForReview } from './InAppReview';

/** What the creator has done since the app started; only 'app-opened' persists across launches. */
export type Interactions = {
  'app-opened': number;
  'links-created': number;
  'profile-shared': boolean;
  'profile-previewed': boolean;
  'appearance-updated': boolean;
};

export type InteractionAction = {
  /** All must be met. */
  criteria: readonly ((done: Interactions) => boolean)[];
  callback: () => void | Promise<void>;
};

const REVIEW_DELAY_MS = 30_000;

/** Asks for a review once the creator has built, styled, previewed and shared a page. */
export const ShowReviewAction: InteractionAction = {
  criteria: [
    (done) => done['links-created'] >= 3,
    (done) => done['profile-shared'],
    (done) => done['profile-previewed'],
    (done) => done['appearance-updated'],
  ],
  callback: askForReview,
};

/** Asks returning users for a review, after a delay so as not to interrupt what they opened the app for. */
export const ShowReviewActionAppOpened: InteractionAction = {
  criteria: [(done) => done['app-opened'] >= 10],
  callback: () => void setTimeout(() => void askForReview(), REVIEW_DELAY_MS),
};
