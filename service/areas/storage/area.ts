/*
 * Offers uploads in two ways, and serves the files. For a form upload, the API begins an upload
 * and hands out its id, which comes back with the form. For a multipart upload, the client begins,
 * puts each part at its own URL, and completes with the tags it received. Every step goes through
 * the world's store, so the API and the storage routes see the same files, and locationOf gives
 * the address at which a stored file can be fetched.
 */
import type { Area } from '../../base/area.ts';
import type { Call } from '../../base/call.ts';
import { invalid } from '../../base/refusal.ts';
import { redirect } from '../../base/responses.ts';
import type { World } from '../../base/world.ts';
import { storeOf } from './store.ts';

type Input<Fields> = { input: Fields };
type NamedFile = { name: string; type: string };
type ConfirmedPart = { PartNumber: number; ETag?: string | null };

const FILES = '/storage/files/';
/**
 * Encoding keeps a name like 'my photo?.txt' in one piece, as my%20photo%3F.txt. readFile undoes
 * it.
 */
const locationOf = (world: World, filename: string) => `${world.origin}${FILES}${encodeURIComponent(filename)}`;

/** Uploads go directly to storage, through presigned URLs from the API. */
export const storage: Area = {
  queries: {
    // The upload id travels as the form's policy field; the forms route reads it from there to
    // find this upload again. The location is known before any bytes arrive.
    getPresignedUpload: ({ input: { name, type } }: Input<NamedFile>, { world }) => {
      const { uploadId, filename } = storeOf(world).begin(name, type);
      return {
        filename,
        location: locationOf(world, filename),
        presignedUrl: `${world.origin}/storage/forms`,
        fields: { key: filename, 'Content-Type': type, policy: uploadId },
      };
    },
    createMultipartUpload: ({ input: { name, type } }: Input<NamedFile>, { world }) => storeOf(world).begin(name, type),
    // Only builds the URL, without asking the store about the id; the part's number is carried in
    // the path.
    getPresignedPartUpload: (
      { input: { uploadId, partNumber } }: Input<{ uploadId: string; partNumber: number }>,
      { world },
    ) => ({
      presignedUrl: `${world.origin}/storage/parts/${uploadId}/${partNumber}`,
    }),
    completeMultipartUpload: ({ input }: Input<{ uploadId: string; parts: ConfirmedPart[] }>, { world }) => ({
      location: locationOf(world, storeOf(world).complete(input.uploadId, input.parts)),
    }),
    abortMultipartUpload: ({ input: { uploadId } }: Input<{ uploadId: string }>, { world }) => {
      storeOf(world).abort(uploadId);
      return { result: 'SUCCESS' };
    },
    uploadFromUrl: ({ input: { url } }: Input<{ url: string }>, { world }) => ({
      location: locationOf(world, storeOf(world).copy(url)),
    }),
    getBufferFromUrl: ({ input: { url } }: Input<{ url: string }>, { world }) => readFile(world, url),
  },
  routes: {
    'POST /storage/forms': async ({ world, request }) => {
      const form = await request.formData();
      const [policy] = form.getAll('policy');
      const [file] = form.getAll('file');
      // A missing field is undefined and a plain text field is a string, so both are refused as a
      // file. The policy, in turn, has to be text.
      if (typeof policy !== 'string' || !isFile(file)) throw invalid({ file: 'The form holds no file' });
      storeOf(world).put(policy, Buffer.from(await file.arrayBuffer()));
      return new Response(null, { status: 204 });
    },
    'PUT /storage/parts/:uploadId/:partNumber': async ({ world, request, params: { uploadId = '', partNumber } }) => {
      // The client must keep this tag and send it back in completeMultipartUpload.
      const tag = storeOf(world).putPart(uploadId, Number(partNumber), Buffer.from(await request.arrayBuffer()));
      return new Response(null, { status: 200, headers: { etag: tag } });
    },
    'GET /storage/files/*': (call) => sendFile(call),
  },
};

/**
 * Tests for the method that is needed instead of a class, which also narrows a form value to Blob.
 */
const isFile = (value: unknown): value is Blob => typeof value === 'object' && value !== null && 'arrayBuffer' in value;

function sendFile({ world, params: { rest = '' } }: Call): Response {
  const file = storeOf(world).read(rest);
  // Such a file has only its source address to offer, so the browser is sent there.
  if ('copiedFrom' in file) return redirect(file.copiedFrom);
  // Uploads are untrusted: opened as a page, a file must not run scripts with the service's origin.
  return new Response(file.bytes, {
    headers: { 'content-type': file.type, 'content-security-policy': 'sandbox', 'x-content-type-options': 'nosniff' },
  });
}

/** Reads from this storage only: the service makes no outgoing requests. */
function readFile(world: World, url: string) {
  const prefix = `${world.origin}${FILES}`;
  if (!url.startsWith(prefix)) throw invalid({ url: 'The local service can’t fetch external URLs' });
  const filename = decodeURIComponent(url.slice(prefix.length));
  const file = storeOf(world).read(filename);
  // A copied file lies at its source, and reading it would need an outgoing request.
  if ('copiedFrom' in file) throw invalid({ url: 'The local service can’t fetch external URLs' });
  // The name starts after the first underscore, so '12_my_photo.txt' gives 'my_photo.txt'. Without
  // an underscore indexOf gives -1, and the whole name is kept.
  return { buffer: file.bytes.toJSON(), type: file.type, name: filename.slice(filename.indexOf('_') + 1) };
}
