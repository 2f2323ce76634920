/*
 * Drives the links area through GraphQL and checks the outcome mostly by reading the page back.
 * `creator` binds a user to a service and returns helpers: `page` and `list` read links, `change`
 * sends a mutation that can name links by title. Called without a service, `creator` makes a new
 * one, so changes don't carry over between tests; a test that needs two creators or the service's
 * controls passes its own. Titles, counts and indexes come from the seeded page, so editing the
 * seeds can break expectations here.
 */
import { createService } from '../../service.ts';
import { callerOf } from '../../testing/caller.ts';

/**
 * `LINK` selects just `id`, `title` and `position` for members, so a member's `type` and
 * `children` are undefined at runtime although this type declares them.
 */
type Listed = { id: number; title: string; type: string; position: number; children: Listed[] };

const LINK = '{ id title type position children { id title position } }';
/**
 * The members of "Workshops in Lisbon" in seeded order, which the tests on archiving and moving
 * rely on.
 */
const WORKSHOPS = ['First time at the wheel', 'A weekend of glazing', 'Give a workshop'];

const titlesOf = (links: Listed[]) => links.map(({ title }) => title);

function creator(user = 'maya@example.com', service = createService()) {
  const { graphql } = callerOf(service, user);
  const page = async (args: string, fields = LINK) =>
    (await graphql(`{ getLinks(${args}) { totalCount items ${fields} } }`)).getLinks;
  // 100 is the largest page that `getLinks` accepts, so one request is enough while a page stays
  // within that size.
  const list = async (status = 'ACTIVE'): Promise<Listed[]> =>
    (await page(`numberOfLinks: 100, status: ${status}`)).items;

  /** Sends one mutation, in which `<A title>` stands for the id of the link with that title. */
  async function change(mutation: string, fields = LINK) {
    // Read again for each mutation, since an earlier one may have added, moved or archived links.
    // Members are listed beside the page's own links so that their titles resolve too; archived
    // links can't be named this way.
    const links = (await list()).flatMap((link) => [link, ...link.children]);
    // The lazy `+?` ends a placeholder at the first closing bracket, so a mutation that names both
    // a parent and a child yields two titles, not one long one. A title that isn't found puts the
    // word `undefined` into the mutation.
    const withIds = mutation.replace(/<(.+?)>/g, (_, wanted) => `${links.find(({ title }) => title === wanted)?.id}`);
    // The alias `changed` lets the result be read in the same way whichever mutation was sent.
    return (await graphql(`mutation { changed: ${withIds} ${fields} }`)).changed;
  }
  return { page, list, change };
}

test('the page has 23 paginated links, including collections and a type that the app doesn’t know', async () => {
  const { page, list } = creator();
  const links = await list();
  // Without `numberOfLinks` the page size is 10, so skipping 20 of 23 links leaves the last 3,
  // while `totalCount` still counts the whole page.
  expect(await page('skip: 20')).toEqual({ totalCount: 23, items: links.slice(20) });
  expect(links.filter(({ type }) => type === 'GROUP').map(({ children }) => children.length)).toEqual([3, 1, 0]);
  expect(links.at(-1)?.type).toBe('HOLOGRAM');
  expect((await list('ARCHIVED')).length).toBeGreaterThan(1);
});

test('links repeated from the same seed share no state', async () => {
  const service = createService();
  const { page, change } = creator(service.controls.addCreator({ story: 'beginner', links: 4 }).email, service);
  // `setModifiers` writes into the link's existing `modifiers` object. If the four links shared
  // it, this null would also show up on the fourth, the one left after skipping 3.
  await change('setLinkModifiers(id: <Massa em vinte minutos 1>, modifiers: { thumbnailUrl: null })');
  const { items } = await page('skip: 3', '{ title modifiers { thumbnailUrl } }');
  expect(items).toEqual([{ title: 'Massa em vinte minutos 4', modifiers: { thumbnailUrl: expect.any(String) } }]);
});

