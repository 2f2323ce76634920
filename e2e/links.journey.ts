/*
 * Tests the list of links: changes shown before they are saved, paging, focus, scroll position and
 * dragging. The `links` fixture sets the flag for the list's mode, opens the page and hands over a
 * `LinksTab`, whose rows are compared as plain strings. Most timing is controlled with `hold`,
 * which stops a request in the browser so that the state before and after its answer can be
 * checked separately. A table of changes runs through one shared test in each mode it lists, while
 * the later tests combine changes, pages and failures.
 */
import type { Page } from '@playwright/test';
import { frames, hold } from './hold.ts';
import { storedLinks } from './links/Editor.ts';
import { LinksTab } from './links/LinksTab.ts';
import { CLAY, GLAZING, KILN, LAST, MUG, SUMMER, TOUR, VOUCHER, WHEEL, WORKSHOPS } from './links/titles.ts';
import { control, expect, queryAs, returnToForeground, tabs, test as base, type Creator } from './test.ts';

/**
 * Rows are compared as text: `- ` marks a member of the collection above it, and ` (hidden)` a
 * link that is switched off.
 */
const inside = (...titles: string[]) => titles.map((title) => `- ${title}`);
const hidden = (title: string) => `${title} (hidden)`;
const MEMBERS = inside(WHEEL, GLAZING, VOUCHER);
const NOT_SAVED = expect.stringContaining('We couldn’t save your changes');

type Mode = 'nested' | 'flat';

/** The flat list shows a collection as one row. */
const inMode = (mode: Mode, rows: string[]) => rows.filter((row) => mode === 'nested' || !row.startsWith('- '));
const START = [KILN, WORKSHOPS, ...MEMBERS, MUG, CLAY];

/**
 * A test picks the mode with `test.use({ mode })`; without it the list is nested.
 */
const test = base.extend<{ mode: Mode; links: LinksTab }>({
  mode: ['nested', { option: true }],
  links: async ({ page, creator, mode }, provide) => {
    const variant = mode === 'flat' ? 'PANEL_REORDERING' : 'CONTROL';
    // Has to come before `goto`, so that the first load already sees the flag.
    await control('setFlags', { user: creator.email, configs: { feature_linkeditor_dnd_v2: { variant } } });
    await page.goto('/');
    const links = await LinksTab.of(page);
    // The third row tells the modes apart: a member follows the collection in the nested list, the
    // next link in the flat one. A flag without effect fails here and not in the middle of a test.
    await links.expectTop([KILN, WORKSHOPS, mode === 'nested' ? `- ${WHEEL}` : MUG]);
    await provide(links);
  },
});

/**
 * One call stands for one refusal: the next request of the same operation goes through.
 */
const refuse = ({ email }: Creator, operation: string) =>
  control('refuse', { user: email, operation, message: 'Not today' });

// Tall enough to show all rows that change.
const TALL = { viewport: { width: 390, height: 1500 } };

/**
 * One row of the table below. `operation` names the request to refuse and hold, and must be one
 * that `make` causes. `after` is written for the nested list and cut down by `inMode` for the flat
 * one. Without a `toast`, saving has to stay silent.
 */
type Change = {
  name: string;
  modes: Mode[];
  operation: string;
  make: (links: LinksTab) => Promise<void>;
  after: string[];
  toast?: string;
};

