import { parse } from 'graphql';
import { routesOf } from '../endpoints.ts';
import type { Service } from '../service.ts';
import { DEFAULT_ORIGIN, settingsFor } from '../settings.ts';

const { ACCOUNT_ENDPOINT } = settingsFor(DEFAULT_ORIGIN);

/** Speaks to the service as one of its users. */
export function callerOf(service: Service, user: string) {
  const { accessToken } = service.controls.signIn({ user });
  const send = (address: string, method: string, body: unknown) =>
    service.fetch(address, {
      method,
      headers: { 'content-type': 'application/json', authorization: `Bearer ${accessToken}` },
      body: JSON.stringify(body),
    });

  /** The data of a GraphQL answer. A refusal is thrown with its code as message and its reason as cause. */
  async function ask(query: string, variables: object = {}) {
    const url = `${DEFAULT_ORIGIN}${routesOf(parse(query))[0]?.path}`;
    const { data, errors } = await (await send(url, 'POST', { query, variables })).json();
    if (errors) throw new Error(errors[0].extensions?.code ?? errors[0].message, { cause: errors[0].message });
    return data;
  }

  return {
    ask,
    /** The status of a REST call to the account service. */
    rest: async (method: string, path: string, body: unknown = {}) =>
      (await send(`${ACCOUNT_ENDPOINT}${path}`, method, body)).status,
    account: async () =>
      (await ask('{ currentUser { selectedAccount { id uuid username } } }')).currentUser.selectedAccount,
  };
}
