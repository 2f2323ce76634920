/*
 * Runs `Linking.openURL` against a mocked system opener, a toast layer that collects titles, and
 * the tracked events. Both lists keep growing from the good URLs to the bad ones.
 */
import { waitFor } from '@testing-library/react-native';
import { Linking as System } from 'react-native';
import { registerToastLayer } from '@/core/handles/toast';
import { startService } from '@test/service';
import { trackedEvents } from '@test/trackedEvents';
import { Linking } from './Linking';

/**
 * `openURL` returns before its outcome is known; this lets pending promise callbacks run first.
 */
const flushPromises = () => new Promise(setImmediate);

test('opens web, mail, phone, store and known apps; shows a toast when a URL is refused or fails to open', async () => {
  const service = startService();
  const opened: string[] = [];
  const toasts: unknown[] = [];
  registerToastLayer({ show: ({ title }) => toasts.push(title), hide: () => undefined });
  jest.spyOn(System, 'openURL').mockImplementation(async (url) => {
    if (url.includes('nobody')) throw new Error('nothing opens this');
    opened.push(url);
  });
  const good = [
    'https://corvessa.com/help',
    'MAILTO:help@corvessa.com',
    'tel:+1555',
    'market://details?id=a',
    'snapchat://',
  ];
  for (const url of good) Linking.openURL(url);
  await flushPromises();
  expect([opened, toasts]).toEqual([good, []]);
  // Analytics gets nobody's address or number.
  const tracked = ['https://corvessa.com/help', 'MAILTO:', 'tel:', 'market://details', 'snapchat://'];
  // Arrays must match in length and order, so each good URL is tracked exactly once.
  await waitFor(() =>
    expect(trackedEvents(service)).toMatchObject(tracked.map((url) => ({ interactionFeatures: { url } }))),
  );

  const bad = [
    'javascript:alert(1)',
    'file:///etc/passwd',
    'intent://x#Intent;end',
    'corvessa.com',
    '',
    'https://nobody',
  ];
  for (const url of bad) Linking.openURL(url);
  await flushPromises();
  // `opened` still equals `good`, so no bad URL got through, and each one gave its own toast.
  expect([opened, toasts]).toEqual([good, bad.map(() => expect.stringContaining("couldn't open that link"))]);
});