const changes: Change[] = [
  {
    name: 'hiding a link',
    modes: ['nested', 'flat'],
    operation: 'updateLink',
    make: (links) => links.flip(MUG),
    after: [KILN, WORKSHOPS, ...MEMBERS, hidden(MUG), CLAY],
  },
  {
    name: 'dragging a link past a collection',
    modes: ['nested', 'flat'],
    operation: 'reorderLinks',
    // In the flat list the same result reads WORKSHOPS, MUG, KILN, CLAY, as the members drop out.
    make: (links) => links.drag(KILN, 'below', MUG),
    after: [WORKSHOPS, ...MEMBERS, MUG, KILN, CLAY],
  },
  {
    name: 'dragging a collection',
    modes: ['nested'],
    operation: 'reorderLinks',
    make: (links) => links.drag(WORKSHOPS, 'above', KILN),
    after: [WORKSHOPS, ...MEMBERS, KILN, MUG, CLAY],
  },
  {
    name: 'dragging within a collection',
    modes: ['nested'],
    operation: 'reorderChildLink',
    make: (links) => links.drag(WHEEL, 'below', GLAZING),
    after: [KILN, WORKSHOPS, ...inside(GLAZING, WHEEL, VOUCHER), MUG, CLAY],
  },
  {
    name: 'dragging into a collection',
    modes: ['nested'],
    operation: 'setChildLink',
    // A drop next to a member makes the link a member too, so MUG lands between WHEEL and GLAZING
    // and leaves the top level.
    make: (links) => links.drag(MUG, 'above', GLAZING),
    after: [KILN, WORKSHOPS, ...inside(WHEEL, MUG, GLAZING, VOUCHER), CLAY],
  },
  {
    name: 'dragging out of a collection',
    modes: ['nested'],
    operation: 'removeChildLink',
    // MUG stands at the top level, so dropping below it takes GLAZING out of the collection.
    make: (links) => links.drag(GLAZING, 'below', MUG),
    after: [KILN, WORKSHOPS, ...inside(WHEEL, VOUCHER), MUG, GLAZING, CLAY],
  },
  {
    name: 'archiving a link',
    modes: ['nested', 'flat'],
    operation: 'updateLink',
    make: (links) => links.remove(MUG, 'Archive'),
    after: [KILN, WORKSHOPS, ...MEMBERS, CLAY],
    toast: 'Link archived.',
  },
  {
    name: 'archiving a link of a collection',
    modes: ['nested'],
    operation: 'removeChildLink',
    // For a member the request to hold is `removeChildLink`, whereas a link at the top level is
    // archived with `updateLink`.
    make: (links) => links.remove(GLAZING, 'Archive'),
    after: [KILN, WORKSHOPS, ...inside(WHEEL, VOUCHER), MUG, CLAY],
    toast: 'Link archived.',
  },
  {
    name: 'deleting a link',
    modes: ['nested', 'flat'],
    operation: 'deleteLink',
    make: (links) => links.remove(MUG, 'Delete'),
    after: [KILN, WORKSHOPS, ...MEMBERS, CLAY],
    toast: 'Link deleted.',
  },
  {
    name: 'deleting a collection, whose links stay',
    modes: ['nested'],
    operation: 'deleteLink',
    // The members move up to the place of their collection, in the same order and without the
    // prefix.
    make: (links) => links.remove(WORKSHOPS, 'Delete'),
    after: [KILN, WHEEL, GLAZING, VOUCHER, MUG, CLAY],
    toast: 'Collection deleted.',
  },
];

for (const mode of ['nested', 'flat'] as const) {
  test.describe(`${mode} list`, () => {
    test.use({ ...TALL, mode });

    for (const { name, operation, make, after, toast } of changes.filter(({ modes }) => modes.includes(mode))) {
      test(`${name}: shown optimistically, rolled back when refused, kept when saved`, async ({
        page,
        creator,
        links,
      }) => {
        await refuse(creator, operation);
        // The refusal waits at the service while the request is still held in the browser. Until
        // the release the app has no answer, so the rows checked next can only come from its own
        // prediction.
        const refused = await hold(page, operation);
        await make(links);
        await links.expectTop(inMode(mode, after));
        await refused.release();
        // Back to the start, which also lets `make` run a second time from the same rows.
        await links.expectTop(inMode(mode, START));
        await expect.poll(links.toasts).toEqual([NOT_SAVED]);

        // A `hold` takes a single request, so the second attempt needs its own.
        const saved = await hold(page, operation);
        await make(links);
        // Watches the rows during the whole save, as a short flash of the old order would escape a
        // check at the end.
        await links.expectTopThroughout(inMode(mode, after), async () => {
          await saved.release();
          // Toasts add up over the test, so the one from the refused attempt still comes first.
          await expect.poll(links.toasts).toEqual(toast ? [NOT_SAVED, toast] : [NOT_SAVED]);
        });

        // After a reload the rows come from the service and no longer from what the page
        // remembered.
        await links.reload();
        await links.expectTop(inMode(mode, after));
      });
    }
  });
}

