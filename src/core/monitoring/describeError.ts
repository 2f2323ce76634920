import { withoutUrlQueries } from '../urls';

/** An error as monitoring gets it: without the input that a message may repeat, such as a rejected lock code. */
export function describeError({ name, message, stack = '' }: Error) {
  const safeMessage = withoutUrlQueries(message).replace(/(got invalid value) .*/g, '$1');
  return { name, message: safeMessage, stack: stack.replace(message, () => safeMessage) };
}
