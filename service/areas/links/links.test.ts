/*
 * These tests drive the whole service through its GraphQL endpoint, signed in as a creator, and
 * check how links are listed, moved, deleted and refused. `creator` signs in and returns helpers
 * that share one access token; `ask` sends the query, and the others build on it. Links are looked
 * up by title through `idOf`, so the tests depend on the titles and the order of the seeded links.
 * Each test or table row creates its own service, so the changes of one don't show in another.
 */
import { createService, type Service } from '../../service.ts';
import { DEFAULT_ORIGIN } from '../../settings.ts';

/**
 * Children carry just `title` and `position`, because a test below compares them with `toEqual`
 * against objects of exactly these two fields. Another field here would break that comparison.
 */
const LINK = '{ id title type position status children { title position } }';

/** Asks as one creator; a refusal is answered with its reason. */
function creator(service: Service, user = 'maya@example.com') {
  const { accessToken } = service.controls.signIn({ user });
  const headers = { 'content-type': 'application/json', authorization: `Bearer ${accessToken}` };
  // Returns the value of the first field in `data`, so a query should ask for one top-level field.
  // A refusal comes back as a string and doesn't throw: a mutation whose result is ignored can
  // fail unnoticed until a later expectation.
  const ask = async (query: string) => {
    const request = { method: 'POST', headers, body: JSON.stringify({ query }) };
    const { data, errors } = await (await service.fetch(`${DEFAULT_ORIGIN}/graphql`, request)).json();
    // Errors are looked at first, since `data` can be null in a refused GraphQL answer and
    // `Object.values(null)` would throw.
    return errors ? errors[0].message : Object.values(data)[0];
  };
  // `page` is pasted into the query as written. Passing 'skip: 20' replaces `numberOfLinks: 100`
  // altogether, so the service's own page size applies then.
  const list = async (status = 'ACTIVE', page = 'numberOfLinks: 100') =>
    ask(`{ getLinks(${page}, status: ${status}) { totalCount items ${LINK} } }`);
  // Called without a status, this passes `undefined` on, and the default 'ACTIVE' of `list` takes
  // effect.
  const titles = async (status?: string) => (await list(status)).items.map(({ title }: { title: string }) => title);
  // Searches collections and their members in one flat list and takes the first match, so a title
  // should occur once. An unknown title throws here, when `id` is read from `undefined`.
  const idOf = async (title: string) => {
    const { items } = await ask('{ getLinks(numberOfLinks: 100) { items { id title children { id title } } } }');
    const all = items.flatMap((link: { children: object[] }) => [link, ...link.children]);
    return all.find((link: { title: string }) => link.title === title).id;
  };
  return { ask, list, titles, idOf };
}

/**
 * The members of 'Workshops in Lisbon' in their seeded order. The tests below rely on this order
 * as well as on the titles.
 */
const WORKSHOPS = ['First time at the wheel', 'A weekend of glazing', 'Give a workshop'];

test('the page has 23 links in several loads, with collections and a kind that the app can’t know', async () => {
  const { list } = creator(createService());
  const { totalCount, items } = await list();
  expect([totalCount, items.length]).toEqual([23, 23]);
  // Skipping 20 of 23 links must leave the last three, the same as `items.slice(20)`.
  expect((await list('ACTIVE', 'skip: 20')).items).toEqual(items.slice(20));
  const sizes = items
    .filter(({ type }: { type: string }) => type === 'GROUP')
    .map((group: { children: [] }) => group.children.length);
  // Sizes come in page order: 'Workshops in Lisbon' has 3 members, 'In the press' 1 and 'Coming in
  // spring' 0. The empty collection must be listed too.
  expect(sizes).toEqual([3, 1, 0]);
  expect(items.at(-1).type).toBe('HOLOGRAM');
  expect((await list('ARCHIVED')).totalCount).toBeGreaterThan(1);
});

test('deleting a collection archives its members, ungrouping leaves them in its place', async () => {
  const { ask, titles, idOf } = creator(createService());
  await ask(`mutation { deleteLink(id: ${await idOf('Workshops in Lisbon')}, input: { includeNested: true }) { id } }`);
  // The archived members go to the front of the archive in their old order, ahead of the links
  // archived by the seed.
  expect((await titles('ARCHIVED')).slice(0, 3)).toEqual(WORKSHOPS);
  await ask(`mutation { deleteLink(id: ${await idOf('In the press')}, input: { includeNested: false }) { id } }`);
  // 'In the press' starts at index 12 and slides to 11 once the workshops are gone. Its one member
  // takes over index 11, right after 'Songs for the wheel' at 10.
  expect((await titles()).slice(10, 12)).toEqual(['Songs for the wheel', 'Ten potters to follow']);
});