test.describe(() => {
  test.use(TALL);

  test('a new collection comes first, takes a link and lets it out again', async ({ creator, links }) => {
    const NEW = 'Add collection title';
    await refuse(creator, 'addLink');
    // A new collection is not shown in advance: the rows have to stay at START until the refusal
    // arrives.
    await links.expectTopThroughout(START, async () => {
      await links.press('Add Collection');
      await expect.poll(links.toasts).toEqual([expect.stringContaining('We couldn’t add your link')]);
    });

    await links.press('Add Collection');
    await links.expectTop([NEW, ...START]);
    // Right below the title of an empty collection means inside it, and above the title means
    // outside.
    await links.drag(KILN, 'below', NEW);
    await links.expectTop([NEW, `- ${KILN}`, WORKSHOPS]);
    await links.drag(KILN, 'above', NEW);
    await links.expectTop([KILN, NEW, WORKSHOPS]);
    await links.saved();
    await links.reload();
    await links.expectTop([KILN, NEW, WORKSHOPS]);
  });

  test('an archived link is in the archive, however late it is saved, and comes back', async ({
    page,
    creator,
    links,
  }) => {
    // The archive is opened while the request is still held, so MUG has to enter a list that is
    // already on the screen.
    const archiving = await hold(page, 'updateLink');
    await links.remove(MUG, 'Archive');
    await links.press('View archive');
    await archiving.release();
    await links.expectTop([MUG, SUMMER, TOUR]);

    // Ends with the check that MUG has left the archive. Both callers hold the request first, so
    // this is seen before any answer.
    const restore = async () => {
      await links.row(MUG).click();
      await links.press('More');
      await page.getByRole('menuitem', { name: 'Restore' }).click();
      await links.expectTop([SUMMER, TOUR]);
    };
    await refuse(creator, 'updateLink');
    const refused = await hold(page, 'updateLink');
    await restore();
    await refused.release();
    await links.expectTop([MUG, SUMMER, TOUR]);
    await expect.poll(links.toasts).toEqual(['Link archived.', NOT_SAVED]);

    const restoring = await hold(page, 'updateLink');
    await restore();
    // Leaves the archive before the answer, so the restored link has to reach the other list.
    await links.press('Back');
    await restoring.release();
    // A restored link comes first, not back between the collection and CLAY where it was archived.
    await links.expectTop([MUG, KILN, WORKSHOPS, ...MEMBERS, CLAY]);
    await links.reload();
    await links.expectTop([MUG, KILN, WORKSHOPS, ...MEMBERS, CLAY]);
  });

  test('quick changes end as they were made, without the one that is refused', async ({ page, creator, links }) => {
    // Holds the first reorder, so that the later changes are made while it is unanswered.
    const first = await hold(page, 'reorderLinks');
    await refuse(creator, 'deleteLink');
    // The steps lead from START as follows: KILN goes below MUG, then back above it but now after
    // the collection; CLAY joins the collection between WHEEL and GLAZING; MUG is hidden; WHEEL
    // disappears.
    await links.drag(KILN, 'below', MUG);
    await links.drag(KILN, 'above', MUG);
    await links.drag(CLAY, 'above', GLAZING);
    await links.flip(MUG);
    await links.remove(WHEEL, 'Delete');
    await links.expectTop([WORKSHOPS, ...inside(CLAY, GLAZING, VOUCHER), KILN, hidden(MUG)]);

    await first.release();
    // Only the refused deletion is undone. WHEEL returns to the front of the collection, and CLAY
    // stays behind it, though it was dropped before WHEEL was deleted.
    const after = [WORKSHOPS, ...inside(WHEEL, CLAY, GLAZING, VOUCHER), KILN, hidden(MUG)];
    await links.expectTop(after);
    await expect.poll(links.toasts).toEqual([NOT_SAVED]);
    await links.reload();
    await links.expectTop(after);
  });

  test('a late refresh does not revert a change', async ({ page, links }) => {
    // Holding the response means that the service has already answered, with MUG still visible.
    // Were the request held instead, the answer could include the change and prove nothing.
    const refresh = await hold(page, 'getLinks', 'response');
    await links.pull();
    // Without this wait, MUG could be flipped before the old answer was fetched.
    await refresh.sent;
    await links.flip(MUG);
    await links.expectTopThroughout([KILN, WORKSHOPS, ...MEMBERS, hidden(MUG)], async () => {
      await refresh.release();
      await links.saved();
    });
  });

  test('after a deletion whose response is lost, a drop is saved where it was made', async ({ creator, links }) => {
    await control('loseResponse', { user: creator.email, operation: 'deleteLink' });
    await links.remove(KILN, 'Delete');
    await expect.poll(links.toasts).toEqual([expect.stringContaining('Link deleted')]);
    await links.expectTop([WORKSHOPS, ...MEMBERS, MUG, CLAY]);
    // KILN is gone by now, so the drop has to be counted in a list without it: MUG moves up to the
    // first place.
    await links.drag(WORKSHOPS, 'below', MUG);
    const after = [MUG, WORKSHOPS, ...MEMBERS, CLAY];
    await links.expectTopThroughout(after, () => links.saved());
    await links.reload();
    await links.expectTop(after);
  });

  test('a list that fails to load shows no links, and loads on retry', async ({ page, links }) => {
    // Fails only the first page. The service's `refuse` could be used up by a prefetch of the next one.
    let isFailing = false;
    await page.route('**/graphql', (route) => {
      // The first page has no `skip`, or a `skip` of 0. Requests without a JSON body fall back to
      // an empty object and pass.
      const { operationName, variables } = route.request().postDataJSON() ?? {};
      return isFailing && operationName === 'getLinks' && !variables.skip ? route.abort() : route.fallback();
    });
    // The flag is set before `open` and cleared before the retry, so the first page fails for as
    // long as the message is being checked.
    async function failsThenShows(open: () => Promise<void>, rows: string[]) {
      isFailing = true;
      await open();
      await expect(page.getByText("We're having issues loading your links")).toBeVisible();
      // The rows shown before must not remain under the message.
      await expect.poll(links.rows).toEqual([]);
      isFailing = false;
      await links.press('Try Again');
      await links.expectTop(rows);
    }
    await failsThenShows(() => links.reload(), START);
    await failsThenShows(() => links.pull(), START);
    await failsThenShows(() => links.press('View archive'), [SUMMER, TOUR]);
    await failsThenShows(() => links.press('Back'), START);
  });

  test('without a connection a change is rolled back; with one it is saved', async ({ context, links }) => {
    await context.setOffline(true);
    await links.drag(KILN, 'below', MUG);
    // Allows for other toasts beside this one while the connection is off.
    await expect.poll(links.toasts).toContainEqual(NOT_SAVED);
    await links.expectTop(START);
    await context.setOffline(false);
    await links.drag(KILN, 'below', MUG);
    await links.expectTopThroughout([WORKSHOPS, ...MEMBERS, MUG, KILN], () => links.saved());
  });
});

