/*
 * Talks to the coach, which is opened from the analytics tab, through suggested questions, the
 * keyboard and clicks. A visible answer shows that a question got through. The number of
 * ChatCompletion requests, read at the end of each test, shows that nothing was sent twice or by
 * mistake.
 */
import type { Page } from '@playwright/test';
import { control, expect, tabs, test, type Creator } from './test.ts';

/**
 * By default a name also matches as a part of a longer one, so without `exact` a short name such
 * as "Ask" could find several buttons.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const field = (page: Page) => page.getByRole('textbox', { name: 'Ask a question' });

const questions = ({ email }: Creator) => control<unknown[]>('sent', { operation: 'ChatCompletion', user: email });

async function openCoach(page: Page): Promise<void> {
  await page.goto('/');
  await tabs(page).filter({ hasText: 'Analytics' }).click();
  await button(page, 'Ask').click();
}

test('a conversation with the coach: suggested and typed questions, and feedback', async ({ page, creator }) => {
  await openCoach(page);
  await button(page, 'How is my page doing?').click();
  await expect(page.getByText(/your page had/)).toBeVisible();
  await button(page, 'Helpful').click();
  await expect(page.getByText('Thank you for your feedback')).toBeVisible();
  await expect(button(page, 'Helpful')).toHaveAttribute('aria-selected', 'true');

  // An answer that is longer than the screen shows from its question on.
  await field(page).fill('Give me a plan for this week');
  await field(page).press('Enter');
  await expect(page.getByRole('heading', { name: 'Your plan for this week' })).toBeInViewport();
  await expect(field(page)).toBeFocused();
  await expect(page.getByRole('log').getByRole('img')).toHaveCount(0);
  // The wait starts before the click, because a popup that opens earlier than the wait would be
  // missed.
  const opened = page.waitForEvent('popup');
  await page.getByRole('link', { name: 'tips & tricks for a busy page' }).click();
  await (await opened).close();

  await page.keyboard.press('Escape');
  await expect(field(page)).toHaveCount(0);
  await button(page, 'Ask').click();
  await expect(page.getByTestId('userMessage')).toHaveCount(2);
  await expect(page.getByTestId('userMessage').last()).toBeInViewport();
  // Closing and opening the coach shows the old messages again, and must not send them again.
  expect(await questions(creator)).toHaveLength(2);
});

test('a click outside the field sends its text, and a click on a button only what the button is for', async ({
  page,
  creator,
}) => {
  await openCoach(page);
  await field(page).fill('When should I post?');
  await button(page, 'Which links do best?').click();
  await expect(page.getByText(/Your best links/)).toBeVisible();
  // The click on the suggestion took the focus from the field, yet the typed text has to stay
  // there unsent.
  await expect(field(page)).toHaveValue('When should I post?');
  await button(page, 'Send').click();
  await expect(page.getByText(/Your busiest day/)).toBeVisible();
  await field(page).fill('How do I get more subscribers?');
  // An answer's text is no button, so a click on it sends what is in the field.
  await page.getByText(/Your busiest day/).click();
  await expect(page.getByText(/^You have/)).toBeVisible();

  await field(page).fill('Never mind');
  await button(page, 'Close').click();
  await expect(field(page)).toHaveCount(0);
  // The three are the suggestion, the press on "Send" and the click on the answer. "Never mind"
  // isn't among them, as closing the coach must not send it.
  expect(await questions(creator)).toHaveLength(3);
});
