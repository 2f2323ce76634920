import { askForReview } from './InAppReview';

/** What the creator has done since the app started; only the starts are counted over all runs. */
export type Interactions = {
  'app-opened': number;
  'links-created': number;
  'profile-shared': boolean;
  'profile-previewed': boolean;
  'appearance-updated': boolean;
};

export type InteractionAction = {
  /** All must hold. */
  criteria: readonly ((done: Interactions) => boolean)[];
  callback: () => void | Promise<void>;
};

const PAUSE_AFTER_START = 30_000;

/** Somebody who has made a page of their own has an opinion of the app. */
export const ShowReviewAction: InteractionAction = {
  criteria: [
    (done) => done['links-created'] >= 3,
    (done) => done['profile-shared'],
    (done) => done['profile-previewed'],
    (done) => done['appearance-updated'],
  ],
  callback: askForReview,
};

/** So has somebody who keeps coming back; they came to do something, so they are asked a little later. */
export const ShowReviewActionAppOpened: InteractionAction = {
  criteria: [(done) => done['app-opened'] >= 10],
  callback: () => void setTimeout(() => void askForReview(), PAUSE_AFTER_START),
};
