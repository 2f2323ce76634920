/*
 * Plays the client's part in both kinds of upload: ask the API for a URL, send the bytes there,
 * then fetch the resulting location. Both tests share one service and one signed-in user, but each
 * begins its own upload.
 */
import { createService } from '../../service.ts';
import { DEFAULT_ORIGIN, settingsFor } from '../../settings.ts';

const service = createService();
const { accessToken } = service.controls.signIn({ user: 'maya@example.com' });

async function graphql(field: string, input: object, selection: string) {
  // The input type follows from the field name: getPresignedUpload takes GetPresignedUploadInput!.
  const type = `${field.charAt(0).toUpperCase()}${field.slice(1)}Input!`;
  const response = await service.fetch(settingsFor(DEFAULT_ORIGIN).MESH_URI, {
    method: 'POST',
    headers: { 'content-type': 'application/json', authorization: `Bearer ${accessToken}` },
    body: JSON.stringify({
      query: `query Storage($input: ${type}) { data: ${field}(input: $input) { ${selection} } }`,
      variables: { input },
    }),
  });
  const { data, errors } = await response.json();
  // The alias in the query puts any field's result under data.data. An error comes back as its
  // code instead of being thrown, so a test can compare it like a result.
  return errors ? { code: errors[0].extensions.code } : data.data;
}

const contentOf = async (location: string) => {
  const response = await service.fetch(location);
  return [response.headers.get('content-type'), await response.text()];
};

// The space and question mark in the name check that the location is encoded: a bare ? would begin
// a query string.
it('serves a form upload at the location that came with the presigned URL', async () => {
  const { fields, presignedUrl, location } = await graphql(
    'getPresignedUpload',
    { name: 'my photo?.txt', type: 'text/plain' },
    'fields presignedUrl location',
  );
  // The returned fields go into the form unchanged, since they tell storage which upload the file
  // belongs to.
  const members = [
    ...Object.entries(fields).map(([name, value]) => `name="${name}"\r\n\r\n${String(value)}`),
    'name="file"; filename="a.txt"\r\n\r\nhello',
  ];
  // The body is written by hand, so its delimiter must match the boundary named in the header, and
  // the last one needs the two closing dashes.
  const response = await service.fetch(presignedUrl, {
    method: 'POST',
    headers: { 'content-type': 'multipart/form-data; boundary=cut' },
    body: `${members.map((member) => `--cut\r\nContent-Disposition: form-data; ${member}\r\n`).join('')}--cut--\r\n`,
  });
  expect(response.status).toBe(204);
  expect(await contentOf(location)).toEqual(['text/plain', 'hello']);
});

it('joins the parts of a multipart upload in order, and refuses a wrong ETag', async () => {
  const { uploadId, filename } = await graphql(
    'createMultipartUpload',
    { name: 'long.json', type: 'application/json' },
    'uploadId filename',
  );
  const parts = [];
  for (const [index, body] of ['[1,', '2]'].entries()) {
    // Parts are numbered from 1, the index from 0.
    const PartNumber = index + 1;
    const { presignedUrl } = await graphql(
      'getPresignedPartUpload',
      { name: filename, type: 'application/json', uploadId, partNumber: PartNumber },
      'presignedUrl',
    );
    const response = await service.fetch(presignedUrl, { method: 'PUT', body });
    // Completing the upload needs the tag that storage returned for this very part.
    parts.push({ PartNumber, ETag: response.headers.get('etag') });
  }
  const complete = (confirmed: object[]) =>
    graphql('completeMultipartUpload', { name: filename, uploadId, parts: confirmed }, 'location');
  // The refusal must leave the upload open, because the next line completes the same uploadId.
  expect(await complete([{ PartNumber: 1, ETag: 'other' }])).toEqual({ code: 'BAD_USER_INPUT' });
  expect(await contentOf((await complete(parts)).location)).toEqual(['application/json', '[1,2]']);
});
