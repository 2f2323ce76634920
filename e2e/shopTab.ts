import type { Locator, Page } from '@playwright/test';
import { saved } from './saved.ts';

/** Reloads the app, so that the shop shows what the service holds. */
export async function openShop(page: Page): Promise<void> {
  await saved(page);
  await page.goto('about:blank');
  await page.goto('/');
  await page.getByRole('tab', { name: 'Shop' }).click();
}

/** A row of the storefront. Those of the Links tab stay in the page. */
export const item = (page: Page, title: string): Locator =>
  page.getByTestId('item-row').filter({ visible: true, hasText: title });

/** Opens a tab of the topmost screen. */
export const openTab = (page: Page, name: string): Promise<void> =>
  page.getByRole('tab', { name }).filter({ visible: true }).last().click();
