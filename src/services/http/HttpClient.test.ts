/*
 * Sends requests through `HttpClient` to a test service that can refuse, drop or hold them, and
 * collects the toasts in an array. The table pairs each fault with the toast it should leave,
 * while the request must reject in every row. The later tests cover a body that can't be
 * serialized, the timeout, and how URLs and bodies are converted.
 */
import { registerToastLayer, type ToastOptions } from '@/core/handles/toast';
import { Environment } from '@/core/settings/Environment';
import { startService } from '@test/service';
import { HttpClient, type HttpRequest } from './HttpClient';

const standard = 'Oops! Something went wrong. Please try again later';
/**
 * The base URL picks the handler: a failure here can show the service's own `message`, one of
 * `other` gets the standard text.
 */
const linkInfo = { baseURL: Environment.LINK_INFO_ENDPOINT, url: '/metadata' };
const other = { baseURL: Environment.PROFILE_ENDPOINT, url: 'validate/email' };

let service: ReturnType<typeof startService>;
let toasts: ToastOptions[];

beforeEach(() => {
  service = startService();
  toasts = [];
  registerToastLayer({ show: (toast) => toasts.push(toast), hide: () => undefined });
});

type Case = [
  name: string,
  request: HttpRequest,
  fault: { status?: number; body?: unknown; network?: true },
  toast?: string,
];

test.each<Case>([
  ['a refusal', other, { status: 404 }, standard],
  ['a refusal that the caller handles', { ...other, manualErrorHandlerFor: [404] }, { status: 404 }, ''],
  [
    'another refusal than the one that the caller handles',
    { ...other, manualErrorHandlerFor: [404] },
    { status: 500 },
    standard,
  ],
  ['no response', other, { network: true }, standard],
  ['no response, which the caller handles as 0', { ...other, manualErrorHandlerFor: [0] }, { network: true }, ''],
  ['any failure, handled by the caller', { ...other, skipAllErrorHandling: true }, { network: true }, ''],
  [
    'an error message of the link service',
    linkInfo,
    { status: 400, body: { message: 'No such page' } },
    'No such page',
  ],
  ['an empty message of the link service', linkInfo, { status: 400, body: { message: '' } }, standard],
])('rejects on %s, with the right toast or none', async (_, request, fault, message) => {
  service.controls.refuse({ operation: '*', ...fault });
  // For a network fault `fault.status` is undefined, so the error must then carry no response.
  await expect(HttpClient.request(request)).rejects.toMatchObject({
    response: fault.status && { status: fault.status },
  });
  expect(toasts.map((toast) => toast.message)).toEqual(message ? [message] : []);
});

// `JSON.stringify` throws before anything is sent, so the error is no `HttpFailure`, and the toast
// is shown before `manualErrorHandlerFor` is looked at.
test('a request that cannot be built shows a toast, even if the caller handles every status', async () => {
  const circular: Record<string, unknown> = {};
  circular.self = circular;
  await expect(HttpClient.request({ ...other, data: circular, manualErrorHandlerFor: ['ALL'] })).rejects.toThrow(
    'circular',
  );
  expect(toasts).toHaveLength(1);
});

// The service never answers in time, so the abort after 10 ms ends the request, and the aborted
// signal makes the kind `timeout` rather than `offline`.
test('aborts after the timeout', async () => {
  service.controls.hold({ operation: '*' });
  const request = { ...other, timeout: 10, timeoutErrorMessage: 'too slow', skipAllErrorHandling: true };
  await expect(HttpClient.request(request)).rejects.toMatchObject({ kind: 'timeout', message: 'too slow' });
});

test('sends the query encoded, and reads JSON and plain text', async () => {
  const { LOCAL_SERVICE } = Environment as { LOCAL_SERVICE?: string };
  const { data } = await HttpClient.request({
    baseURL: `${LOCAL_SERVICE}/`,
    url: '/ip',
    params: { url: 'a b&c', none: undefined },
  });
  // Not valid JSON, so the text comes back as it is, with its line break.
  expect(data).toBe('203.0.113.7\n');
  // Without encoding, the `&` would end the value at `a b`.
  expect(service.controls.sent().at(-1)).toMatchObject({ query: { url: 'a b&c' } });
});