const FIRST_PAGE_END = 'The kiln opens: watch live';
/**
 * The rows after the first page as the nested list shows them, members and hidden links included.
 * The flat list leaves out the one with the prefix.
 */
const LATER_PAGES = [
  'My tools',
  'Songs for the wheel',
  'In the press',
  '- Ten potters to follow',
  'Coming in spring',
  'How I pack and send',
  'Colours of this year',
  'Studio diary',
  'On the shelf right now',
  'Ask me anything',
  'Figures in clay',
  hidden('Free glaze recipes'),
  hidden('Video: my first wheel'),
];

for (const mode of ['nested', 'flat'] as const) {
  test.describe(`${mode} list`, () => {
    test.use({ mode });

    test('pages load up to the last link, even after one has failed', async ({ page, creator, links }) => {
      await refuse(creator, 'getLinks');
      const failing = await hold(page, 'getLinks');
      await links.scrollTo(FIRST_PAGE_END);
      await failing.release();
      // Moves away from the end and comes back, which gives the list a reason to ask for the
      // failed page again.
      await links.scroll(-1200);
      const rows = await links.scrollTo(LAST);
      // Compares the whole rest of the list, so a page loaded twice, left out or out of order
      // shows up here.
      expect(rows.slice(rows.indexOf(FIRST_PAGE_END) + 1)).toEqual(inMode(mode, LATER_PAGES));
      expect(await links.toasts()).toEqual([]);
    });
  });
}

