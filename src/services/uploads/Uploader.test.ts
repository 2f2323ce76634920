import { installFormRequests } from '@test/formRequests';
import { signIn, startService } from '@test/service';
import { authorizedFetch } from './authorizedFetch';
import { sanitizeFilename } from './sanitizeFilename';
import { MIN_PART_SIZE, Uploader, type UploadFile } from './Uploader';

installFormRequests();

let service: ReturnType<typeof startService>;
beforeEach(async () => {
  service = startService();
  await signIn(service);
});

/** An upload with everything that its observers heard, in order. */
async function upload(file: UploadFile) {
  const heard: unknown[] = [];
  const hear = (name: string) => () => void heard.push(name);
  const uploader = new Uploader({
    clientOptions: { authorisedFetch: authorizedFetch },
    onStart: hear('start'),
    onStartUpload: hear('startUpload'),
    onProgress: ({ totalPercent, totalBytes }) => void heard.push([Math.round(totalPercent), totalBytes]),
    onFinishedUpload: hear('finishedUpload'),
    onFailure: hear('failure'),
    onFinished: hear('finished'),
  });
  return { heard, ...(await uploader.upload(file)) };
}

const memoryFile = (size: number) => ({
  bytes: new Uint8Array(size).fill(7),
  name: 'a #1.pdf',
  type: 'application/pdf',
});
const stored = async (location = '') => new Uint8Array(await (await fetch(location)).arrayBuffer());
const calls = (operation: string) => service.controls.sent({ operation });

test('sends a small file whole, with its progress, under a name that is safe', async () => {
  const { heard, location } = await upload(memoryFile(20));
  expect(await stored(location)).toEqual(new Uint8Array(20).fill(7));
  expect(heard).toEqual(['start', 'startUpload', [50, 50], [100, 100], 'finishedUpload', 'finished']);
  expect(calls('GetPresignedUpload')).toMatchObject([
    { body: { input: { name: 'a 1.pdf' } }, user: 'maya@example.com' },
  ]);
});

test('sends a large file in parts, one after the other', async () => {
  const size = MIN_PART_SIZE + 1;
  const { heard, location } = await upload(memoryFile(size));
  expect((await stored(location)).byteLength).toBe(size);
  expect(heard).toEqual(['start', 'startUpload', [100, MIN_PART_SIZE], [100, size], 'finishedUpload', 'finished']);
});

test.each([
  ['the gateway refuses', 'GetPresignedUpload', { status: 500 }, 20, ['start', 'failure', 'finished'], 0],
  ['the storage refuses a form', 'POST /storage/forms', { status: 403 }, 20, ['failure', 'finished'], 0],
  ['the storage breaks off', 'POST /storage/forms', { network: true as const }, 20, ['failure', 'finished'], 0],
  ['no upload in parts begins', 'CreateMultipartUpload', { status: 500 }, MIN_PART_SIZE, ['failure', 'finished'], 0],
  ['the parts are not joined', 'CompleteMultipartUpload', { status: 500 }, MIN_PART_SIZE, ['failure', 'finished'], 1],
])('gives no location when %s, and ends what it began', async (_, operation, fault, size, end, aborts) => {
  service.controls.refuse({ operation, ...fault });
  const { heard, location } = await upload(memoryFile(size));
  expect(location).toBeUndefined();
  expect(heard.slice(-end.length)).toEqual(end);
  expect(calls('AbortMultipartUpload')).toHaveLength(aborts);
});

test('a part that the storage refuses ends the upload', async () => {
  const toStorage = globalThis.fetch;
  globalThis.fetch = async (input, init) =>
    init?.method === 'PUT' ? new Response(null, { status: 403 }) : toStorage(input, init);
  expect((await upload(memoryFile(MIN_PART_SIZE))).location).toBeUndefined();
  expect(calls('AbortMultipartUpload')).toHaveLength(1);
});

test('fetches a stored file back, and has outside ones copied', async () => {
  const { location = '' } = await upload(memoryFile(3));
  const uploader = new Uploader({ clientOptions: { authorisedFetch: authorizedFetch } });
  expect(await uploader.fileFromUrl(location)).toEqual({ ...memoryFile(3), name: 'a 1.pdf' });
  await expect(uploader.uploadFromUrl('ftp://example.com/a.png')).rejects.toMatchObject({ kind: 'refused' });
});

test('a name keeps all but what is unsafe', () => {
  expect(sanitizeFilename('//my photo (1)[#%].jpg')).toBe('my photo (1).jpg');
});
