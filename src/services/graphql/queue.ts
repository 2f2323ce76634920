import { accountChanged, sessionEnded } from '@/core/session/moments';

/** Runs a request once those before it have ended, however they did. */
export type Queue = <Answer>(request: () => Promise<Answer>) => Promise<Answer>;

/**
 * For requests that build on each other. Sent side by side, they may reach the service in any order, and an old answer
 * may come after a newer one.
 */
export function createQueue(): Queue {
  let last: Promise<unknown> = Promise.resolve();
  // Nobody waits for the requests of another account.
  const startAnew = () => {
    last = Promise.resolve();
  };
  sessionEnded.register(startAnew);
  accountChanged.register(startAnew);

  return (request) => {
    const answer = last.then(request);
    last = answer.catch(() => undefined);
    return answer;
  };
}
