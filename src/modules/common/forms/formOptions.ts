import type { SavedChange } from '@/services/graphql/saveChange';
import type { FormMessages } from './messages';

export type SaveResult<Values> =
  /** It tells a refusal from a request without an answer, which `false` doesn't. */
  | SavedChange<unknown>
  | boolean
  /** Accepted, in this form. Only needed where the record wouldn't show what the service made of a value. */
  | { stored: Partial<Values> }
  /** Refused. The fields keep their text and show these messages. */
  | { messages: FormMessages<Values> };

export type FormOptions<Values> = {
  /** The record as the service holds it. Fields that the user isn't editing follow it. */
  saved: Values;
  /** Needed where one component shows different records over time: each gets a form of its own. */
  recordId?: string | number;
  /** Reports its own failures, as `saveChange` does. It `isRepeated` if the user hasn't asked for it just now. */
  save: (values: Values, changes: Partial<Values>, isRepeated: boolean) => Promise<SaveResult<Values>>;
  validate?: (values: Values) => FormMessages<Values>;
  /**
   * Messages follow every keystroke; with "onceTouched" only after the field has been left or its message shown. By
   * default they change only on blur and on submit.
   */
  validateOnChange?: boolean | 'onceTouched';
  /**
   * Saves on blur and on unmount. A choice that fails is rolled back. What becomes of a text is in `failedTexts.ts`.
   * - "field": the fields stand alone. Each is saved by a call of its own, whatever is wrong with the others.
   * - "form": the fields are valid only together. An invalid one holds back all, and every message shows.
   *
   * Without it only `submit` saves, and a refused form keeps what the user entered.
   */
  autosave?: 'field' | 'form';
  /** With autosave: whether the record has been deleted. What was entered for it is then neither saved nor missed. */
  isObsolete?: () => boolean;
  /** Tells the user that autosave has lost an input, and why, if there is a reason. Defaults to a toast. */
  onInputLost?: (reason: string | undefined) => void;
  /** Nothing is stored yet, so `submit`, or a blur with autosave "form", saves even if no field was changed. */
  isNew?: boolean;
  /**
   * `save` keeps its requests in order itself. It is then called at once, and its optimistic update doesn't wait. With
   * autosave "form", each save includes the changes still on their way, whatever becomes of their own requests.
   */
  hasOwnQueue?: boolean;
  /**
   * With `hasOwnQueue` and autosave "form": a save leaves out the changes still on their way, so that it doesn't fail with
   * them. For fields that don't depend on each other.
   */
  savesApart?: boolean;
};
