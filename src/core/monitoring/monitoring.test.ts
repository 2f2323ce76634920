/*
 * Checks what leaves the app for monitoring, by looking at the requests that the test service
 * received rather than at calls to a mock. Most tests pass an action to `sentBy` and compare the
 * returned bodies, which covers the cleaning of messages on the way. The forced crash and the
 * parsing of settings send nothing that is compared, so those tests call the code directly.
 */
import { startService } from '@test/service';
import { Environment } from '../settings/Environment';
import { parseEnvironment } from '../settings/parseEnvironment';
import { CrashReporting, ErrorCodes } from './CrashReporting';
import { getLogger } from './Logger';

/** Runs the action and returns what monitoring received. */
async function sentBy(action: () => void) {
  // A fresh service for each call, started before the action so that it is there to receive the
  // reports.
  const { controls } = startService();
  action();
  // Reports go out asynchronously, so one turn of the event loop passes before the received
  // requests are read.
  await new Promise(setImmediate);
  return controls.sent({ operation: 'POST /sink/monitoring' }).map(({ body }) => body);
}

test('errors are reported with their context; other thrown values are ignored', async () => {
  const tags = { error_code: ErrorCodes.LinksListLoadFailure };
  const sent = await sentBy(() => {
    CrashReporting.captureError('a text');
    CrashReporting.captureError(new Error('no list'), { tags });
    getLogger().error('useLinks', new Error('no list'));
  });
  // An array must match in length too, so these two entries also prove that the plain text 'a
  // text' sent nothing.
  expect(sent).toMatchObject([
    { kind: 'error', message: 'no list', context: { tags: { error_code: 1001 } } },
    { kind: 'log', level: 'error', message: 'useLinks', context: { error: { message: 'no list' } } },
  ]);
});

test('no report repeats what was sent', async () => {
  // The value 4711 occurs twice here: as the rejected input and in a URL's query. `describeError`
  // first cuts the query, then everything after "got invalid value".
  const error = new Error(
    'Variable "$gate" got invalid value "4711" at "gate.code"; see https://a.example/b?token=4711',
  );
  const sent = await sentBy(() => {
    CrashReporting.captureError(error);
    getLogger().error('setGate', error);
    CrashReporting.captureError(new Error('No response from https://a.example/b?token=4711'));
    CrashReporting.captureError(new Error('No app opens mailto:4711@a.example or tel:4711'));
  });
  expect(sent).toHaveLength(4);
  const messages = ['No response from https://a.example/b', 'No app opens mailto: or tel:'];
  // The empty objects match any report; the first two are covered by the search for 4711 below,
  // which also reaches stacks and context.
  expect(sent).toMatchObject([{}, {}, ...messages.map((message) => ({ message }))]);
  expect(JSON.stringify(sent)).not.toContain('4711');
});

test('the monitored user is the selected account', async () => {
  const sent = await sentBy(() => {
    CrashReporting.setUser({ selectedAccount: { id: 42, uuid: 'account' } });
    CrashReporting.setUser(null);
  });
  expect(sent).toMatchObject([{ user: { id: '42', uuid: 'account' } }, { user: null }]);
});

test('a forced crash reaches the crash reports, past every handler of the app', () => {
  jest.useFakeTimers();
  CrashReporting.forceCrash();
  // The error surfaces only when the timers run, so a try/catch around `forceCrash` would not see
  // it.
  expect(() => jest.runAllTimers()).toThrow('Test crash');
  jest.useRealTimers();
});

test('a setting that the build lacks is reported at every read', async () => {
  const sent = await sentBy(() => {
    // Only UNSET is reported, once per read: MESH_URI has a value, and '$$typeof' is exempt.
    for (const name of ['MESH_URI', '$$typeof', 'UNSET', 'UNSET']) Reflect.get(Environment, name);
  });
  const report = { kind: 'error', message: 'Environment variable UNSET not found' };
  expect(sent).toMatchObject([report, report]);
});

test("static values override a build's, and a developer's host replaces the shared one in the listed settings", () => {
  const shared = 'https://qa.example/api';
  // LISTED and OTHER start out equal, so the difference in the result comes from `prefixedKeys`
  // alone.
  const variableValues = { CV_PREFIX: 'ada', QA_HOST: 'qa.example', LISTED: shared, OTHER: shared, FIXED: 'build' };
  expect(parseEnvironment({ variableValues, staticValues: { FIXED: 'app' }, prefixedKeys: ['LISTED'] })).toMatchObject({
    LISTED: 'https://ada.qa.example/api',
    OTHER: shared,
    FIXED: 'app',
  });
});
