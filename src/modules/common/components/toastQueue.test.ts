/*
 * Runs the toast reducer through short scripts of steps. Each case compares the queue's messages
 * after the last step, and whether that step changed the timer's key.
 */
import { emptyToastQueue, toastQueueReducer, type ToastAction } from './toastQueue';

/** "!a" shows the error "a", "a" the success "a". "!b>!a" shows the error "b", which replaces the error "a". */
function toAction(step: string): ToastAction {
  if (step === 'expire' || step === 'hide') return { type: step };
  // The "!" remains part of the message, so the expected text shows each toast's type too. "!c>!a"
  // becomes the message "!c" with `replaces` set to "!a".
  const [message, replaces] = step.split('>');
  return { type: 'show', toast: { type: step.startsWith('!') ? 'error' : 'success', message, replaces } };
}

test.each([
  ['a success replaces a success and keeps its timer', 'a b', 'b', false],
  ['an error replaces a success and gets its own timer', 'a !b', '!b', true],
  ['a success waits for an error', '!a b', '!a b', false],
  ['then it gets its own timer', '!a b expire', 'b', true],
  ['only the latest success waits', '!a b c', '!a c', false],
  ['errors wait for each other', '!a !b !c', '!a !b !c', false],
  ['an older success never follows an error', '!a b !c', '!a !c', false],
  ['the error on screen restarts its timer when it repeats', '!a !b !a', '!a !b', true],
  ['a repeated error is queued once', '!a !b !b', '!a !b', false],
  ['an error replaces the vaguer one that it names', '!a !b !c>!a', '!b !c', true],
  ['also while that one waits', '!a !b !c>!b', '!a !c', false],
  ['hiding clears the queue too', '!a b hide', '', true],
])('%s', (_name, steps, expected, restartsTimer) => {
  const actions = steps.split(' ').map(toAction);
  // The state just before the last step. For "!a b expire", that is the queue "!a b", so the case
  // judges only what `expire` does to the timer.
  const before = actions.slice(0, -1).reduce(toastQueueReducer, emptyToastQueue);
  const after = actions.reduce(toastQueueReducer, emptyToastQueue);
  expect(after.toasts.map(({ message }) => message).join(' ')).toBe(expected);
  expect(after.timerKey !== before.timerKey).toBe(restartsTimer);
});