test('a failed page is retried for a user who stays at the end of the list', async ({ page, creator, links }) => {
  await refuse(creator, 'getLinks');
  const failing = await hold(page, 'getLinks');
  await links.scrollTo(FIRST_PAGE_END);
  await links.scroll(1000);
  await failing.release();
  // Small moves up and down stand for a user who stays near the end. They repeat until the first
  // row of the next page is there, since the time of the retry is not known.
  await expect(async () => {
    await links.scroll(-50);
    await links.scroll(200);
    expect(await links.rows()).toContain(LATER_PAGES[0]);
  }).toPass({ timeout: 15_000 });
});

test('links show even after a whole page of unknown link types', async ({ page, links }) => {
  let isFailing = true;
  await page.route('**/graphql', async (route) => {
    const { operationName, variables } = route.request().postDataJSON() ?? {};
    if (operationName !== 'getLinks') return route.fallback();
    // Failing the later pages at first leaves nothing to show, as the first page has no usable
    // link. After the retry they load, and their rows have to stand at the top of the list.
    if (variables.skip) return isFailing ? route.abort() : route.fallback();
    const response = await route.fetch();
    const json = await response.json();
    for (const link of json.data.getLinks.items) link.type = null;
    return route.fulfill({ response, json });
  });
  await links.reload();
  await expect(page.getByText("We're having issues loading your links")).toBeVisible();
  isFailing = false;
  await links.press('Try Again');
  await links.expectTop(LATER_PAGES.slice(0, 2));
});

test('arrow keys move a link beyond the screen, and the focus stays on it', async ({ page, links }) => {
  const grip = links.row(KILN).getByRole('slider');
  await grip.press('ArrowDown');
  // The collection has three members. KILN enters as a fourth, in first place.
  await expect(grip).toHaveAttribute('aria-valuetext', `1 of 4 in ${WORKSHOPS}`);
  // Starts at 1 because one step is already made, which gives 14 in all. The key goes to the page
  // and not to `grip`, so it moves KILN only as long as the focus has stayed there.
  for (let step = 1; step < 14; step += 1) {
    await page.keyboard.press('ArrowDown');
    await links.saved();
  }
  await expect(grip).toBeFocused();
  await expect(grip).toBeInViewport();

  await links.scrollTo(LAST);
  await links.scroll(-4000);
  await links.expectTop([WORKSHOPS]);
  // After scrolling to the end and back, no row but KILN's may have the focus.
  await expect(page.locator('[data-testid$="-row"]:focus-within').filter({ hasNotText: KILN })).toHaveCount(0);
});

test('the Tab key visits the rows in order, and none while another tab shows', async ({ page, links }) => {
  const visited = new Set<string>();
  async function pressTab() {
    await page.keyboard.press('Tab');
    await frames(page, 3);
    // Gives the title of the row around the focused element, or undefined when the focus is
    // outside the rows.
    const title = await page.evaluate(() => {
      const row = document.activeElement?.closest('[data-testid="linkListItemContainer"]');
      return row?.querySelector<HTMLElement>('[role="button"]')?.innerText.split('\n')[0];
    });
    if (title) visited.add(title);
  }
  await links.scrollTo(LAST);
  await links.scroll(-600);
  // Strips the marks, since `visited` holds bare titles: `- Ten potters to follow` becomes `Ten
  // potters to follow`.
  const [first = '', ...others] = (await links.rows()).map((row) => row.replace(/^- | \(hidden\)$/g, ''));
  await links.row(first).getByRole('slider').focus();
  // A row can have several stops, so this goes on until as many titles as rows were seen, with 100
  // presses as the limit. A Set keeps the order of first visits, which is what the next line
  // compares.
  for (let stop = 0; stop < 100 && visited.size <= others.length; stop += 1) await pressTab();
  expect([...visited]).toEqual([first, ...others]);

  visited.clear();
  await tabs(page).nth(2).click();
  for (let stop = 0; stop < 20; stop += 1) await pressTab();
  expect([...visited]).toEqual([]);
});

