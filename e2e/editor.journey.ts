/*
 * Changes a link's title and URL in its editor. In both tests the first save is refused, and the
 * typed value has to stay in its field; the second is accepted, and has to be there after a
 * reload.
 */
import { hold } from './hold.ts';
import { Editor } from './links/Editor.ts';
import { VOUCHER } from './links/titles.ts';
import { expect, test } from './test.ts';

const VIDEO = 'https://www.youtube.com/watch?v=glazing-a-bowl';

test('a link of a later page opens by a deep link, and is retitled', async ({ page, creator }) => {
  const editor = await Editor.open(page, creator, 'Free glaze recipes');
  const title = page.getByPlaceholder('Enter title');

  await editor.refuse('updateLink');
  await title.fill('Refused recipes');
  // No button saves the title: it is sent when the focus moves on to another field.
  await page.getByPlaceholder('Enter URL').click();
  await expect(page.getByTestId('toast')).toContainText('We couldn’t save your changes');
  await expect(title).toHaveValue('Refused recipes');
  await expect(editor.screen.getByText('Your changes haven’t been saved.')).toBeVisible();
  // The failed save must not pull the focus back to the title.
  await expect(page.getByPlaceholder('Enter URL')).toBeFocused();

  // Closing the editor saves too.
  await expect(page.getByTestId('loading-overlay')).toHaveCount(0);
  await title.fill('Glaze recipes');
  await editor.close();
  // The save can still be on its way when the editor has closed, so the stored title is polled.
  await expect.poll(async () => (await editor.stored())?.title).toBe('Glaze recipes');
  await editor.reload();
  await expect(title).toHaveValue('Glaze recipes');
});

test('a new URL changes the link’s title and type', async ({ page, creator }) => {
  const editor = await Editor.open(page, creator, VOUCHER);
  const url = page.getByPlaceholder('Enter URL');

  await editor.refuse('updateLink');
  await url.fill(VIDEO);
  await url.press('Enter');
  await expect(page.getByTestId('toast')).toBeVisible();
  await expect(url).toHaveValue(VIDEO);
  // The failed attempt has to be over before the field is filled again.
  await expect(page.getByTestId('loading-overlay')).toHaveCount(0);

  // Saving a new URL takes two operations: updateLink, which was refused above, and
  // changeLinkType, which is held here.
  const typeChange = await hold(page, 'changeLinkType');
  await url.fill(VIDEO);
  await url.press('Enter');
  // From here until the release, the request is out but unanswered, so the overlay is sure to be
  // needed.
  await typeChange.sent;
  await expect(page.getByTestId('loading-overlay')).toBeVisible();
  await typeChange.release();
  await expect(editor.tab('YouTube')).toHaveAttribute('aria-selected', 'true');

  await editor.reload();
  await expect(url).toHaveValue(VIDEO);
  await expect(page.getByPlaceholder('Enter title')).not.toHaveValue(VOUCHER);
  await expect(editor.tab('YouTube')).toHaveAttribute('aria-selected', 'true');
});
