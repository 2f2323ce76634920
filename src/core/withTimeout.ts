import { Failure } from './errors/Failure';

/** Rejects if the promise takes too long. A `fetch` may never settle: Android has no timeout of its own. */
export function withTimeout<Result>(work: Promise<Result>, milliseconds: number): Promise<Result> {
  let timer: ReturnType<typeof setTimeout>;
  const limit = new Promise<never>((_, reject) => {
    const giveUp = () => reject(new Failure('timeout', `No result within ${milliseconds} ms`));
    timer = setTimeout(giveUp, milliseconds);
  });
  return Promise.race([work, limit]).finally(() => clearTimeout(timer));
}
