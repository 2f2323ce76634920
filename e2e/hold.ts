import type { Page, Route } from '@playwright/test';
import { serviceAddress } from './server/addresses.ts';

export type Held = {
  /** Once the app has sent it. */
  sent: Promise<void>;
  /** Lets it go on, and waits until the app has drawn the answer. */
  release: () => Promise<void>;
};

/**
 * Keeps back the next request of an operation, or the answer to it. In this page only: the service's own `release`
 * would free those of every journey.
 */
export async function hold(page: Page, operation: string, what: 'request' | 'answer' = 'request'): Promise<Held> {
  const [sent, released, answered] = [signal(), signal(), signal()];
  let isTaken = false;
  await page.route(`${serviceAddress}/graphql`, async (route: Route) => {
    if (isTaken || route.request().postDataJSON()?.operationName !== operation) return route.fallback();
    isTaken = true;
    const early = what === 'answer' ? await route.fetch() : undefined;
    sent.resolve();
    await released.promise;
    await route.fulfill({ response: early ?? (await route.fetch()) });
    await (await route.request().response())?.finished();
    answered.resolve();
  });
  return {
    sent: sent.promise,
    async release() {
      released.resolve();
      await answered.promise;
      await frames(page, 5);
    },
  };
}

const signal = () => Promise.withResolvers<void>();

export const frames = (page: Page, count: number): Promise<void> =>
  page.evaluate(async (left) => {
    for (; left > 0; left -= 1) await new Promise(requestAnimationFrame);
  }, count);