test('new links are added at the top in the given order, and none is added if one is refused', async () => {
  const { list, change } = creator();
  const add = (links: string) => change(`addMultipleLinks(links: [${links}])`, '{ links { id } }');
  await add('{ type: CLASSIC, title: "One" }, { type: HEADER, title: "Two" }');
  // "long" nine times is 36 characters, one more than a header may have. The untitled link before
  // it is valid, so it would turn up at the top if links were stored one by one.
  await expect(add(`{ type: CLASSIC }, { type: HEADER, title: "${'long'.repeat(9)}" }`)).rejects.toThrow(
    'BAD_USER_INPUT',
  );
  expect(titlesOf(await list()).slice(0, 2)).toEqual(['One', 'Two']);
});

// The columns are the URL, the expected message codes and whether a sensitive-content lock is
// suggested. A sensitive URL gets the suggestion but no message, and an address without a scheme
// is accepted.
test.each([
  ['https://example.com/mugs', [], false],
  ['example.com/mugs', [], false],
  ['mailto:maya@example.com', [], false],
  ['mugs', ['INVALID_URL'], false],
  ['javascript:alert(1)', ['INVALID_URL'], false],
  ['https://unsafe.example/mugs', ['UNSAFE_URL'], false],
  ['shop.unsafe.example', ['UNSAFE_URL'], false],
  ['sensitive.example/figures', [], true],
])('a link to %s is marked with %j', async (url, codes, suggested) => {
  const link = await creator().change(
    `addLink(type: CLASSIC, input: { url: "${url}" })`,
    '{ messages { code } rules { gate { sensitiveContent { suggested } } } }',
  );
  expect(link).toEqual({
    messages: codes.map((code) => ({ code })),
    rules: { gate: { sensitiveContent: { suggested } } },
  });
});

test('deleting a collection archives its members, ungrouping leaves them in its place', async () => {
  const { list, change } = creator();
  await change('deleteLink(id: <Workshops in Lisbon>, input: { includeNested: true })', '{ id }');
  expect(titlesOf(await list('ARCHIVED')).slice(0, 3)).toEqual(WORKSHOPS);
  await change('deleteLink(id: <In the press>, input: { includeNested: false })', '{ id }');
  // These indexes apply after both deletions, so they depend on the first one as well.
  expect(titlesOf(await list()).slice(10, 12)).toEqual(['Songs for the wheel', 'Ten potters to follow']);
});

test('links move within and between the page and its collections, and positions follow', async () => {
  const { list, change } = creator();
  const [first, second, third] = WORKSHOPS;
  const mug = 'How a mug is made';
  const filled = await change(
    `setChildLink(input: { parentId: <Workshops in Lisbon>, childId: <${mug}>, position: 1 })`,
  );
  expect(titlesOf(filled.children)).toEqual([first, mug, second, third]);
  // The collection now reads first, mug, second, third; moving the third workshop to 0 gives
  // third, first, mug, second.
  await change(`reorderChildLink(input: { childId: <${third}>, position: 0 })`);
  const left = await change(`removeChildLink(input: { childId: <${mug}>, position: 0 })`);
  // Taking the mug out closes the gap, so the remaining members are renumbered 0, 1, 2.
  expect(left.children).toMatchObject([third, first, second].map((title, position) => ({ title, position })));
  await change(`reorderLinks(id: <${mug}>, source: 0, destination: 2)`, '{ items { id } }');
  expect((await list())[2]).toMatchObject({ title: mug, position: 2 });
});

// `isChargeable` accepts any rate when `requireTax` is false, so 150 is stored as sent, although a
// charged rate ends at 100.
test('the tax rate isn’t validated while tax is off', async () => {
  const saved = await creator().change(
    'setRequestLinkContext(id: <A plate with your name on it>, context: { requireTax: false, taxRate: 150 })',
    '{ context { ... on RequestLinkContext { taxRate } } }',
  );
  expect(saved.context).toEqual({ taxRate: 150 });
});

