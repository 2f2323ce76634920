import { signIn, startService } from '../../../tools/jest/service';
import { GetUserDocument, SetGoogleAuthTokenDocument } from '../../api/generated/operations';
import { ApolloClientInstance } from './ApolloClient';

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
  const question = { query: GetUserDocument, variables: { platform: 'ios' }, fetchPolicy: 'network-only' } as const;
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
