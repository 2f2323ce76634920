/*
 * Sets the schedule, redirect, lock and thumbnail of a link in the tabs of its editor. Each test
 * changes something through the panel, then reads the link back with `editor.stored()`, so that it
 * compares what is shown with what was saved. The schedule test depends on the browser's time
 * zone, which is fixed for the file.
 */
import type { Page } from '@playwright/test';
import { Editor } from './links/Editor.ts';
import { MUG } from './links/titles.ts';
import { expect, test } from './test.ts';

test.use({ timezoneId: 'Europe/Paris' });

/** Turns one wheel of the open picker with the keyboard, and saves. */
async function turnWheel(page: Page, label: string, key: string) {
  const wheel = page.getByRole('slider', { name: label, exact: true });
  const before = await wheel.getAttribute('aria-valuetext');
  await wheel.press(key);
  // Waits for the key to take effect, as saving earlier would store the old value.
  await expect(wheel).not.toHaveAttribute('aria-valuetext', before ?? '');
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(wheel).toBeHidden();
}

test('a schedule keeps its local time in another zone, survives a reload, and stands in a redirect’s way', async ({
  page,
  creator,
}) => {
  const editor = await Editor.open(page, creator, MUG);
  const modifiers = async () => (await editor.stored())?.modifiers;
  const start = editor.panel.getByRole('button', { name: /^Start time,/ });
  await editor.tab('Schedule').click();
  await start.click();
  await turnWheel(page, 'Day', 'End');
  await expect(page.getByText('Link scheduled')).toBeVisible();
  const inParis = (await modifiers())?.scheduleStart ?? '';
  // Paris is at +01:00 in winter and +02:00 in summer, so the check holds on whatever date the
  // wheel ends.
  expect(inParis).toMatch(/\+0[12]:00$/);
  const shown = await start.innerText();

  await editor.panel.getByRole('button', { name: /^Start timezone/ }).click();
  await turnWheel(page, 'Start timezone', 'Home');
  // The first 19 characters are the date and time without the offset. `2030-05-31T10:00:00+02:00`
  // has to become `2030-05-31T10:00:00-12:00`: the clock time stays and the moment moves.
  await expect.poll(async () => (await modifiers())?.scheduleStart).toBe(`${inParis.slice(0, 19)}-12:00`);

  await editor.reload();
  await editor.tab('Schedule').click();
  // The text must not be converted to the browser's zone on loading.
  await expect(start).toHaveText(shown);

  await editor.tab('Redirect').click();
  await editor.panel.getByRole('button', { name: 'Disable schedule' }).click();
  await editor.panel.getByRole('button', { name: 'Enable Redirect' }).click();
  await expect(editor.panel.getByRole('timer')).toBeVisible();
  // Turning on the redirect takes its zone from the browser, not the -12:00 chosen for the
  // schedule.
  await expect.poll(modifiers).toMatchObject({ scheduleStart: null, forwardingTimezone: 'Europe/Paris' });
});

test('a link is locked with a code and an age, and stays locked when unlocking is refused', async ({
  page,
  creator,
}) => {
  const editor = await Editor.open(page, creator, MUG);
  const gate = async () => (await editor.stored())?.gate;
  const codeLock = editor.panel.getByRole('checkbox', { name: /^Code/ });
  await editor.tab('Lock').click();
  await codeLock.click();
  await editor.panel.getByLabel('Code, digit 1').click();
  // The letter is dropped and the digits around it close up, which gives 4711.
  await page.keyboard.type('4x711');
  // Going straight on to the next lock saves the code, and neither write loses the other.
  await editor.panel.getByRole('checkbox', { name: /^Date of Birth/ }).click();
  await editor.panel.getByRole('button', { name: /^Minimum age/ }).click();
  await turnWheel(page, 'Minimum age', 'ArrowDown');
  await expect(editor.panel.getByText('Age 13 active')).toBeVisible();
  // `activeOrder` lists the locks in the order they were turned on.
  const locked = { activeOrder: ['passcode', 'age'], passcode: { code: '4711' }, age: { minAge: 13 } };
  await expect.poll(gate).toMatchObject(locked);

  await editor.reload();
  await editor.tab('Lock').click();
  await editor.panel.getByRole('button', { name: /^Code/ }).click();
  await editor.panel.getByLabel('Code, digit 1').click();
  // A new code may begin like the old one.
  await page.keyboard.press('4');
  await expect(editor.panel.getByLabel('Code, digit 2')).toBeFocused();

  await editor.refuse('setLinkGatingRule');
  await codeLock.click();
  await expect(page.getByText(/We couldn’t save your changes/)).toBeVisible();
  // The box must return to the stored state, or the link would look unlocked while its gate still
  // stands.
  await expect(codeLock).toBeChecked();
  expect(await gate()).toMatchObject(locked);
});

test('a picture from a file becomes the thumbnail', async ({ page, creator }) => {
  const editor = await Editor.open(page, creator, 'Price list for shops');
  await editor.tab('Thumbnail').click();
  await editor.panel.getByRole('button', { name: 'Add a thumbnail' }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Choose from Library').click();
  await (await chooser).setFiles('assets/icon.png');
  await page.getByTestId('picture-cropper').getByRole('button', { name: 'Done' }).click();

  await expect(page.getByText('Choose from Library')).toBeHidden();
  // A PNG goes in and a JPEG comes out, so name and content type are both checked.
  await expect(editor.panel.locator('img')).toHaveAttribute('src', /icon\.jpeg$/);
  // Fetches the stored address rather than the one shown, which proves that the upload itself can
  // be read.
  const uploaded = await page.request.get((await editor.stored())?.modifiers.thumbnailUrl ?? '');
  expect(uploaded.headers()['content-type']).toBe('image/jpeg');
});