test('links move within and between the page and its collections, and positions follow', async () => {
  const { ask, titles, idOf } = creator(createService());
  // The ids are read once, up front. A move changes a link's list and position but not its id, so
  // they hold for all the steps below.
  const [group, mug, voucher] = [
    await idOf('Workshops in Lisbon'),
    await idOf('How a mug is made'),
    await idOf('Give a workshop'),
  ];
  // Position 1 is the index after the move, so the mug lands between the first and the second
  // workshop. It leaves the page by the same step.
  const filled = await ask(
    `mutation { setChildLink(input: { parentId: ${group}, childId: ${mug}, position: 1 }) ${LINK} }`,
  );
  expect(filled.children.map(({ title }: { title: string }) => title)).toEqual([
    WORKSHOPS[0],
    'How a mug is made',
    ...WORKSHOPS.slice(1),
  ]);
  // The voucher goes from index 3 to 0, which gives: voucher, first workshop, mug, second
  // workshop.
  await ask(`mutation { reorderChildLink(input: { childId: ${voucher}, position: 0 }) ${LINK} }`);
  // The mug returns to the top of the page. The three remaining members must close the gap and be
  // numbered 0, 1, 2.
  const left = await ask(`mutation { removeChildLink(input: { childId: ${mug}, position: 0 }) ${LINK} }`);
  expect(left.children).toEqual(
    [WORKSHOPS[2], WORKSHOPS[0], WORKSHOPS[1]].map((title, position) => ({ title, position })),
  );
  // The mug is at index 0 after the step before. It is taken out before it is put in again, so
  // destination 2 leaves two links above it.
  await ask(`mutation { reorderLinks(id: ${mug}, source: 0, destination: 2) { items { id } } }`);
  expect((await titles()).slice(0, 3)).toEqual([
    'New from the kiln: the winter glaze',
    'Workshops in Lisbon',
    'How a mug is made',
  ]);
});

test('another creator’s link is not there', async () => {
  // Both creators must sign in to the same service, or the id would be missing simply because the
  // data is separate.
  const service = createService();
  const id = await creator(service).idOf('How a mug is made');
  expect(await creator(service, 'theo@example.com').ask(`mutation { deleteLink(id: ${id}) { id } }`)).toBe(
    'Link not found',
  );
  // Signs in again as the first creator to show that the refused deletion left the link in place.
  expect(await creator(service).titles()).toContain('How a mug is made');
});

// Each row holds a link's title, a mutation, its input and the expected reason. A string needs to
// be just a part of the message. Several values lie right beyond a limit: 'long' nine times makes
// 36 characters where 35 are allowed, and a tax rate of 101 exceeds 100.
test.each([
  [
    'How a mug is made',
    'setLinkGatingRule',
    'gate: { activeOrder: ["passcode"], passcode: { code: "12" } }',
    'Four digits',
  ],
  ['How a mug is made', 'setLinkGatingRule', 'gate: { activeOrder: ["age"], age: { minAge: 7 } }', /12/],
  ['How a mug is made', 'setLinkModifiers', 'modifiers: { scheduleStart: "soon" }', 'No date'],
  ['How a mug is made', 'setTwitterLinkContext', 'context: { embedOption: LINK_OFF }', /has no such settings/],
  ['Studio diary', 'setRssFeedLinkContext', 'context: { itemCount: 4 }', /3/],
  ['A plate with your name on it', 'setRequestLinkContext', 'context: { taxRate: 101 }', 'At most 100 per cent'],
  ['Buy me a bag of clay', 'setCommercePayLinkContext', 'context: { presetAmounts: [500, 500] }', 'Each amount once'],
  ['From the studio', 'updateLink', `input: { title: "${'long'.repeat(9)}" }`, 'At most 35 characters'],
  ['Coming in spring', 'setChildLink', null, 'A collection takes no collections'],
])('%s: %s with %s is refused', async (title, mutation, input, reason) => {
  const { ask, idOf } = creator(createService());
  const id = await idOf(title);
  // The row without input tries to put one collection into another. Position 0 exists in the
  // target, so the kind of the child is the reason left for a refusal.
  const args = input
    ? `id: ${id}, ${input}`
    : `input: { parentId: ${await idOf('In the press')}, childId: ${id}, position: 0 }`;
  // If the mutation went through, `ask` would return an object, and `toMatch` fails on anything
  // but a string.
  expect(await ask(`mutation { ${mutation}(${args}) { id } }`)).toMatch(reason);
});
