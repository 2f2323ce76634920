/*
 * Opens a music link as on Android, scrolls its panel with the wheel, then drags one service to
 * the top and reads the new order from the service.
 */
import { Editor } from './links/Editor.ts';
import { expect, tabs, test, turnWheel } from './test.ts';

test.use({ story: 'musician' });

test('on Android, the music panel scrolls and its services are reordered', async ({ page, creator }) => {
  // The tab remembers the platform.
  await page.goto('/?os=android');
  // Lets the app start with the platform in the query before `Editor.open` goes to an address
  // without it.
  await expect(tabs(page).first()).toBeVisible();
  const editor = await Editor.open(page, creator, 'Window Seat');
  await expect(editor.panel.getByText('Spinrilla')).toBeVisible();
  await page.mouse.move(195, 600);
  await turnWheel(page, 2000);
  await expect(editor.panel.getByText('Access more options on web')).toBeInViewport();

  await editor.panel.getByRole('button', { name: 'Reorder Services' }).click();
  const row = (name: string) => page.getByTestId('item-row').filter({ has: page.getByText(name, { exact: true }) });
  await row('Deezer').getByRole('slider').hover();
  await page.mouse.down();
  await page.mouse.move(40, 280, { steps: 4 });
  await expect(page.getByTestId('lifted-row')).toBeVisible();
  // Moves on only once the row is lifted.
  await page.mouse.move(40, 90, { steps: 8 });
  await page.mouse.up();

  await expect.poll(editor.stored).toHaveProperty('context.options.0.type', 'deezer');
});
