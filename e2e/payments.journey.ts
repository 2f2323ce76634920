/*
 * Edits a request link and its payment provider at awkward moments: while a save is unanswered,
 * after a refusal, before the providers have loaded and while a wheel is turning. Requests are
 * held back by operation name to fix the order of events, and results are read both from the
 * fields and, through the editor, from the service.
 */
import { hold } from './hold.ts';
import { Editor } from './links/Editor.ts';
import { expect, press, test } from './test.ts';

const SAVE = 'setRequestLinkContext';

test.use({ story: 'musician' });

test('a request link keeps its amounts: typed quickly, refused, and right after a reload', async ({
  page,
  creator,
}) => {
  const editor = await Editor.open(page, creator, 'A song just for you');
  const amounts = editor.panel.getByRole('textbox', { name: /^Amount \d/ });
  const titles = editor.panel.getByRole('textbox', { name: /^Request \d/ });
  const storedOptions = async () => (await editor.stored())?.context?.options;
  const expectShown = async (texts: string[]) => {
    // The loop below looks only at the rows it expects, so the count has to catch any extra one.
    await expect(amounts).toHaveCount(texts.length);
    for (const [row, text] of texts.entries()) await expect(amounts.nth(row)).toHaveValue(text);
  };

  // The first response comes only when two more rows have changed, and while a third is being typed.
  const first = await hold(page, SAVE, 'response');
  await amounts.nth(0).fill('30');
  // The dot separates thousands: this is 1200, shown without the dot later and stored as 120,000.
  await amounts.nth(2).fill('1.200');
  // This removes the middle row: 30 stays at index 0, 1.200 moves from 2 to 1, and the row added
  // next gets index 2.
  await editor.panel
    .getByRole('button', { name: /^Delete Amount/ })
    .first()
    .click();
  await editor.panel.getByRole('button', { name: /^Add Another/ }).click();
  await amounts.nth(2).pressSequentially('45,');
  await first.release();
  // Goes to whatever has the focus, so the late response must have left both focus and text alone.
  // The field then reads "45,5", which isn't a whole amount.
  await page.keyboard.type('5');
  await titles.nth(2).fill('A voice message');
  await expect(editor.panel.getByText('Please enter an amount in whole dollars.')).toBeVisible();
  await amounts.nth(2).fill('45');
  await page.keyboard.press('Enter');
  // Amounts are stored in hundredths, so 45 becomes 4500.
  const options = [
    { title: 'A birthday greeting, sung', amount: 3000 },
    { title: 'A new song about someone you love', amount: 120_000 },
    { title: 'A voice message', amount: 4500 },
  ];
  await expect.poll(storedOptions).toEqual(options);

  await editor.refuse(SAVE);
  await amounts.nth(0).fill('35');
  await page.keyboard.press('Enter');
  await expect(editor.panel.getByText('Your changes haven’t been saved.')).toBeVisible();
  await expectShown(['35', '1200', '45']);
  // Puts back the stored amount, which the reload below expects.
  await amounts.nth(0).fill('30');
  await page.keyboard.press('Enter');

  // An edit before the providers have loaded must not cost the link its provider.
  const providers = await hold(page, 'getCommerceIntegrations');
  await editor.reload();
  await expectShown(['30', '1200', '45']);
  await amounts.nth(2).fill('50');
  await page.keyboard.press('Enter');
  await expect.poll(storedOptions).toEqual(options.with(2, { title: 'A voice message', amount: 5000 }));
  await providers.release();
  await expect(editor.panel.getByRole('button', { name: 'Payment provider, Square' })).toBeVisible();
});

test('a wheel that is still turning counts for "Save", but not after "Cancel"', async ({ page, creator }) => {
  const editor = await Editor.open(page, creator, 'A song just for you');
  const provider = editor.panel.getByRole('button', { name: /^Payment provider/ });
  // Returns without waiting for the wheel to settle, so the next press comes while it still turns.
  const openAndTurn = async () => {
    await provider.click();
    await page.getByRole('slider', { name: 'Payment provider' }).hover();
    await page.mouse.wheel(0, 40);
  };

  await openAndTurn();
  await press(page, 'Cancel');
  // Saving without another turn shows whether the cancelled one has left anything behind.
  await provider.click();
  await press(page, 'Save');
  await expect(provider).toHaveAccessibleName('Payment provider, Square');

  await openAndTurn();
  await press(page, 'Save');
  await expect(provider).toHaveAccessibleName('Payment provider, PayPal Japan');
});
