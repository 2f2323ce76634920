import { gql } from '@apollo/client';
import { GetUserDocument, SetGoogleAuthTokenDocument } from '@/api/generated/operations';
import { signIn, startService } from '@test/service';
import { Authentication } from '../authentication/Authentication';
import { ApolloClientInstance } from './ApolloClient';

const question = { query: GetUserDocument, variables: { platform: 'ios' }, fetchPolicy: 'network-only' } as const;

/** Keeps the requests of the app on their way to the service. */
async function listen() {
  const service = startService();
  const answer = globalThis.fetch;
  const sent: Request[] = [];
  globalThis.fetch = (input, init) => {
    sent.push(new Request(input, init));
    return answer(input, init);
  };
  await signIn(service);
  return sent;
}

test.each([
  [undefined, '/graphql', true],
  ['mesh', '/gateway/graphql', true],
  ['Mesh', '/graphql', true],
  ['wordpress', '/content/graphql', false],
])('with the link "%s" a request goes to %s', async (link, path, carriesToken) => {
  const sent = await listen();
  await ApolloClientInstance.query({ ...question, context: { link } }).catch(() => undefined);
  expect(sent.map(({ url }) => new URL(url).pathname)).toEqual([path]);
  expect(Boolean(sent[0]?.headers.get('authorization'))).toBe(carriesToken);
  expect(sent[0]?.headers.get('channel')).toBe('mobile_app');
});

test('monitoring learns which operation a request carries, and nothing that was put into it', async () => {
  const sent = await listen();
  const variables = { integrationId: 'sheet', token: 'of-a-google-account' };
  await ApolloClientInstance.mutate({ mutation: SetGoogleAuthTokenDocument, variables }).catch(() => undefined);
  const headers = Object.fromEntries(sent[0]?.headers ?? []);
  expect(headers).toMatchObject({ 'operation-type': 'mutation', 'operation-name': 'SetGoogleAuthToken' });
  expect(JSON.stringify(headers)).not.toContain(variables.token);
});

test.each([
  ['', 'application/json', '{"bio":"a & b"}'],
  ['bodySerializer: "formBodySerializer"', 'application/x-www-form-urlencoded', 'bio=a%20%26%20b'],
])('a REST call goes to its own address with the token, whatever its link: %s', async (serializer, type, body) => {
  const sent = await listen();
  const mutation = gql`mutation Change($id: String, $input: Any) {
    change(id: $id, input: $input) @rest(type: "Done", path: "/account/{args.id}", method: "PUT" ${serializer}) { done }
  }`;
  const variables = { id: '../7', input: { bio: 'a & b' } };
  await ApolloClientInstance.mutate({ mutation, variables, context: { link: 'mesh' } }).catch(() => undefined);
  expect(sent.map(({ method, url }) => `${method} ${new URL(url).pathname}`)).toEqual(['PUT /rest/account/..%2F7']);
  expect(sent[0]?.headers.get('authorization')).toMatch(/^Bearer ./);
  expect([sent[0]?.headers.get('content-type'), await sent[0]?.text()]).toEqual([type, body]);
});

test.each([
  [{ status: 500, body: { code: 401 } }, true],
  [{ status: 403, body: { error: { code: 401 } } }, true],
  [{ status: 401, body: { code: '401' } }, false],
  [{ status: 401, body: 'of a proxy' }, false],
  [{ message: 'Not signed in', code: 'UNAUTHENTICATED' }, false],
])('the answer %j ends the session: %s', async (answer, endsSession) => {
  const service = startService();
  await signIn(service);
  service.controls.refuse({ operation: 'GetUser', ...answer });
  await expect(ApolloClientInstance.query(question)).rejects.toThrow();
  expect(Authentication.isAuthenticated()).toBe(!endsSession);
});
