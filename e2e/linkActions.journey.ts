/*
 * Changes links through the "More" menu of their editor, and by dragging and swiping, then checks
 * the list and what is left after a reload. Where a refusal is tested, it is set up before the
 * action: the first attempt meets it and has to leave the list as it was, and the same action then
 * goes through. An `Editor` stands for the open link and a `LinksTab` for the rows and toasts of
 * the page, so both are used side by side in a test.
 */
import type { Page } from '@playwright/test';
import { Editor } from './links/Editor.ts';
import { LinksTab } from './links/LinksTab.ts';
import { CLAY, GLAZING, KILN, MUG, PRESS, SUMMER, VOUCHER, WHEEL, WORKSHOPS } from './links/titles.ts';
import { control, expect, test } from './test.ts';

/**
 * With this variant a collection takes one row in the list, so its members are looked up in its
 * editor.
 */
const panelReordering = { configs: { feature_linkeditor_dnd_v2: { variant: 'PANEL_REORDERING' } } };

test.use({ viewport: { width: 390, height: 1200 } });

async function chooseFromMenu(page: Page, entry: string) {
  await page.getByRole('button', { name: 'More', exact: true }).click();
  await page.getByRole('menuitem', { name: entry, exact: true }).click();
}

/**
 * Given an array, `toContainText` looks for the titles in this order but ignores further rows. A
 * title that must be gone needs its own check.
 */
const expectMembers = ({ panel }: Editor, titles: string[]) =>
  expect(panel.getByTestId('linkListItemContainer')).toContainText(titles);

test('a link moves into a collection of a later page, after a refusal', async ({ page, creator }) => {
  await control('setFlags', { user: creator.email, ...panelReordering });
  const editor = await Editor.open(page, creator, MUG);

  await editor.refuse('setChildLink');
  await chooseFromMenu(page, 'Move to collection');
  // This button sends the move at once. The second attempt goes the other way: it opens the
  // collection and confirms there.
  await page.getByRole('button', { name: `Select: ${PRESS}` }).click();
  await expect(page.getByText('Something went wrong, try again soon.')).toBeVisible();

  await chooseFromMenu(page, 'Move to collection');
  await page.getByRole('button', { name: `${PRESS}: 1 link` }).click();
  await page.getByRole('button', { name: `Move to "${PRESS}"` }).click();
  await expect(page.getByText(`Added to "${PRESS}"`)).toBeVisible();
  await editor.close();
  await (await LinksTab.of(page)).expectTop([KILN, WORKSHOPS, CLAY]);

  await expectMembers(await Editor.open(page, creator, PRESS), [MUG, 'Ten potters to follow']);
});

test('a member is archived, after a refusal', async ({ page, creator }) => {
  const start = [KILN, WORKSHOPS, `- ${WHEEL}`, `- ${GLAZING}`, `- ${VOUCHER}`, MUG];
  // Matches by `includes` because the row carries the prefix of a member, `- `, before its title.
  const without = start.filter((row) => !row.includes(GLAZING));
  const editor = await Editor.open(page, creator, GLAZING);
  const links = await LinksTab.of(page);
  // Returns once the editor has closed and the change has been answered, so the next step starts
  // from a settled list.
  const archive = async () => {
    await chooseFromMenu(page, 'Delete');
    await links.choose('No, archive instead');
    await expect(editor.screen).toBeHidden();
    await links.saved();
  };

  await editor.refuse('updateLink');
  await archive();
  await expect.poll(links.toasts).toEqual(['Failed to archive link']);
  await links.expectTop(start);

  // The first attempt closed the editor although it was refused, so the link is opened again from
  // its restored row.
  await links.row(GLAZING).click();
  await archive();
  await links.reload();
  await links.expectTop(without);
});

test('an archived link is restored, after a refusal', async ({ page, creator }) => {
  const editor = await Editor.open(page, creator, SUMMER);
  const links = await LinksTab.of(page);

  await editor.refuse('updateLink');
  await chooseFromMenu(page, 'Restore');
  await expect.poll(links.toasts).toEqual([expect.stringContaining('We couldn’t save your changes')]);
  // The refused link must not stay on top of the list, where a restored one goes.
  await links.expectTop([KILN]);

  await links.press('View archive');
  await links.row(SUMMER).click();
  await chooseFromMenu(page, 'Restore');
  await links.saved();
  await links.reload();
  await links.expectTop([SUMMER, KILN]);
});

test('members are dragged and swiped in the editor of their collection', async ({ page, creator }) => {
  await control('setFlags', { user: creator.email, ...panelReordering });
  const editor = await Editor.open(page, creator, WORKSHOPS);
  const rows = await LinksTab.of(page);

  await rows.drag(VOUCHER, 'above', WHEEL);
  await expectMembers(editor, [VOUCHER, WHEEL, GLAZING]);
  await rows.remove(WHEEL, `Remove from ${WORKSHOPS}`);
  await rows.saved();

  await editor.reload();
  await expectMembers(editor, [VOUCHER, GLAZING]);
  await expect(editor.panel.getByText(WHEEL)).toHaveCount(0);
});

test('a double tap on a sheet that fades out archives once', async ({ page, creator }) => {
  await page.goto('/?os=android');
  const links = await LinksTab.of(page);
  await links.remove(MUG, 'Archive', 2);
  await links.saved();
  // Counted after `saved`, so that a request from the second tap would have been sent by then.
  expect(await control('sent', { operation: 'updateLink', user: creator.email })).toHaveLength(1);
});