// Both mutations lead to the `linkTypeId` "text", one through the context, the other through its
// own argument. That is what gives a link its legacy key: an 8 before the id, so 1005 becomes
// "81005".
test.each([
  'addLink(type: EXTENSION, input: { extensionLinkContext: { linkTypeId: "text" } })',
  'changeLinkType(id: <My tools>, type: EXTENSION, linkTypeId: "text")',
])('the text of %s is saved through the legacy backend', async (mutation) => {
  const { change, list } = creator();
  const { id, key } = await change(mutation, '{ id key: corvessaBackendForeignKey }');
  await change(`updateCorvessaBackendLink(input: { id: "${key}", profileName: "", title: "Hello" })`, '{ title }');
  expect((await list()).filter(({ title }) => title === 'Hello')).toMatchObject([{ id }]);
});

test('another creator’s link is not found', async () => {
  const service = createService();
  const [maya, theo] = [creator('maya@example.com', service), creator('theo@example.com', service)];
  const links = await maya.list();
  // The id is inserted directly because `change` looks titles up in the caller's own list, where
  // this link doesn't appear.
  await expect(theo.change(`deleteLink(id: ${links[0]?.id})`, '{ id }')).rejects.toThrow('NOT_FOUND');
  expect(await maya.list()).toEqual(links);
});

test('a lock enforced by moderation can’t be removed', async () => {
  const { change } = creator('theo@example.com');
  // An empty gate names no active locks, so accepting it would drop the enforced one.
  await expect(change('setLinkGatingRule(id: <The uncut video>, gate: {})')).rejects.toThrow('FORBIDDEN');
});

// Some reasons are default texts of the validation library: "12" comes from the lower bound of
// `minAge`, since "From 12 to 99" belongs to the upper one, and "3 | 6 | 9" lists the permitted
// item counts.
test.each([
  ['setLinkGatingRule(id: <My tools>, gate: { activeOrder: ["passcode"], passcode: { code: "12" } })', 'Four digits'],
  ['setLinkGatingRule(id: <My tools>, gate: { activeOrder: ["age"], age: { minAge: 7 } })', '12'],
  ['setLinkModifiers(id: <My tools>, modifiers: { scheduleStart: "soon" })', 'No date'],
  ['setTwitterLinkContext(id: <How a mug is made>, context: { embedOption: LINK_OFF })', 'has no such settings'],
  ['setRssFeedLinkContext(id: <Studio diary>, context: { itemCount: 4 })', '3 | 6 | 9'],
  [
    'setRequestLinkContext(id: <A plate with your name on it>, context: { requireTax: true, taxRate: 101 })',
    'per cent',
  ],
  ['setRequestLinkContext(id: <A plate with your name on it>, context: { options: [] })', 'At least one amount'],
  ['setCommercePayLinkContext(id: <Buy me a bag of clay>, context: { presetAmounts: [500, 500] })', 'Each amount once'],
  ['setProductLinkContext(id: <On the shelf right now>, context: { providerServiceIntegrationId: 1 })', 'not found'],
  ['addLink(type: EXTENSION, input: { extensionLinkContext: { data: "{" } })', 'Invalid JSON'],
  [`updateLink(id: <From the studio>, input: { title: "${'long'.repeat(9)}" })`, 'At most 35 characters'],
  ['changeLinkType(id: <In the press>, type: CLASSIC)', 'stay what they are'],
  ['setChildLink(input: { parentId: <In the press>, childId: <Coming in spring>, position: 0 })', 'no collections'],
  ['setChildLink(input: { parentId: <In the press>, childId: <My tools>, position: 2 })', 'no such place'],
  ['removeChildLink(input: { childId: <Give a workshop>, position: -1 })', 'no such place'],
  ['reorderChildLink(input: { childId: <My tools>, position: 0 })', 'in no collection'],
  ['reorderLinks(id: <Give a workshop>, source: 2, destination: 0)', 'is in a collection'],
])('%s is refused and changes nothing', async (mutation, reason) => {
  const { list, change } = creator();
  const before = await list();
  // `__typename` can be selected on any object type, so one selection suits these mutations
  // whatever they return.
  await expect(change(mutation, '{ __typename }')).rejects.toMatchObject({ cause: expect.stringContaining(reason) });
  expect(await list()).toEqual(before);
});
