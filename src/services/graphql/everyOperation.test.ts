/*
 * Sends the generated operations to the test service with sample variables, and checks what they
 * return, where they are accepted, how they share the cache, and who may use them. Each test first
 * calls `creatorFor`, which starts a service and signs a creator in. The function in
 * `operationSamples` then makes an operation's variables from that creator, and `send` runs it as
 * a query or a mutation. All tests share one `ApolloClientInstance`, so its cache has to be
 * cleared between creators.
 */
import type { OperationVariables } from '@apollo/client';
import { getOperationAST, print, type DocumentNode } from 'graphql';
import * as operations from '@/api/generated/operations';
import { Environment } from '@/core/settings/Environment';
import {
  operationSamples,
  type DataOf,
  type Creator,
  type OperationDocument,
  type VariablesOf,
} from '@test/operationSamples';
import { signIn, startService } from '@test/service';
import { ApolloClientInstance } from './ApolloClient';
import { endpointOf, withoutClientDirectives } from './clientDirectives';

type Operations = typeof operations;
const documents: Operations = { ...operations };

const isQuery = (document: DocumentNode) => getOperationAST(document)?.operation === 'query';

/**
 * Callers get variables and data typed by the operation's name. The implementation below takes
 * `unknown`, because it handles all operations alike.
 */
function send<Name extends OperationDocument>(
  name: Name,
  variables: VariablesOf<Operations[Name]>,
): Promise<DataOf<Operations[Name]>>;
async function send(name: OperationDocument, given: unknown) {
  const document: DocumentNode = documents[name];
  const variables = given as OperationVariables;
  // `network-only` makes the service answer every time, yet still writes the response to the
  // cache, which the eviction test reads.
  const { data } = isQuery(document)
    ? await ApolloClientInstance.query({ query: document, variables, fetchPolicy: 'network-only' })
    : await ApolloClientInstance.mutate({ mutation: document, variables });
  return data;
}

/** Operations for which the default creator has no data. */
const OTHER_SENDERS: { [Name in OperationDocument]?: string } = {
  GetInstagramBusinessAccountMediaDocument: 'theo@example.com',
  DeleteProfileDocument: 'theo@example.com',
};

async function creatorFor(name: OperationDocument): Promise<Creator> {
  const service = startService();
  await ApolloClientInstance.clearStore();
  // This creator starts without an account to look up, so the id and uuid are placeholders.
  if (name === 'CreateAccountDocument') {
    const { email, username } = service.controls.addCreator({ story: 'empty' });
    await signIn(service, email);
    return { send, service, username, id: 0, uuid: '' };
  }
  // Undefined for names that aren't in `OTHER_SENDERS`, which signs in the default creator.
  await signIn(service, OTHER_SENDERS[name]);
  const { currentUser } = await send('GetUserDocument', { platform: 'ios' });
  const { id = 0, uuid = '', username } = currentUser?.selectedAccount ?? {};
  return { send, service, id, uuid, username: username ?? '' };
}

const names = Object.keys(operationSamples) as OperationDocument[];

test('every operation has its sample', () => {
  // The module can export more than documents, so only names with this ending count. Comparing
  // both sorted lists finds an operation without a sample as well as a sample without an
  // operation.
  const sent = Object.keys(documents).filter((name) => name.endsWith('Document'));
  expect(names.toSorted()).toEqual(sent.toSorted());
});

/** Every link of the page, members of collections included. */
async function allLinks() {
  const { getLinks } = await send('GetLinksDocument', { numberOfLinks: 100 });
  return (getLinks?.items ?? []).flatMap((link) => [
    link,
    ...(link.children ?? []).map((member) => ({ ...member, children: [] })),
  ]);
}

/**
 * Links that come without `context` don't count, and are not compared with the list.
 */
const isLink = (root: unknown): root is { id: number } =>
  typeof root === 'object' && root !== null && '__typename' in root && root.__typename === 'Link' && 'context' in root;

/** A link mutation's variables are named after the fields that it sets. */
const fieldsSetBy = ({ input, gate, ...fields }: OperationVariables) => ({
  ...fields,
  ...Object(input),
  ...(gate ? { rules: { gate } } : {}),
});

test.each(names)('%s returns data from its declared endpoint', async (name) => {
  const creator = await creatorFor(name);
  const variables: OperationVariables = await operationSamples[name](creator);
  const roots = Object.values((await send(name, variables as never)) ?? {});
  expect(roots).not.toHaveLength(0);
  if (name === 'UpdateAccountDocument') return; // succeeds without a body
  for (const root of roots) {
    // A list is judged by its first item, so an empty list fails.
    expect(Array.isArray(root) ? root[0] : root).toBeTruthy();
    // `Object` makes null and primitive roots readable too. Only an explicit `success: false`
    // fails; a root without that field passes.
    expect(Object(root).success).not.toBe(false);
    if (!isLink(root)) continue;
    // Asks the service again, so the link has to be stored and not merely echoed in the response.
    // If it isn't in the list, the comparison with undefined fails.
    const listed = (await allLinks()).find(({ id }) => id === root.id);
    expect(listed).toMatchObject(root);
    // For example, `{ id: 5, input: { title: 'A' }, gate: 'x' }` is expected as `{ id: 5, title:
    // 'A', rules: { gate: 'x' } }`. Without an id in the variables, only the response is compared.
    if (variables.id) expect(listed).toMatchObject(fieldsSetBy(variables));
  }
});

