/*
 * Walks through the onboarding with the live page beside it, checking after a choice that the
 * frame shows it, and ends with the link from the verification mail. The username ties the steps
 * together: it is in the live page, in the address and in the link that `linkInMailTo` looks for.
 */
import { serviceUrl } from './server/urls.ts';
import { expect, expectTabs, follow, signUp, test } from './test.ts';

test.use({ isIntroduced: false, isSignedIn: false });

test('a new creator signs up, sees each choice on the live page, reaches the tabs and verifies the email address', async ({
  page,
}) => {
  const name = `new${Date.now()}`;
  await page.goto('/');
  await signUp(page, name);

  await page.getByRole('radio', { name: 'Food & Beverage' }).click();
  await page.getByRole('radio', { name: 'Desserts' }).click();
  await page.getByTestId('continue-button').click();

  const livePage = page.frameLocator('iframe').locator('body');
  await expect(livePage).toContainText(`@${name}`);
  // Without an image before the choice, the one after it must come from the choice.
  await expect(livePage.locator('header img')).toHaveCount(0);
  await page.getByRole('radio', { name: 'Profile image 3' }).click();
  await expect(livePage.locator('header img')).toHaveCount(1);
  await page.getByRole('radio', { name: 'Spray' }).click();
  await expect(page.getByRole('radio', { name: 'Spray' })).toBeChecked();
  await page.getByTestId('continue-button').click();

  await expect(page.getByText(`${name}@example.com`)).toBeVisible();
  await page.getByTestId('continue-button').last().click();
  await page.getByTestId('turn-on-notifications-button').click();
  await page.getByTestId('allow-app-tracking-button').click();
  await expectTabs(page);
  await page.reload();
  await expectTabs(page);

  await expect(page.getByText('Verify Account')).toBeVisible();
  await follow(page, await linkInMailTo(name));
  await expect(page.getByText('Thank you for verifying your email!')).toBeVisible();
  await expect(page.getByText('Verify Account')).toBeHidden();
});

async function linkInMailTo(username: string): Promise<string> {
  const inbox = await (await fetch(`${serviceUrl}/mail`)).text();
  // The inbox isn't limited to one creator, so the username picks the mail. `[^"]` keeps the match
  // inside a single `href`.
  const [, link = ''] = new RegExp(`href="([^"]+verify-email[^"]+${username}[^"]*)"`).exec(inbox) ?? [];
  // In HTML source an ampersand may be written as `&#38;`, which would garble the link's
  // parameters if left as it is.
  return link.replaceAll('&#38;', '&');
}
