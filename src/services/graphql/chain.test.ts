/*
 * Sends operations through `ApolloClientInstance` and checks what leaves the app: the endpoint,
 * the headers, the body and whether a refused request goes out again. Most tests take the list
 * from `recordRequests`, which wraps the global `fetch`; this works because the link chain looks
 * `fetch` up on each call. The last test instead has the service refuse one operation and counts
 * the token requests that follow.
 */
import { gql } from '@apollo/client';
import { GetUserDocument, SetGoogleAuthTokenDocument } from '@/api/generated/operations';
import { signIn, startService } from '@test/service';
import { ApolloClientInstance } from './ApolloClient';

const userQuery = { query: GetUserDocument, variables: { platform: 'ios' }, fetchPolicy: 'network-only' } as const;

/** Records the app's requests and passes them on to the service. */
async function recordRequests() {
  const service = startService();
  const serviceFetch = globalThis.fetch;
  const sent: Request[] = [];
  globalThis.fetch = (input, init) => {
    sent.push(new Request(input, init));
    return serviceFetch(input, init);
  };
  // Tests that expect one entry in `sent`, or none, rely on signing in adding nothing to the list.
  await signIn(service);
  return sent;
}

test.each([
  ['main', '/graphql', true],
  ['gateway', '/gateway/graphql', true],
  ['wordpress', '/content/graphql', false],
])(
  'an operation with the endpoint "%s" goes to %s, without its client directives',
  async (name, path, carriesToken) => {
    const sent = await recordRequests();
    const query = gql`query Test @endpoint(name: "${name}") @allowNull { field }`;
    await ApolloClientInstance.query({ query }).catch(() => undefined);
    // The query has no other "@", so one left in the body would belong to a client directive.
    expect(await sent[0]?.text()).not.toContain('@');
    expect(sent.map(({ url }) => new URL(url).pathname)).toEqual([path]);
    expect(Boolean(sent[0]?.headers.get('authorization'))).toBe(carriesToken);
    expect(sent[0]?.headers.get('channel')).toBe('mobile_app');
  },
);

test('an operation without an endpoint is not sent', async () => {
  const sent = await recordRequests();
  await expect(
    ApolloClientInstance.query({
      query: gql`
        query Test {
          field
        }
      `,
    }),
  ).rejects.toThrow('@endpoint');
  // `endpointOf` gives undefined here, for which the HTTP link has no entry, so it throws before
  // `fetch` is called.
  expect(sent).toEqual([]);
});

test('monitoring headers name the operation but hold none of its variables', async () => {
  const sent = await recordRequests();
  const variables = { integrationId: 'sheet', token: 'of-a-google-account' };
  await ApolloClientInstance.mutate({ mutation: SetGoogleAuthTokenDocument, variables }).catch(() => undefined);
  const headers = Object.fromEntries(sent[0]?.headers ?? []);
  expect(headers).toMatchObject({ 'operation-type': 'mutation', 'operation-name': 'SetGoogleAuthToken' });
  expect(JSON.stringify(headers)).not.toContain(variables.token);
});

test.each([
  ['', 'application/json', '{"bio":"a & b"}'],
  ['bodySerializer: "formBodySerializer"', 'application/x-www-form-urlencoded', 'bio=a%20%26%20b'],
])('a REST call goes to its own URL with the token: %s', async (serializer, type, body) => {
  const sent = await recordRequests();
  const mutation = gql`mutation Change($id: String, $input: Any) {
    change(id: $id, input: $input) @rest(type: "Done", path: "/account/{args.id}", method: "PUT" ${serializer}) { done }
  }`;
  // The slash in the id has to be escaped: left as it is, `/rest/account/../7` would resolve to
  // `/rest/7`. Likewise, a bare "&" in the form body would start a second field.
  const variables = { id: '../7', input: { bio: 'a & b' } };
  await ApolloClientInstance.mutate({ mutation, variables }).catch(() => undefined);
  expect(sent.map(({ method, url }) => `${method} ${new URL(url).pathname}`)).toEqual(['PUT /rest/account/..%2F7']);
  expect(sent[0]?.headers.get('authorization')).toMatch(/^Bearer ./);
  expect([sent[0]?.headers.get('content-type'), await sent[0]?.text()]).toEqual([type, body]);
});

// The numeric code in the body decides, not the HTTP status: a 500 with code 401 is repeated,
// while a 401 with the string '401', or with a body that isn't JSON, is not.
test.each([
  [{ status: 500, body: { code: 401 } }, true],
  [{ status: 403, body: { error: { code: 401 } } }, true],
  [{ status: 401, body: { code: '401' } }, false],
  [{ status: 401, body: 'of a proxy' }, false],
  [{ message: 'Not signed in', code: 'UNAUTHENTICATED' }, false],
])('the response %j has the token refreshed and the request sent again: %s', async (response, isRepeated) => {
  const service = startService();
  await signIn(service);
  service.controls.refuse({ operation: 'GetUser', ...response });
  const query = ApolloClientInstance.query(userQuery);
  if (isRepeated) expect((await query).data).toBeDefined();
  else await expect(query).rejects.toThrow();
  // The rows that expect 0 also show that signing in makes no such request itself, so the 1 comes
  // from the refusal.
  expect(service.controls.sent({ operation: 'POST /identity/oauth/token' })).toHaveLength(isRepeated ? 1 : 0);
});
