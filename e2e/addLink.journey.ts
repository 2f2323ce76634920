/*
 * Adds links in a browser against a service that the tests can tell to refuse or delay an
 * operation. Most tests begin with openAddScreen, one with a collection's editor; they then paste
 * or type a URL, or pick an app. That the URL field is gone is taken as the sign that the add
 * screen has closed. Only then is the order of the links checked.
 */
import type { Page } from '@playwright/test';
import { hold } from './hold.ts';
import { Editor, storedLinks } from './links/Editor.ts';
import { LinksTab } from './links/LinksTab.ts';
import { KILN, WORKSHOPS } from './links/titles.ts';
import { serviceUrl } from './server/urls.ts';
import { control, expect, press, test } from './test.ts';

const urlField = (page: Page) => page.getByLabel('URL or App');

async function openAddScreen(page: Page, path = '/'): Promise<LinksTab> {
  await page.goto(path);
  const links = await LinksTab.of(page);
  await links.press('Add New Link');
  await expect(page.getByTestId('link-music')).toBeVisible();
  return links;
}

// Covers both sides of a paste: the test's own write to the clipboard and the app's read of it.
test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

/**
 * `choose` prepares the screen, and is left out where pressing `button` is enough. `stored` has to
 * match only a part of the link that the service keeps, and `row` is the title expected at the top
 * of the list.
 */
type Way = {
  name: string;
  choose?: (page: Page) => Promise<void>;
  button: string;
  stored: Record<string, unknown>;
  row: string;
};

const ways: Way[] = [
  {
    name: 'a pasted URL',
    async choose(page) {
      await page.evaluate(() => navigator.clipboard.writeText('https://youtu.be/trimming-a-bowl'));
      await press(page, 'Use URL from clipboard');
    },
    button: 'Add Link',
    stored: { type: 'YOUTUBE_VIDEO', modifiers: expect.objectContaining({ thumbnailUrl: expect.any(String) }) },
    row: 'Trimming a bowl',
  },
  {
    name: 'a TikTok short link',
    // The short URL is typed, but the stored one must be where it leads: /tiktok/t/glazing ends up
    // as /tiktok/video/glazing.
    choose: (page) => urlField(page).fill(`${serviceUrl}/tiktok/t/glazing`),
    button: 'Add Link',
    stored: { type: 'CLASSIC', url: `${serviceUrl}/tiktok/video/glazing` },
    row: 'Glazing',
  },
  {
    name: 'a link app of the catalogue',
    button: 'GoFundMe',
    stored: { type: 'EXTENSION', context: expect.objectContaining({ linkTypeId: 'go-fund-me', hasUrl: true }) },
    row: 'Title',
  },
];

for (const { name, choose, button, stored, row } of ways) {
  test(`${name} is added at the second attempt, and is there after a reload`, async ({ page, creator }) => {
    const links = await openAddScreen(page);
    await choose?.(page);
    // The test counts on the first press using up this refusal, as nothing lifts it before the
    // second.
    await control('refuse', { user: creator.email, operation: 'addLink', message: 'Not today' });
    await press(page, button);
    await expect.poll(links.toasts).toEqual([expect.stringContaining('We couldn’t add your link')]);

    // The hold has to be in place before the press, or the answer could come before the overlay
    // has been seen.
    const adding = await hold(page, 'addLink');
    await press(page, button);
    await expect(page.getByTestId('loading-overlay')).toBeVisible();
    await adding.release();
    await expect(urlField(page)).toHaveCount(0);
    // With KILN right below the new row, the refused attempt has left nothing behind: a second
    // copy would stand between them.
    await links.expectTop([row, KILN]);
    await links.reload();
    await links.expectTop([row, KILN]);
    expect(await storedLinks(creator)).toContainEqual(expect.objectContaining(stored));
  });
}

test('a search result is added from the header’s search, after it was closed and opened again', async ({
  page,
  creator,
}) => {
  const configs = { search_link_apps_entry_point: { variant: 'screen_header' } };
  await control('setFlags', { user: creator.email, configs });
  const links = await openAddScreen(page);
  await press(page, 'Search link apps');
  await page.getByRole('searchbox').click();
  await page.keyboard.type('givaway');
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);

  // Nothing is typed this time, so Gleam has to be offered without a new query.
  await press(page, 'Search link apps');
  await press(page, 'Add: Gleam');
  await expect(urlField(page)).toHaveCount(0);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await links.expectTop(['Title', KILN]);
});

test('a link added from a collection’s editor becomes its first member', async ({ page, creator }) => {
  await control('setFlags', {
    user: creator.email,
    configs: { feature_linkeditor_dnd_v2: { variant: 'PANEL_REORDERING' } },
  });
  const editor = await Editor.open(page, creator, WORKSHOPS);
  // A locator is looked up anew at each use, so this one finds the new first member, also after
  // the reload.
  const firstMember = editor.panel.getByTestId('linkListItemContainer').first();
  await press(page, 'Add');
  await urlField(page).fill('example.com/raku-night');
  await page.keyboard.press('Enter');
  await expect(urlField(page)).toHaveCount(0);
  await expect(firstMember).toContainText('Raku night');
  await editor.reload();
  await expect(firstMember).toContainText('Raku night');
});

test('a refused paste says so and keeps what was typed', async ({ page }) => {
  // The permissions granted above hold here too, so the refusal has to come from the `blocked`
  // query.
  const links = await openAddScreen(page, '/?blocked=clipboard');
  await urlField(page).fill('example.com');
  await press(page, 'Use URL from clipboard');
  await expect.poll(links.toasts).toEqual([expect.stringContaining('couldn’t read your clipboard')]);
  await expect(urlField(page)).toHaveValue('example.com');
});
