import type { Page, Request } from '@playwright/test';
import { operationOf } from '../service/base/requests.ts';
import { serviceUrl } from './server/urls.ts';

export type Held = {
  /** Resolves once the app has sent the request. */
  sent: Promise<void>;
  /** Lets it through, and waits until the app has rendered the response. */
  release: () => Promise<void>;
};

/**
 * Holds back the next request of an operation, or only its response. `operation` is named as in the service's controls:
 * a GraphQL operation at any endpoint ("GetUser"), or a method and path ("PUT /rest/account/7").
 *
 * It affects this page only, whereas the service's own `release` would free the requests of every journey.
 */
export async function hold(page: Page, operation: string, what: 'request' | 'response' = 'request'): Promise<Held> {
  const [sent, released, finished] = [signal(), signal(), signal()];
  let isTaken = false;
  await page.route(`${serviceUrl}/**`, async (route, request) => {
    if (isTaken || operationNameOf(request) !== operation) return route.fallback();
    isTaken = true;
    const early = what === 'response' ? await route.fetch() : undefined;
    sent.resolve();
    await released.promise;
    await route.fulfill({ response: early ?? (await route.fetch()) });
    await (await request.response())?.finished();
    finished.resolve();
  });
  return {
    sent: sent.promise,
    async release() {
      released.resolve();
      await finished.promise;
      await frames(page, 5);
    },
  };
}

function operationNameOf(request: Request): string {
  const isJson = request.headers()['content-type']?.includes('json');
  return operationOf(request.method(), new URL(request.url()).pathname, isJson ? request.postDataJSON() : undefined);
}

const signal = () => Promise.withResolvers<void>();

export const frames = (page: Page, count: number): Promise<void> =>
  page.evaluate(async (left) => {
    for (; left > 0; left -= 1) await new Promise(requestAnimationFrame);
  }, count);
