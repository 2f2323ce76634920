/*
 * Drives the mailing-list screen through its deep link and checks both what the screen shows and
 * what the service has stored. The stages build on each other: the e-mail item gets a Mailchimp
 * list, the SMS item a webhook, and then a spreadsheet takes the place of the list. Between them
 * `open` starts the app again, so the values shown can't be left over in the memory of the running
 * page.
 */
import type { Locator } from '@playwright/test';
import { serviceUrl } from './server/urls.ts';
import { expect, queryAs, test, type Creator } from './test.ts';

test('sign-ups go to Mailchimp, Zapier or Google Sheets, also after a reload', async ({ page, creator }) => {
  const email = page.getByTestId('mail-item-EMAIL');
  const sms = page.getByTestId('mail-item-PHONE');
  async function open() {
    // The blank page forces a full load: two addresses that differ only after the `#` would count
    // as navigation within one document.
    await page.goto('about:blank');
    await page.goto('/#link=corvessa://mobile-redirect?app_dest=MailingList');
    await expect(email).toBeVisible();
  }

  await open();
  const lists = email.getByTestId('picker');
  await expect(lists).toContainText('Studio letter');
  await enter(email.getByLabel('API Key'), 'wrong');
  await expect(email.getByText('Please enter a valid Mailchimp API Key')).toBeVisible();
  await enter(email.getByLabel('API Key'), 'abcdefabcdefabcdefabcdefabcdefab-us1');
  await lists.click();
  await page.getByRole('slider').press('ArrowDown');
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(lists).toContainText('Workshop guests');

  const webhookUrl = `${serviceUrl}/hooks/200`;
  await sms.getByRole('switch', { name: 'SMS Signup' }).click();
  await sms.getByTestId('zapier-check-box').click();
  await enter(sms.getByLabel('Custom Webhook URL'), webhookUrl);
  // The order is part of the check: e-mail comes first and SMS second, which is why index 0 is the
  // spreadsheet below.
  await expect
    .poll(() => storagesOf(creator))
    .toEqual([
      { service: 'MAILCHIMP', context: { storageKey: 'list-2' } },
      { service: 'ZAPIER', context: { webhookUrl } },
    ]);

  await open();
  await expect(lists).toContainText('Workshop guests');
  await expect(sms.getByLabel('Custom Webhook URL')).toHaveValue(webhookUrl);

  const storageKey = 'a-spreadsheet-that-opens';
  await email.getByTestId('google-sheets-check-box').click();
  await email.getByRole('button', { name: 'Authorize Google Sheets' }).click();
  // A whole address goes in, but only the part between `/d/` and `/edit` is stored, and the field
  // shows that part after the reload.
  await enter(email.getByLabel('Google Sheets URL'), `https://docs.google.com/spreadsheets/d/${storageKey}/edit#gid=0`);
  await expect
    .poll(async () => (await storagesOf(creator))[0])
    .toEqual({
      service: 'GOOGLE_SHEETS',
      context: { storageKey },
    });
  await open();
  await expect(email.getByLabel('Google Sheets URL')).toHaveValue(storageKey);
});

async function enter(field: Locator, text: string): Promise<void> {
  // Replaces the former text, so the second key doesn't end up behind "wrong".
  await field.fill(text);
  await field.press('Enter');
}

/**
 * Any field added here also appears in the results and breaks the exact comparisons in the test.
 */
const query = `{ getMailingListIntegrations { service context {
  ... on MailchimpIntegrationContext { storageKey }
  ... on GoogleSheetsIntegrationContext { storageKey }
  ... on ZapierIntegrationContext { webhookUrl }
} } }`;

/** Where the service stores the sign-ups by e-mail, then those by SMS. */
async function storagesOf(creator: Creator): Promise<unknown[]> {
  const data = await queryAs<{ getMailingListIntegrations: unknown[] }>(creator, query);
  return data.getMailingListIntegrations;
}