test('the list keeps its scroll position after a visit to the editor', async ({ links }) => {
  const TOOLS = 'My tools';
  await links.scrollTo(TOOLS);
  await links.scroll(250);
  // Rows still in motion would make the comparison with the later list depend on timing.
  await links.waitUntilStable(TOOLS);
  const before = await links.rows();
  await links.row(TOOLS).getByRole('button').first().click();
  await links.press('Done');
  await links.waitUntilStable(TOOLS);
  expect(await links.rows()).toEqual(before);
});

async function returnAfterMinute(page: Page) {
  await page.evaluate(() => {
    // Computed once, so the page's clock then stands still a minute ahead. A second call adds
    // another minute to that.
    const later = Date.now() + 60_000;
    Date.now = () => later;
  });
  await returnToForeground(page);
}

test('after a return, links from the web come in without moving what is on the screen', async ({
  page,
  creator,
  links,
}) => {
  await page.mouse.move(195, 500);
  await links.scroll(350);
  await links.waitUntilStable(MUG);
  const kiln = (await storedLinks(creator)).find(({ title }) => title === KILN);
  // Both changes happen above the rows on the screen: first KILN goes, then a header comes in at
  // the top. Either would push the visible rows if the scroll position were not adjusted.
  for (const change of [`deleteLink(id: ${kiln?.id})`, 'addLink(type: HEADER, input: { title: "From the web" })']) {
    await queryAs(creator, `mutation { ${change} { id } }`);
    // The app asks for them once the new list shows.
    const notifications = await hold(page, 'getNotificationsForLinks');
    // The rows are read before the return, so they serve as the fixed picture for all that
    // follows.
    await links.expectTopThroughout(await links.rows(), async () => {
      await returnAfterMinute(page);
      await notifications.sent;
      // Some more frames, to catch a jump that comes after the new list has been shown.
      await frames(page, 30);
    });
    await notifications.release();
  }
  await links.scroll(-4000);
  await links.expectTop(['From the web', WORKSHOPS]);
});

test('no link gets lost between pages when others are removed meanwhile', async ({ page, links }) => {
  const deleting = await hold(page, 'deleteLink');
  const nextPage = await hold(page, 'getLinks');
  await links.remove(KILN, 'Delete');
  await links.scrollTo(FIRST_PAGE_END);
  await deleting.release();
  await nextPage.sent;
  // The request for the next page is already made but has not reached the service. Each link
  // removed now moves the later ones up by one, so a `skip` counted earlier would pass over the
  // start of LATER_PAGES.
  await links.remove('Price list for shops', 'Archive');
  await nextPage.release();
  const rows = await links.scrollTo(LAST);
  expect(rows.slice(rows.indexOf(FIRST_PAGE_END) + 1)).toEqual(LATER_PAGES);
});

test.describe(() => {
  test.use({ hasTouch: true });

  test('a touch drag at the bottom edge auto-scrolls through all pages to the end, also after a return', async ({
    page,
    links,
  }) => {
    const { x, y } = await links.grip(KILN);
    // Raw touch events keep the finger down between the steps, whereas Playwright's own
    // touchscreen only taps.
    const screen = await page.context().newCDPSession(page);
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
      screen.send('Input.dispatchTouchEvent', { type, touchPoints });

    await touch('touchStart', { x: x + 100, y });
    await expect(links.lifted).toBeVisible();
    await returnAfterMinute(page);
    // Moves in steps of 10 and then rests near the bottom edge. No further events follow, so the
    // list has to keep scrolling under a finger that is still.
    for (let height = y; height <= 820; height += 10) await touch('touchMove', { x: x + 100, y: height });
    await expect.poll(links.rows, { timeout: 40_000 }).toContain(hidden(LAST));
    // Lets the list come to rest first, so that the drop lands after the last row.
    await links.waitUntilStable(LAST);
    await touch('touchEnd');
    await expect.poll(async () => (await links.rows()).slice(-2)).toEqual([hidden(LAST), KILN]);

    // The move is sent once the row has settled.
    await expect(links.lifted).toHaveCount(0);
    await links.saved();
    await links.reload();
    await links.expectTop([WORKSHOPS]);
    // Scrolls through the reloaded pages to find KILN at the very end, behind the hidden last
    // link.
    expect((await links.scrollTo(KILN)).slice(-2)).toEqual([hidden(LAST), KILN]);
  });
});
