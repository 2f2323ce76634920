import { expect, test as base, type FrameLocator, type Page } from '@playwright/test';
import { watchChanges } from './saved.ts';
import { appUrl, serviceUrl } from './server/urls.ts';
import { storeTokens } from './storeTokens.ts';

export type Creator = { email: string; password: string; username: string };
type Story = 'potter' | 'musician' | 'beginner' | 'manager' | 'empty';

/** Calls a test control of the local service: see service/README.md. */
export async function control<Result = unknown>(name: string, input: object = {}): Promise<Result> {
  const response = await fetch(`${serviceUrl}/_control/${name}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(input),
  });
  if (!response.ok) throw new Error(`${name}: ${await response.text()}`);
  return response.json();
}

/** Asks the service what it holds for a creator. */
export async function queryAs<Data>({ email }: Creator, query: string): Promise<Data> {
  const { accessToken } = await control<{ accessToken: string }>('signIn', { user: email });
  const response = await fetch(`${serviceUrl}/graphql`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${accessToken}` },
    body: JSON.stringify({ query }),
  });
  return (await response.json()).data;
}

type Options = {
  /** Which kind of creator the journey is about. */
  story: Story;
  /** Whether this device has already been through the permission prompts and the hints that cover a tab. */
  isIntroduced: boolean;
  /** Whether the app starts with the creator signed in. Only journeys about signing in turn this off. */
  isSignedIn: boolean;
};

/** Each journey has a creator of its own, so that they can run in parallel. */
export const test = base.extend<Options & { creator: Creator }>({
  story: ['potter', { option: true }],
  isIntroduced: [true, { option: true }],
  isSignedIn: [true, { option: true }],

  creator: async ({ story }, provide) => provide(await control<Creator>('addCreator', { story })),

  page: async ({ page, creator, isIntroduced, isSignedIn }, provide) => {
    watchChanges(page);
    // A browser shows the system's permission prompts as `confirm` dialogs.
    page.on('dialog', (dialog) => void dialog.accept());
    // While the app holds presses, every action waits. By itself, Playwright would scroll to get at a covered control.
    await page.addLocatorHandler(page.getByTestId('press-hold'), async () => {});
    if (isIntroduced) await page.addInitScript(skipIntroduction);
    if (isSignedIn) await startSignedIn(page, creator);
    await provide(page);
  },
});

function skipIntroduction(): void {
  localStorage.setItem('PUSH_NOTIFICATION_PERMISSION_REQUESTED', 'true');
  localStorage.setItem('ATT_PERMISSION_REQUESTED', 'true');
  localStorage.setItem('DIZO_SHARE_TOOLTIP_COMPLETED', 'true');
  localStorage.setItem('DIZO_EARNINGS_UPSELL_TOOLTIP_SHOWN', 'true');
}

/** Call it before the page opens the app. */
export async function startSignedIn(page: Page, { email }: Creator): Promise<void> {
  await storeTokens(page, appUrl, await control('signIn', { user: email }));
}

/** Signs in as a user does, through the log-in pop-up. In a desktop window, `app` is the frame. */
export async function signIn(page: Page, { email, password }: Creator, app: Page | FrameLocator = page): Promise<void> {
  const opened = page.waitForEvent('popup');
  await app.getByTestId('login-button').click();
  const popup = await opened;
  await popup.getByLabel('Email').fill(email);
  await popup.getByLabel(/Password|Senha/).fill(password);
  await popup.getByRole('button', { name: /^(Log in|Entrar)$/ }).click();
}

/** Creates a user as a new creator does, who then goes through the onboarding. */
export async function signUp(page: Page, name: string): Promise<void> {
  const opened = page.waitForEvent('popup');
  await page.getByTestId('sign-up-button').click();
  const popup = await opened;
  await popup.getByLabel('Username').fill(name);
  await popup.getByLabel('Email').fill(`${name}@example.com`);
  await popup.getByLabel('Password').fill('a long password');
  await popup.getByRole('button', { name: 'Create account' }).click();
}

/** Opens a link in the running app. */
export const follow = (page: Page, link: string): Promise<void> =>
  page.evaluate((url) => window.location.assign(`#link=${encodeURIComponent(url)}`), link);

/** Emits the visibility changes of a user who leaves the app and returns. */
export async function returnToForeground(page: Page): Promise<void> {
  await page.evaluate(() => {
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
}

/** Scrolls below the mouse, once the app no longer holds presses: its cover would take the wheel too. */
export async function turnWheel(page: Page, distance: number): Promise<void> {
  await expect(page.getByTestId('press-hold')).toHaveCount(0);
  await page.mouse.wheel(0, distance);
}

/** Presses a button of the topmost screen. */
export const press = (page: Page, name: string | RegExp): Promise<void> =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click();

export const tabs = (page: Page) => page.getByTestId('tab-bar-button');

export const expectTabs = (page: Page) => expect(tabs(page)).toHaveCount(5);

export { expect };
