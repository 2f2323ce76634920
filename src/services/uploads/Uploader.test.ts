/*
 * Runs the uploader against the test service and checks what gets stored, which callbacks fire in
 * which order, and which requests reach the gateway. The service is started afresh and signed in
 * to before each test, and faults are set on its controls before the upload begins. Tests of
 * hanging requests swap in fake timers once sign-in is done, and go back to real ones before they
 * await the result.
 */
import { installFormRequests } from '@test/formRequests';
import { signIn, startService } from '@test/service';
import { EmptyResponse } from '../graphql/emptyResponse';
import { authorizedFetch } from './authorizedFetch';
import { sanitizeFilename } from './sanitizeFilename';
import { MIN_PART_SIZE, Uploader, type UploadFile } from './Uploader';

installFormRequests();

let service: ReturnType<typeof startService>;
beforeEach(async () => {
  service = startService();
  await signIn(service);
});

/** Uploads a file and records the callbacks, in order. */
async function upload(file: UploadFile) {
  const events: unknown[] = [];
  const record = (name: string) => () => void events.push(name);
  const uploader = new Uploader({
    clientOptions: { authorisedFetch: authorizedFetch },
    onStart: record('start'),
    onStartUpload: record('startUpload'),
    // Rounded because the share of a part is rarely a whole percentage.
    onProgress: ({ totalPercent, totalBytes }) => void events.push([Math.round(totalPercent), totalBytes]),
    onFinishedUpload: record('finishedUpload'),
    onFailure: record('failure'),
    onFinished: record('finished'),
  });
  return { events, ...(await uploader.upload(file)) };
}

/**
 * The # in the name is there to be removed: the gateway should see "a 1.pdf".
 */
const memoryFile = (size: number) => ({
  bytes: new Uint8Array(size).fill(7),
  name: 'a #1.pdf',
  type: 'application/pdf',
});
const stored = async (location = '') => new Uint8Array(await (await fetch(location)).arrayBuffer());
const calls = (operation: string) => service.controls.sent({ operation });

test('sends a small file whole, with its progress, under a name that is safe', async () => {
  const { events, location } = await upload(memoryFile(20));
  expect(await stored(location)).toEqual(new Uint8Array(20).fill(7));
  // A whole file reports the bytes of the form request, not of the file, so the simulated
  // request's steps of 50 and 100 appear here although the file has 20 bytes.
  expect(events).toEqual(['start', 'startUpload', [50, 50], [100, 100], 'finishedUpload', 'finished']);
  expect(calls('GetPresignedUpload')).toMatchObject([
    { body: { input: { name: 'a 1.pdf' } }, user: 'maya@example.com' },
  ]);
});

test('sends a large file in parts, one after the other', async () => {
  // One byte over the minimum makes two parts, of 5,242,880 bytes and 1 byte.
  const size = MIN_PART_SIZE + 1;
  const { events, location } = await upload(memoryFile(size));
  expect((await stored(location)).byteLength).toBe(size);
  // The first part is 5,242,880 of 5,242,881 bytes, about 99.99998%, which the helper rounds to
  // 100.
  expect(events).toEqual(['start', 'startUpload', [100, MIN_PART_SIZE], [100, size], 'finishedUpload', 'finished']);
});

