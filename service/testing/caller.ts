import { parse } from 'graphql';
import { routesOf } from '../endpoints.ts';
import type { Service } from '../service.ts';
import { DEFAULT_ORIGIN, settingsFor } from '../settings.ts';

const { ACCOUNT_ENDPOINT } = settingsFor(DEFAULT_ORIGIN);

/** A test client that is signed in as `user`. */
export function callerOf(service: Service, user: string) {
  const { accessToken } = service.controls.signIn({ user });
  const send = (url: string, method: string, body: unknown) =>
    service.fetch(url, {
      method,
      headers: { 'content-type': 'application/json', authorization: `Bearer ${accessToken}` },
      body: JSON.stringify(body),
    });

  /** Returns the response's data. On a GraphQL error it throws, with the code as message and the reason as cause. */
  async function graphql(query: string, variables: object = {}) {
    const url = `${DEFAULT_ORIGIN}${routesOf(parse(query))[0]?.path}`;
    const { data, errors } = await (await send(url, 'POST', { query, variables })).json();
    if (errors) throw new Error(errors[0].extensions?.code ?? errors[0].message, { cause: errors[0].message });
    return data;
  }

  return {
    graphql,
    /** The status of a REST call to the account service. */
    rest: async (method: string, path: string, body: unknown = {}) =>
      (await send(`${ACCOUNT_ENDPOINT}${path}`, method, body)).status,
    account: async () =>
      (await graphql('{ currentUser { selectedAccount { id uuid username } } }')).currentUser.selectedAccount,
  };
}
