/*
 * Edits the list and the files of a link app in its editor, comparing the rows shown with the data
 * the service has stored. The steps build on each other: the order of days made first is checked
 * again after the reload, together with the file whose deletion was refused.
 */
import { Editor } from './links/Editor.ts';
import { expect, test } from './test.ts';

test.use({ story: 'musician' });

test('a link app gets a list item and a file, and keeps only what the service accepted', async ({ page, creator }) => {
  const editor = await Editor.open(page, creator, 'Visit the studio');
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const days = editor.panel.getByText(/day, \d+ to \d+$/);
  const storedData = async () => String((await editor.stored())?.context?.data);

  await button('Add another day').click();
  await page.getByLabel('One day or several').fill('Saturday');
  await page.getByLabel('From and until').fill('9 to 13');
  await button('Save').click();
  await expect(page.getByRole('dialog', { name: 'New day' })).toBeHidden();
  // The new day is last, so one step up puts Saturday before Sunday. Without Thursday, that leaves
  // Friday, Saturday, Sunday.
  await editor.panel
    .getByLabel(/^Drag to reorder/)
    .last()
    .press('ArrowUp');

  await button('Edit item Thursday, 16 to 20').click();
  await button('Remove').click();
  const expected = ['Friday, 12 to 18', 'Saturday, 9 to 13', 'Sunday, 11 to 14'];
  await expect(days).toHaveText(expected);

  // Starts listening before the click, or the event could be missed.
  const chooser = page.waitForEvent('filechooser');
  await button('Add File').click();
  await (await chooser).setFiles({ name: 'way in.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') });
  // The space of the file name is percent-encoded in the stored address.
  await expect.poll(storedData).toContain('_way%20in.pdf');

  await editor.refuse('setExtensionLinkContext');
  await button('Delete File way in.pdf').click();
  await button('Delete File').click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(editor.panel.getByText('way in.pdf')).toBeVisible();

  await editor.reload();
  await expect(days).toHaveText(expected);
  await expect(editor.panel.getByText('way in.pdf')).toBeVisible();
});
