import type { ToastOptions } from '@/core/handles/toast';

export type ToastQueue = {
  /** The first one is on screen. Only the last one can be something other than an error. */
  toasts: readonly ToastOptions[];
  /** Changes whenever the visible toast's timer must restart. */
  timerKey: number;
};

export type ToastAction = { type: 'show'; toast: ToastOptions } | { type: 'expire' } | { type: 'hide' };

export const emptyToastQueue: ToastQueue = { toasts: [], timerKey: 0 };

const isError = (toast: ToastOptions): boolean => toast.type === 'error';
const haveSameText = (a: ToastOptions, b: ToastOptions): boolean => a.title === b.title && a.message === b.message;
const replaces = (a: ToastOptions, b: ToastOptions): boolean =>
  [a.replaces ?? []].flat().includes(b.message ?? b.title ?? '');

/** Errors queue up and each gets its full time. Any other toast, visible or queued, is replaced by the next one. */
export function toastQueueReducer(queue: ToastQueue, action: ToastAction): ToastQueue {
  if (action.type === 'show') return enqueue(queue, action.toast);
  return { toasts: action.type === 'expire' ? queue.toasts.slice(1) : [], timerKey: queue.timerKey + 1 };
}

function enqueue({ toasts, timerKey }: ToastQueue, toast: ToastOptions): ToastQueue {
  const errors = toasts.filter((other) => isError(other) && !replaces(toast, other));
  // Ten requests that fail for one reason show one toast.
  const repeated = isError(toast) ? errors.findIndex((error) => haveSameText(error, toast)) : -1;
  const isErrorOnScreen = isError(toast) && (errors[0] !== toasts[0] || repeated === 0);
  const restartsTimer = toasts.length === 0 || isErrorOnScreen;
  return { toasts: repeated >= 0 ? errors : [...errors, toast], timerKey: restartsTimer ? timerKey + 1 : timerKey };
}
