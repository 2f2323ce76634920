/*
 * Checks when the app asks for a store review: after certain interactions, published on the event
 * bus, or after enough app starts. Review requests are counted at the test service.
 */
import { EventBus, Events } from '@/core/eventBus';
import { AsyncStorage } from '@/core/storage/AsyncStorage';
import { AsyncStorageKeys } from '@/core/storage/AsyncStorageKeys';
import { startService } from '@test/service';
import { InAppInteractions } from './InAppInteractions';

let service: ReturnType<typeof startService>;
beforeEach(() => {
  service = startService();
});

const flushPromises = () => new Promise(setImmediate);
const reviews = () => service.controls.sent({ operation: 'POST /sink/store-review' }).length;

test('asks for a review once a page is made, shown and shared, and again at each later interaction', async () => {
  InAppInteractions.initialise();
  for (const linkId of [1, 2, 3]) EventBus.publish(Events.LinkCreated, { linkId });
  EventBus.publish(Events.CorvessaProfileShared);
  EventBus.publish(Events.AppearanceUpdated);
  await flushPromises();
  // Links, sharing and a new appearance aren't enough while the preview is missing.
  expect(reviews()).toBe(0);
  EventBus.publish(Events.CorvessaProfilePreviewed);
  await flushPromises();
  expect(reviews()).toBe(1);
  // The earlier interactions are still remembered, so one more event meets the criteria again.
  EventBus.publish(Events.LinkCreated, {});
  await flushPromises();
  expect(reviews()).toBe(2);
});

// "many" isn't a number and counts as 0, so this start is the first. After a stored "9" it is the
// tenth, which asks.
test.each([
  ['nothing', undefined, 1, 0],
  ['no number', 'many', 1, 0],
  ['nine starts', '9', 10, 1],
])('counts a start after %s, and asks from the tenth on, a little later', async (_, stored, starts, asked) => {
  if (stored === undefined) await AsyncStorage.removeItem(AsyncStorageKeys.AppStartUp);
  else await AsyncStorage.setItem(AsyncStorageKeys.AppStartUp, stored);
  // `setImmediate` stays real, so code that waits for it isn't stopped by the fake clock.
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  await InAppInteractions.storeAppStartup();
  // Together the two steps make 30 seconds: nothing may be asked after 29, and the request is due
  // with the last one.
  await jest.advanceTimersByTimeAsync(29_000);
  expect(reviews()).toBe(0);
  await jest.advanceTimersByTimeAsync(1000);
  jest.useRealTimers();
  await flushPromises();
  expect(reviews()).toBe(asked);
  expect(await AsyncStorage.getItem(AsyncStorageKeys.AppStartUp, '')).toBe(String(starts));
});
