/*
 * Checks which responses count as empty, and what the caller and the cache get then. The table
 * tests pass a query and its response data to `queryWithResponse`, which has the service answer
 * with exactly that data. The last two tests cover a null that comes with errors, and REST bodies
 * without content.
 */
import { CombinedGraphQLErrors, gql } from '@apollo/client';
import type { DocumentNode } from 'graphql';
import { GetUserDocument, UpdateAccountDocument } from '@/api/generated/operations';
import { signedInUser, signIn, startService } from '@test/service';
import { ApolloClientInstance } from './ApolloClient';
import { EmptyResponse } from './emptyResponse';

/**
 * The response holds this field under `alias`, so a check by the field's own name would miss it.
 */
const strict = gql`
  query Test @endpoint(name: "main") {
    alias: field
  }
`;
const nullable = gql`
  query Test @endpoint(name: "main") @allowNull {
    field
  }
`;
/**
 * No variables are passed, so `$on` takes its default: `first` is requested and `second` is not.
 */
const conditional = gql`
  query Test($on: Boolean = true) @endpoint(name: "main") {
    first @include(if: $on)
    second @skip(if: $on)
  }
`;

async function queryWithResponse(query: DocumentNode, data: unknown) {
  const service = startService();
  await signIn(service);
  service.controls.refuse({ operation: 'Test', status: 200, body: { data } });
  return ApolloClientInstance.query({ query, fetchPolicy: 'no-cache' });
}

test.each([
  ['no data', strict, null],
  ['a missing field', strict, {}],
  ['a null field', strict, { alias: null }],
  ['a missing field, although null is allowed', nullable, {}],
  ['a missing field that was included', conditional, { second: 1 }],
])('a response with %s fails', async (_, query, data) => {
  await expect(queryWithResponse(query, data)).rejects.toThrow(EmptyResponse);
});

test.each([
  ['a falsy value', strict, { alias: false }],
  ['a null that is allowed', nullable, { field: null }],
  ['a skipped field left out', conditional, { first: 1 }],
])('a response with %s succeeds', async (_, query, data) => {
  await expect(queryWithResponse(query, data)).resolves.toEqual({ data });
});

test('a null that comes with errors reports those, and stays out of the cache when errors are tolerated', async () => {
  const service = startService();
  const user = await signedInUser(service);
  const body = { data: { currentUser: null }, errors: [{ message: 'Gone', extensions: { code: 'NOT_FOUND' } }] };
  service.controls.refuse({ operation: 'GetUser', status: 200, body });
  const request = { query: GetUserDocument, variables: { platform: 'ios' } };
  // With the policy 'all', a result that has both data and errors would be written to the cache.
  // The link throws instead, so the user that was loaded before is still there afterwards.
  const { error } = await ApolloClientInstance.query({ ...request, fetchPolicy: 'network-only', errorPolicy: 'all' });
  expect(CombinedGraphQLErrors.is(error) && error.errors).toEqual(body.errors);
  expect(ApolloClientInstance.readQuery(request)?.currentUser).toEqual(user);
});

test.each(['', 'null', '{}'])('the REST body "%s" fails unless the operation allows null', async (body) => {
  await signIn(startService());
  // Set after signing in, so that only the two mutations get this body. Each call makes a new
  // `Response`, because a body can be read only once.
  globalThis.fetch = async () => new Response(body);
  const mutation = gql`
    mutation Test {
      save @rest(type: "Saved", path: "/save", method: "POST") {
        id
      }
    }
  `;
  await expect(ApolloClientInstance.mutate({ mutation })).rejects.toThrow(EmptyResponse);
  const update = ApolloClientInstance.mutate({
    mutation: UpdateAccountDocument,
    variables: { accountId: 1, input: {} },
  });
  // A missing field fails even where null is allowed, so this also shows that the REST link turns
  // such a body into an explicit null.
  await expect(update).resolves.toEqual({ data: { updateAccount: null } });
});
