import { expect, type Page, type Request } from '@playwright/test';
import { frames } from './hold.ts';

type Changes = { sent: number; ended: number };

const changesOf = new WeakMap<Page, Changes>();

export function watchChanges(page: Page): void {
  const changes: Changes = { sent: 0, ended: 0 };
  changesOf.set(page, changes);
  const count = (counter: keyof Changes) => (request: Request) => {
    if (request.postData()?.includes('"query":"mutation')) changes[counter] += 1;
  };
  page.on('request', count('sent')).on('requestfinished', count('ended')).on('requestfailed', count('ended'));
}

/**
 * Waits until every mutation has its response and no further one is sent. Call it before a reload: the app shows a
 * change before it is saved, and the reload would cut its request off.
 */
export async function saved(page: Page): Promise<void> {
  const changes = changesOf.get(page);
  if (!changes) throw new Error('Not the page of a journey');
  await expect(async () => {
    const before = changes.sent;
    const wasIdle = changes.ended === before;
    await frames(page, 10);
    expect(wasIdle && changes.sent === before).toBe(true);
  }).toPass({ intervals: [0] });
}
