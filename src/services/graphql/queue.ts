import { accountChanged, sessionEnded } from '../../core/session/moments';

/** Runs a request once those before it have ended, however they did. */
export type Queue = <Answer>(request: () => Promise<Answer>) => Promise<Answer>;

/** A request that the network has swallowed holds up the others no longer than this. */
const patience = 15_000;

/**
 * For requests that build on each other. Sent side by side, they may reach the service in any order, and an old answer
 * may come after a newer one.
 */
export function createQueue(): Queue {
  let free = Promise.resolve();
  const startAnew = () => {
    free = Promise.resolve();
  };
  sessionEnded.register(startAnew);
  accountChanged.register(startAnew);

  return (request) => {
    const answer = free.then(request);
    free = free.then(() => endOf(answer));
    return answer;
  };
}

const endOf = (answer: Promise<unknown>) =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, patience);
    const end = () => {
      clearTimeout(timer);
      resolve();
    };
    answer.then(end, end);
  });
