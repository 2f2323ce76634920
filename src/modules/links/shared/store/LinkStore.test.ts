/*
 * Exercises the store through its public actions, reading the state back after each one. The tests
 * share one store, which is refilled before each of them with link 1 and collection 2 holding
 * member 3, and only link 1 has been notified.
 */
import type { Link } from '../Link';
import { LinkStore } from './LinkStore';

const link = (id: number, fields: Partial<Link> = {}) =>
  ({ id, title: `Link ${id}`, url: `https://example.com/${id}`, children: [], ...fields }) as Link;
/**
 * Call this anew for each read, because changes replace the `links` map.
 */
const store = LinkStore.getState;
const NOTIFIED = { notificationSentDate: '2026-12-01', recipientCount: 12 };

beforeEach(() => {
  // Emptying the store first drops the old links, whose notification data `setLinks` would
  // otherwise carry over.
  store().setLinks([]);
  store().setLinks([link(1), link(2, { children: [link(3)] })]);
  store().setAllLinksNotificationData([{ linkId: '1', createdAt: '2026-12-01', recipientCount: 12 }]);
});

test('a changed link keeps its notification data while its URL is the same', () => {
  expect(store().getLink(1)).toMatchObject(NOTIFIED);
  store().updateLink(link(1, { title: 'New' }));
  expect(store().getLink(1)).toMatchObject({ title: 'New', ...NOTIFIED });
  store().setLinks([link(1, { title: 'Newer' }), link(2)]);
  expect(store().getLink(1)).toMatchObject({ title: 'Newer', ...NOTIFIED });
  store().updateLink(link(1, { url: 'https://example.com/other' }));
  expect(store().getHasLinkSentNotification(1)).toBe(false);
});

test('setLinks keeps the identity of unchanged links, and resets the notification data of a new URL', () => {
  // The same object must be passed both times: the store compares the incoming link by identity,
  // not by content.
  const unchanged = link(2);
  store().setLinks([link(1), unchanged]);
  const stored = store().getLink(2);
  store().setLinks([link(1, { url: 'https://example.com/other' }), unchanged]);
  expect(store().getLink(2)).toBe(stored);
  expect(store().getHasLinkSentNotification(1)).toBe(false);
});

test('members keep their notification data when their collection changes', () => {
  store().setLinkNotificationSentDate({ linkId: 3, createdAt: '2026-12-02' });
  store().updateLink(link(2, { title: 'New', children: [link(3)] }));
  expect(store().getHasLinkSentNotification(3)).toBe(true);
});

test('members are updated inside their collection, and unknown links are ignored', () => {
  store().updateLink(link(3, { title: 'New' }));
  // Link 4 is neither top-level nor a member, so nothing is added.
  store().updateLink(link(4));
  expect([...store().links.keys()]).toEqual([1, 2]);
  expect(store().getLink(2)?.children).toEqual([expect.objectContaining({ id: 3, title: 'New' })]);
  store().deleteLink(3);
  expect(store().getLink(3)).toBeUndefined();
});

test('links without an id get a temporary one', () => {
  const unsaved = { ...link(9), id: undefined };
  store().addLink(unsaved);
  store().addLink(unsaved);
  // Skips links 1 and 2. The counter isn't reset between tests, so -1 and -2 hold only while no
  // earlier test adds a link without an id.
  expect([...store().links.keys()].slice(2)).toEqual([-1, -2]);
});
