import { fillStorage } from './inPage.mjs';
import { control } from './service.mjs';

/** Skips the introduction's two permission prompts, and the hints that cover a tab. */
const introduced = {
  PUSH_NOTIFICATION_PERMISSION_REQUESTED: 'true',
  ATT_PERMISSION_REQUESTED: 'true',
  DIZO_SHARE_TOOLTIP_COMPLETED: 'true',
  DIZO_EARNINGS_UPSELL_TOOLTIP_SHOWN: 'true',
};

/** A page in a new browser context, so with empty caches. In a wider one the app would run in a frame. */
export const newPhonePage = (browser) =>
  browser.newPage({ viewport: { width: 390, height: 844 }, ignoreHTTPSErrors: true });

/** Signs a new creator in on the app's own screens. Returns the storage with which both apps start signed in. */
export async function signIn(browser, appUrl, links) {
  const { email, password } = await control('addCreator', { story: 'potter', links });
  const page = await newPhonePage(browser);
  await page.addInitScript(fillStorage, { session: {}, local: introduced });
  await page.goto(appUrl);
  const [popup] = await Promise.all([page.waitForEvent('popup'), page.getByTestId('login-button').click()]);
  await popup.getByLabel('Email').fill(email);
  await popup.getByLabel('Password').fill(password);
  await popup.getByRole('button', { name: 'Log in' }).click();
  await page.getByText('Add New Link').waitFor();
  const { tokens, hasAccount } = await page.evaluate(() => ({
    tokens: Object.fromEntries(Object.entries(sessionStorage)),
    hasAccount: localStorage.getItem('USER_HAS_ACCOUNT'),
  }));
  await page.close();

  const { accessToken } = await control('signIn', { user: email });
  return {
    session: { ...tokens, emptyAppToken: accessToken },
    // Of what a sign-in leaves on the device, cached flags are left out.
    local: { ...introduced, USER_HAS_ACCOUNT: hasAccount },
  };
}
