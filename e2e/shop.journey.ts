/*
 * Arranges a shop and manages its collections and posts, then publishes one for a creator without
 * connected accounts. The tests make the service refuse an operation, expect the app to report it
 * and return to the former state, and repeat the action with success. Opening the shop again
 * afterwards shows whether the result was saved. Locators are evaluated at each use, so those
 * declared early also serve for the reopened shop.
 */
import type { Page } from '@playwright/test';
import { item, openShop, openTab } from './shopTab.ts';
import { control, expect, press, test, type Creator } from './test.ts';

/**
 * Has to be called before the action it should hit. The refusal is used up by one attempt: the
 * tests simply repeat the action and expect it to work.
 */
const refuse = ({ email }: Creator, operation: string) => control('refuse', { user: email, operation });

const error = (page: Page) => page.getByText('Something went wrong');

test.beforeEach(({ creator }) => control('setShop', { user: creator.email, bannerUserGroups: [] }));

test('the storefront is put in order, and an item is hidden and taken off it', async ({ page, creator }) => {
  await openShop(page);
  const collection = item(page, 'Slow breakfast');
  const grip = collection.getByRole('slider');
  await expect(grip).toHaveAttribute('aria-valuetext', '2');
  await refuse(creator, 'ReorderCommerceStorefrontItem');
  await grip.press('ArrowUp');
  await expect(error(page)).toBeVisible();
  // The item was at position 2 and has to be back there after the refused move. The second press
  // then takes it to 1, which it couldn't prove if the first had stuck.
  await expect(grip).toHaveAttribute('aria-valuetext', '2');
  await grip.press('ArrowUp');
  await expect(grip).toHaveAttribute('aria-valuetext', '1');

  const visibility = collection.getByRole('switch');
  await visibility.click();
  await expect(visibility).not.toBeChecked();

  const removed = item(page, 'My studio, start to finish');
  await removed.getByRole('button', { name: /^Delete/ }).press('Enter');
  // The confirmation comes later in the page than the item's own button, hence last().
  await page.getByText('Delete', { exact: true }).last().click();
  await expect(removed).toHaveCount(0);

  await openShop(page);
  await expect(grip).toHaveAttribute('aria-valuetext', '1');
  await expect(visibility).not.toBeChecked();
  await expect(removed).toHaveCount(0);
});

test('a product gets a collection of its own, which is published, renamed, hidden and deleted', async ({
  page,
  creator,
}) => {
  await openShop(page);
  await item(page, 'Bright Glaze Handbook').click();
  await press(page, 'Add to collection');
  await page.getByText('New collection').click();
  // The first press is made without a title and only brings up the hint. The refusal is set after
  // it, so that it meets the attempt that really reaches the service.
  await press(page, 'Publish');
  await expect(page.getByText('Enter a title to publish this collection.')).toBeVisible();
  await page.getByLabel('Collection title').fill('Candlelight');
  await refuse(creator, 'AddCommerceCollection');
  await press(page, 'Publish');
  await expect(page.getByText('Oops, something has gone wrong')).toBeVisible();
  // Nothing is typed again before this press, so the form has to keep its title through the
  // failure.
  await press(page, 'Publish');
  await expect(page.getByText('Share your collection!')).toBeVisible();
  await press(page, 'Close');
  await expect(page.getByText('Collection published!')).toBeVisible();
  await press(page, 'Close');

  await item(page, 'Candlelight').getByText('Candlelight').click();
  const title = page.getByLabel('Collection title');
  await title.fill('By candlelight');
  await press(page, 'More');
  await page.getByRole('menuitem', { name: 'Hide collection' }).click();
  // Found by its new title, so the rename has to take effect along with the hiding, though no
  // separate save was pressed.
  const collection = item(page, 'By candlelight');
  await expect(collection.getByRole('switch')).not.toBeChecked();

  await openShop(page);
  await expect(collection.getByRole('switch')).not.toBeChecked();
  await collection.getByText('By candlelight').click();
  await press(page, 'More');
  await refuse(creator, 'DeleteCommerceCollection');
  await page.getByRole('menuitem', { name: 'Delete collection' }).click();
  await expect(error(page)).toBeVisible();
  // The collection can be opened again only if the refused deletion left it in the list.
  await collection.getByText('By candlelight').click();
  await press(page, 'More');
  await page.getByRole('menuitem', { name: 'Delete collection' }).click();
  await expect(collection).toHaveCount(0);
  await openShop(page);
  // Another collection has to be visible first; without that, the missing one could simply not
  // have loaded yet.
  await expect(item(page, 'Slow breakfast')).toBeVisible();
  await expect(collection).toHaveCount(0);
});

test('a product gets a post with media, which is published and gets other media', async ({ page }) => {
  await openShop(page);
  await item(page, 'Bright Glaze Handbook').click();
  await openTab(page, 'Posts');
  await press(page, 'Add to post');
  await page.getByText('New post').click();
  await press(page, 'Add content');
  await page.getByRole('checkbox').nth(1).click();
  await press(page, 'Done');
  await page.getByPlaceholder('Add a caption...').fill('A new shelf');
  await press(page, 'Publish');
  await expect(page.getByText('Share your post!')).toBeVisible();
  await press(page, 'Close');
  await expect(page.getByText('Post published!')).toBeVisible();
  await press(page, 'Close');

  const post = page.getByRole('button', { name: 'A new shelf' });
  const chosen = page.getByRole('checkbox', { checked: true });
  await post.click();
  await press(page, 'Add content');
  await expect(chosen).toHaveCount(1);
  await page.getByRole('checkbox').nth(3).click();
  await page.getByRole('checkbox').nth(4).click();
  // One box was ticked before, two more make 3, and clearing the first leaves 2. The locator looks
  // for ticked boxes at the moment of the click, so it takes the first of those in page order.
  await chosen.first().click();
  await press(page, 'Done');

  await openShop(page);
  await post.click();
  await press(page, 'Add content');
  await expect(chosen).toHaveCount(2);
  await press(page, 'Done');
  await press(page, 'More');
  await page.getByRole('menuitem', { name: 'Delete post' }).click();
  await expect(post).toHaveCount(0);
});

test.describe('a creator without connected accounts', () => {
  test.use({ story: 'beginner' });

  test('publishes the shop, and connects an account for the first post', async ({ page, creator }) => {
    await control('setShop', { user: creator.email, items: 3, termsAccepted: true });
    await openShop(page);
    const publish = page.getByRole('switch', { name: /Publish/ });
    const news = page.getByText('Your Shop is live!');
    await publish.click();
    await expect(news).toBeVisible();
    // The news has to go away by itself; nothing is pressed to close it.
    await expect(news).toHaveCount(0);
    await openShop(page);
    await expect(item(page, '').first()).toBeVisible();
    // Checked only once an item is visible, as the switch would also be absent while the shop is
    // loading.
    await expect(publish).toHaveCount(0);

    await press(page, 'Create post');
    await press(page, 'Next');
    await press(page, 'Add from Instagram');
    // The permission page is inside an iframe, which locators of the outer page don't search.
    await page.frameLocator('iframe').getByRole('link', { name: 'Allow' }).click();
    await expect(page.getByRole('checkbox').first()).toBeVisible();
  });
});
