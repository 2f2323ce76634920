/*
 * Tracks events through the real publishers and checks the requests that reach a test service at
 * the ingress and Amplitude endpoints. Tests that track events stop the clock and then move it
 * with `advance`, since tracking returns before anything is sent. Session and queue are module
 * state that outlives a test; `beforeEach` resets just the service.
 */
import {
  addEventListener as listenToNetwork,
  fetch as readNetworkState,
  NetInfoStateType,
  type NetInfoState,
} from '@react-native-community/netinfo';
import { AppState } from 'react-native';
import { UserStore } from '@/core/user/UserStore';
import { signedInUser, startService } from '@test/service';
import { sendToAmplitude } from './AmplitudePublisher';
import { gatherEventContext } from './EventContext';
import { EventTracking } from './EventTracking';
import { SchemaEventTracking } from './SchemaEventTracking';

const INGRESS = 'POST /sink/ingress';
const AMPLITUDE = 'POST /sink/amplitude';
const MINUTE = 60_000;
const offline: NetInfoState = {
  type: NetInfoStateType.none,
  isConnected: false,
  isInternetReachable: false,
  details: null,
};

const service = startService();
const sentTo = (operation: string) => service.controls.sent({ operation }).map(({ body }) => body);
/**
 * The real `setImmediate`, `nextTick` and `queueMicrotask` let promises and responses proceed
 * while dates and timeouts stand still.
 */
const stopClock = () => jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });

/** Advances the fake timers and lets the resulting requests finish. */
async function advance(milliseconds: number) {
  await jest.advanceTimersByTimeAsync(milliseconds);
  // Tracking awaits several steps in a row, such as context, network state and request, so it gets
  // many turns of the event loop.
  for (let turn = 0; turn < 20; turn += 1) await new Promise(setImmediate);
}

beforeEach(() => service.controls.reset());
afterEach(() => jest.useRealTimers());

test('both destinations get the same context, as it was when the event was tracked', async () => {
  const user = await signedInUser(service);
  const { id, uuid } = user.selectedAccount ?? {};
  stopClock();
  UserStore.setState({ user });
  SchemaEventTracking.trackEvent('ModalViewed', { modal: { modalTitle: 'Try Tavrel' } });
  // The sign-out comes before the first event's context is complete, so the test fails if the user
  // is read too late.
  UserStore.setState({ user: null });
  EventTracking.trackEvent('ShopOnboardingViewed');
  await advance(0);

  expect(sentTo(INGRESS)).toMatchObject([
    { eventType: 'ModalViewed', version: '1-0-1', context: { user: { uuid: user.uuid }, profile: { uuid } } },
    { eventType: 'ShopOnboardingViewed', eventPayload: { account: {}, data: {} }, corvessa: {} },
  ]);
  expect(sentTo(AMPLITUDE)).toMatchObject([
    { events: [{ event_type: '$identify', user_id: user.uuid }, { user_properties: { profile_id: id } }] },
    { events: [{}, { event_type: 'ShopOnboardingViewed', groups: {} }] },
  ]);
  // `toMatchObject` ignores extra properties, so the absence of the old user needs its own check.
  expect(JSON.stringify([sentTo(INGRESS)[1], sentTo(AMPLITUDE)[1]])).not.toContain(user.uuid);
});

test('a session ends half an hour after its last event, and the next one begins with its first', async () => {
  stopClock();
  const track = async () => {
    EventTracking.trackEvent('ScreenViewed');
    await advance(0);
  };
  // Outlasts any session that an earlier test left in memory.
  await advance(31 * MINUTE);
  const start = Date.now();
  await track();
  // Exactly at the expiry the session still holds, and this event moves the expiry another 30
  // minutes on.
  await advance(30 * MINUTE);
  await track();
  // One millisecond past the expiry is enough for a new session.
  await advance(30 * MINUTE + 1);
  const nextStart = Date.now();
  await track();

  // The identify record has no `session_id`, so the match comes from the event record.
  const sent = sentTo(AMPLITUDE).map((body) => /"session_id":(\d+)/.exec(JSON.stringify(body))?.[1]);
  expect(sent).toEqual([start, start, nextStart].map(String));
});

test('a failing Amplitude is tried five times and a failing ingress once, without throwing', async () => {
  stopClock();
  // Nine refusals exceed the five attempts, so none of them can succeed.
  service.controls.refuse({ operation: AMPLITUDE, status: 500, times: 9 });
  service.controls.refuse({ operation: INGRESS, status: 404 });
  EventTracking.trackEvent('ScreenViewed');
  await advance(0);
  const attempts = [sentTo(AMPLITUDE).length];
  for (const wait of [1000, 3000, 9000, 27_000, 81_000]) {
    await advance(wait);
    attempts.push(sentTo(AMPLITUDE).length);
  }
  // The first attempt is immediate and the first four waits add one each; the fifth wait brings
  // only the final log.
  expect(attempts).toEqual([1, 2, 3, 4, 5, 5]);
  expect(sentTo(INGRESS)).toHaveLength(1);
});

describe('events tracked offline', () => {
  const listenToAppState = jest.spyOn(AppState, 'addEventListener');
  beforeAll(() => {
    EventTracking.initialise();
    EventTracking.initialise();
  });

  test.each([
    ['the app returns to the foreground', () => listenToAppState.mock.calls[0]?.[1]('active')],
    ['the connection returns', async () => jest.mocked(listenToNetwork).mock.calls[0]?.[0](await readNetworkState())],
  ])('are sent once when %s', async (_when, trigger) => {
    expect(listenToAppState).toHaveBeenCalledTimes(1);
    stopClock();
    // Applies to one read, the check made while tracking; the flush reads the state anew.
    jest.mocked(readNetworkState).mockResolvedValueOnce(offline);
    EventTracking.trackEvent('AdminLinkAppAdded');
    await advance(0);
    expect(sentTo(INGRESS)).toEqual([]);

    // The second trigger finds an empty queue, so it must not send the event again.
    for (const _ of ['first', 'second']) {
      await trigger();
      await advance(0);
    }
    expect(sentTo(INGRESS)).toMatchObject([{ eventType: 'AdminLinkAppAdded' }]);
  });
});

test("insert_id is the payload's id, and absent without one", async () => {
  const time = new Date();
  const event = { eventType: 'Event', time, context: await gatherEventContext(time) };
  await sendToAmplitude('key', { ...event, eventPayload: { id: 'first' } });
  await sendToAmplitude('key', { ...event, eventPayload: {} });
  const [withId, withoutId] = sentTo(AMPLITUDE);
  expect(withId).toHaveProperty('events.1.insert_id', 'first');
  // `JSON.stringify` drops the undefined id.
  expect(withoutId).not.toHaveProperty('events.1.insert_id');
});