// Columns: title, operation to break, fault, file size, last events, expected abort requests.
// MIN_PART_SIZE itself already takes the multipart path. Only the completion case has an upload id
// by the time it fails, so only that one has something to abort.
test.each([
  ['the gateway refuses', 'GetPresignedUpload', { status: 500 }, 20, ['start', 'failure', 'finished'], 0],
  ['the storage refuses a form', 'POST /storage/forms', { status: 403 }, 20, ['failure', 'finished'], 0],
  [
    'the connection to the storage breaks',
    'POST /storage/forms',
    { network: true as const },
    20,
    ['failure', 'finished'],
    0,
  ],
  [
    'a multipart upload cannot be created',
    'CreateMultipartUpload',
    { status: 500 },
    MIN_PART_SIZE,
    ['failure', 'finished'],
    0,
  ],
  [
    'a multipart upload cannot be completed',
    'CompleteMultipartUpload',
    { status: 500 },
    MIN_PART_SIZE,
    ['failure', 'finished'],
    1,
  ],
])('gives no location when %s, and aborts what it started', async (_, operation, fault, size, end, aborts) => {
  service.controls.refuse({ operation, ...fault });
  const { events, location } = await upload(memoryFile(size));
  expect(location).toBeUndefined();
  // Compares just the tail, so cases differ in strictness: with "start" right before "failure",
  // the first one also proves that onStartUpload didn't fire.
  expect(events.slice(-end.length)).toEqual(end);
  expect(calls('AbortMultipartUpload')).toHaveLength(aborts);
});

test.each([
  ['refuses', async () => new Response(null, { status: 403 })],
  ['never responds to', () => new Promise<never>(() => undefined)],
])('a part that the storage %s ends the upload', async (_, respond) => {
  const toStorage = globalThis.fetch;
  const storage = jest.fn(respond);
  // Parts are the only PUT requests, so the gateway's POST requests still reach the test service.
  globalThis.fetch = (input, init) => (init?.method === 'PUT' ? storage() : toStorage(input, init));
  // Installed before the upload starts, so that its timeouts are fake. setImmediate and nextTick
  // stay real, as the loop below needs them to let pending work go on.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });
  const uploading = upload(memoryFile(MIN_PART_SIZE));
  // The clock may only move once the part is being sent; earlier, it would run out the gateway
  // requests' timeouts instead.
  while (storage.mock.calls.length === 0) await new Promise(setImmediate);
  // As long as the uploader waits for a part.
  await jest.advanceTimersByTimeAsync(300_000);
  jest.useRealTimers();
  expect((await uploading).location).toBeUndefined();
  expect(calls('AbortMultipartUpload')).toHaveLength(1);
});

test.each(['GetPresignedUpload', 'POST /storage/forms'])('%s fails the upload when it hangs', async (operation) => {
  service.controls.hold({ operation });
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });
  const upload = new Uploader({ clientOptions: { authorisedFetch: authorizedFetch } }).upload(memoryFile(20));
  while (calls(operation).length === 0) await new Promise(setImmediate);
  // Well past the 30 seconds that a gateway request gets.
  await jest.advanceTimersByTimeAsync(60_000);
  jest.useRealTimers();
  expect((await upload).location).toBeUndefined();
});

test('fetches a stored file back, and has external ones copied', async () => {
  const { location = '' } = await upload(memoryFile(3));
  const uploader = new Uploader({ clientOptions: { authorisedFetch: authorizedFetch } });
  // The name comes back sanitized, as it was stored, while bytes and type are unchanged.
  expect(await uploader.fileFromUrl(location)).toEqual({ ...memoryFile(3), name: 'a 1.pdf' });
  await expect(uploader.uploadFromUrl('ftp://example.com/a.png')).rejects.toMatchObject({ kind: 'refused' });
});

test.each([null, {}, { data: null }])('a response with the data %j is a failure', async (data) => {
  // With status 200 and no errors, only the check for missing data is left to reject these.
  service.controls.refuse({ operation: 'GetBufferFromUrl', status: 200, body: { data } });
  const uploader = new Uploader({ clientOptions: { authorisedFetch: authorizedFetch } });
  await expect(uploader.fileFromUrl('https://example.com/a.png')).rejects.toThrow(EmptyResponse);
});

test('only unsafe characters are removed from a file name', () => {
  // Brackets, # and % go, as do the leading slashes; spaces and parentheses stay.
  expect(sanitizeFilename('//my photo (1)[#%].jpg')).toBe('my photo (1).jpg');
});