test('the service refuses every GraphQL operation at the endpoints that it does not declare', async () => {
  const { service } = await creatorFor('GetUserDocument');
  const { accessToken } = service.controls.signIn({ user: 'maya@example.com' });
  const headers = { 'content-type': 'application/json', authorization: `Bearer ${accessToken}` };
  const urls = {
    main: Environment.GRAPHQL_ENDPOINT,
    gateway: Environment.MESH_URI,
    wordpress: Environment.WORDPRESS_URL,
  };
  const accepted: string[] = [];
  // Leaves out REST operations, which declare no endpoint.
  for (const name of names.filter((name) => endpointOf(documents[name]))) {
    // Without the client directives, the service can't refuse the document for those instead of
    // for its endpoint.
    const body = JSON.stringify({ query: print(withoutClientDirectives(documents[name])) });
    for (const [endpoint, url = ''] of Object.entries(urls)) {
      if (endpoint === endpointOf(documents[name])) continue;
      const { errors } = await (await service.fetch(url, { method: 'POST', headers, body })).json();
      // No variables are sent, and any other error counts as accepted, so the service has to check
      // the endpoint before it checks variables.
      if (errors?.[0].extensions?.code !== 'WRONG_ENDPOINT') accepted.push(`${name} at ${endpoint}`);
    }
  }
  expect(accepted).toEqual([]);
}, 60_000);

/** No screen sends these; they select other fields of the list that the payment panels query. */
const CONFLICTING: OperationDocument[] = ['GetIntegrationsDocument', 'GetProductIntegrationsDocument'];

test('no response evicts another query from the cache', async () => {
  const creator = await creatorFor('GetUserDocument');
  const queries = names.filter(
    (name) => isQuery(documents[name]) && !OTHER_SENDERS[name] && !CONFLICTING.includes(name),
  );
  const requests = [];
  // Made before the rounds start, because making a sample can itself send operations.
  for (const name of queries) requests.push({ name, variables: await operationSamples[name](creator) });
  const lost = new Set<string>();
  // A response can evict only what was cached before it. Running the list forwards and backwards
  // puts each pair of queries in both orders.
  for (const round of [requests, requests.toReversed()]) {
    await ApolloClientInstance.clearStore();
    for (const { name, variables } of round) await send(name, variables as never);
    for (const { name, variables } of round) {
      const query: DocumentNode = documents[name];
      // `readQuery` gives null as soon as one requested field is missing from the cache.
      if (!ApolloClientInstance.readQuery({ query, variables })) lost.add(name);
    }
  }
  expect([...lost]).toEqual([]);
}, 60_000);

/** Variables that name a record by its id or uuid. Link apps and pixels belong to nobody here. */
const NAMES_A_RECORD = /"(?!linkAppId|pixelId)(id|ids|uuid|\w+(Id|Ids|Uuid))":/;

test('nobody can read or change another creator’s records', async () => {
  const accepted: OperationDocument[] = [];
  const refused: OperationDocument[] = [];
  for (const name of names) {
    const owner = await creatorFor(name);
    const variables = await operationSamples[name](owner);
    // Matches keys at any depth: `{"input":{"linkId":5}}` is tested, while `{"linkAppId":5}` alone
    // is skipped.
    if (!NAMES_A_RECORD.test(JSON.stringify(variables))) continue;
    // From here on another creator is signed in, while the variables still name the owner's
    // records.
    await signIn(owner.service, owner.service.controls.addCreator({ story: 'potter' }).email);
    await send(name, variables as never).then(
      () => accepted.push(name),
      () => refused.push(name),
    );
  }
  // Guards against an empty pass: if the pattern matched hardly any variables, `accepted` would be
  // empty too.
  expect(refused.length).toBeGreaterThan(100);
  expect(accepted).toEqual([]);
}, 120_000);

type Change = [change: OperationDocument, query: OperationDocument, seen: object];
/**
 * The values in `seen` have to agree with those that the sample of the change sends.
 */
const changes: Change[] = [
  [
    'UpdateAccountDocument',
    'GetSettingsDocument',
    { settings: { selectedAccount: { pageMeta: { title: 'New title' } } } },
  ],
  ['UpdateUserDocument', 'GetUserDocument', { currentUser: { realName: 'New Name' } }],
  ['VerifyEmailDocument', 'GetIsEmailVerifiedDocument', { currentUser: { isEmailVerified: true } }],
  [
    'SetIsStoreEnabledDocument',
    'GetIsStoreTabEnabledDocument',
    { currentUser: { selectedAccount: { isStoreTabEnabled: false } } },
  ],
  [
    'SetDefaultProfilePageDocument',
    'GetIsStoreDefaultPageDocument',
    { currentUser: { selectedAccount: { defaultProfilePage: 'STORE' } } },
  ],
  [
    'SetNotificationsSettingsDocument',
    'GetNotificationsSettingsDocument',
    { getNotificationsSettings: { enabled: false } },
  ],
  [
    'UpdateSocialLinksPositionDocument',
    'GetSocialIconsDocument',
    { currentUser: { selectedAccount: { socialLinksPosition: 'BOTTOM' } } },
  ],
];

test.each(changes)('what %s changes shows in %s', async (change, query, seen) => {
  const creator = await creatorFor(change);
  await send(change, (await operationSamples[change](creator)) as never);
  // The cache isn't cleared after the change, but `send` bypasses it for reading, so this shows
  // what the service stored.
  expect(await send(query, (await operationSamples[query](creator)) as never)).toMatchObject(seen);
});
