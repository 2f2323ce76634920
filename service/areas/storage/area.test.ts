import { createService } from '../../service.ts';
import { DEFAULT_ORIGIN, settingsFor } from '../../settings.ts';

const service = createService();
const { accessToken } = service.controls.signIn({ user: 'maya@example.com' });

async function ask(field: string, input: object, selection: string) {
  const type = `${field.charAt(0).toUpperCase()}${field.slice(1)}Input!`;
  const answer = await service.fetch(settingsFor(DEFAULT_ORIGIN).MESH_URI, {
    method: 'POST',
    headers: { 'content-type': 'application/json', authorization: `Bearer ${accessToken}` },
    body: JSON.stringify({
      query: `query Ask($input: ${type}) { data: ${field}(input: $input) { ${selection} } }`,
      variables: { input },
    }),
  });
  const { data, errors } = await answer.json();
  return errors ? { code: errors[0].extensions.code } : data.data;
}

const contentOf = async (location: string) => {
  const answer = await service.fetch(location);
  return [answer.headers.get('content-type'), await answer.text()];
};

it('keeps a file that comes as a form, under the address that it gave out before', async () => {
  const { fields, presignedUrl, location } = await ask(
    'getPresignedUpload',
    { name: 'my photo?.txt', type: 'text/plain' },
    'fields presignedUrl location',
  );
  const members = [
    ...Object.entries(fields).map(([name, value]) => `name="${name}"\r\n\r\n${String(value)}`),
    'name="file"; filename="a.txt"\r\n\r\nhello',
  ];
  const answer = await service.fetch(presignedUrl, {
    method: 'POST',
    headers: { 'content-type': 'multipart/form-data; boundary=cut' },
    body: `${members.map((member) => `--cut\r\nContent-Disposition: form-data; ${member}\r\n`).join('')}--cut--\r\n`,
  });
  expect(answer.status).toBe(204);
  expect(await contentOf(location)).toEqual(['text/plain', 'hello']);
});

it('joins parts in their order, and only those that arrived as confirmed', async () => {
  const { uploadId, filename } = await ask(
    'createMultipartUpload',
    { name: 'long.json', type: 'application/json' },
    'uploadId filename',
  );
  const parts = [];
  for (const [index, body] of ['[1,', '2]'].entries()) {
    const PartNumber = index + 1;
    const { presignedUrl } = await ask(
      'getPresignedPartUpload',
      { name: filename, type: 'application/json', uploadId, partNumber: PartNumber },
      'presignedUrl',
    );
    const answer = await service.fetch(presignedUrl, { method: 'PUT', body });
    parts.push({ PartNumber, ETag: answer.headers.get('etag') });
  }
  const complete = (confirmed: object[]) =>
    ask('completeMultipartUpload', { name: filename, uploadId, parts: confirmed }, 'location');
  expect(await complete([{ PartNumber: 1, ETag: 'other' }])).toEqual({ code: 'BAD_USER_INPUT' });
  expect(await contentOf((await complete(parts)).location)).toEqual(['application/json', '[1,2]']);
});
