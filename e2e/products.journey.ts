/*
 * Walks a browser through the ways products get into a shop: the first setup, a pasted URL, the
 * catalogue and the creator's own list, then through search and editing. Tests act on the visible
 * page, while control prepares the service for the creator or makes it refuse a named operation.
 * The hook resets the shop settings first, so a test can lay its own on top before it opens the
 * shop. Checks right after an action look at what the app shows at once; opening the shop again
 * then checks that the change lasted.
 */
import { item, openShop, openTab } from './shopTab.ts';
import { control, expect, press, test, turnWheel } from './test.ts';

test.beforeEach(({ creator }) => control('setShop', { user: creator.email, bannerUserGroups: [] }));

test.describe('a creator without a shop', () => {
  test.use({ story: 'beginner' });

  test('is led from the welcome to a published shop', async ({ page, creator }) => {
    await control('setShop', { user: creator.email, onboardingFlowStyle: 'MEDIUM' });
    await openShop(page);
    await press(page, 'Get started');
    await press(page, 'Next');
    await press(page, 'Next');
    await press(page, 'Next');

    await page.getByRole('checkbox', { name: 'Kiln & Co' }).click();
    await press(page, 'Select Retailers');
    await page.getByPlaceholder('Search products').fill('bowl');
    // A locator is evaluated anew at each use, so first() and nth(1) are two different bowls only
    // while ticking a box leaves the order of the results alone.
    const products = page.getByRole('checkbox', { name: /Bowl/ });
    await products.first().click();
    await products.nth(1).click();
    await press(page, 'Select Products');
    await page.getByLabel('Collection title').fill('First bowls');
    await press(page, 'Publish Collection');
    await expect(page.getByText('You added your first product!')).toBeVisible();
    await expect(item(page, 'First bowls')).toContainText('2 Products');

    await openShop(page);
    await expect(item(page, 'First bowls')).toContainText('2 Products');
  });
});

test.describe('a creator whose shop is empty', () => {
  test.use({ story: 'beginner' });

  test('is shown how to share it once the sheet about the first product has closed', async ({ page }) => {
    // An init script runs before the page's own scripts at each load, so it has to be registered
    // before openShop. Without the stored key the app can't take the tooltip for completed.
    await page.addInitScript(() => localStorage.removeItem('DIZO_SHARE_TOOLTIP_COMPLETED'));
    await openShop(page);
    await press(page, 'Close');
    await press(page, 'Add a product');
    await page.getByPlaceholder('Search products or paste a link').fill('https://www.potters.example/tall-blue-jug');
    await press(page, 'Add');
    await press(page, 'Done');
    await expect(page.getByText('Add to collection')).toBeVisible();
    await expect(item(page, 'Tall Blue Jug')).toBeVisible();
    await press(page, 'Close');
    await expect(page.getByText('Share your published Shop')).toBeVisible();
  });
});

test('a collection gets products by URL, from the catalogue and from the own ones', async ({ page, creator }) => {
  await openShop(page);
  await item(page, 'Slow breakfast').getByText('Slow breakfast').click();
  await press(page, 'Add');
  const search = page.getByPlaceholder('Search products or paste a link');
  await search.fill('https://www.potters.example/tall-blue-jug');
  await press(page, 'Add');
  await search.fill('');
  await openTab(page, 'My Products');
  await press(page, 'Add');
  await openTab(page, 'Explore');
  await search.fill('teapot');
  await page
    .getByRole('checkbox', { name: /Teapot/ })
    .first()
    .click();
  // One product from each source: the URL, the creator's own list and the catalogue make 3.
  await expect(page.getByText('3 products')).toBeVisible();
  // Set only now that the selection is complete, so that the refusal meets the save that Done
  // starts. The collection then has to be without the jug again, not merely show an error.
  await control('refuse', { user: creator.email, operation: 'AddCommerceStoreProductsToCollection' });
  await press(page, 'Done');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await expect(page.getByText('Tall Blue Jug')).toHaveCount(0);

  // They are among the creator's own by now.
  await press(page, 'Add');
  await openTab(page, 'My Products');
  const add = page.getByRole('button', { name: 'Add', exact: true }).filter({ visible: true });
  // Each press has to turn its button into something other than Add, so that first() finds the
  // next product. Waiting for the count in between keeps two presses from landing on the same row.
  // The match is exact because "1 product" is also part of "11 products".
  for (const count of ['1 product', '2 products', '3 products']) {
    await add.first().click();
    await expect(page.getByText(count, { exact: true })).toBeVisible();
  }
  await press(page, 'Done');
  await expect(page.getByText('Tall Blue Jug')).toBeVisible();

  await openShop(page);
  await item(page, 'Slow breakfast').getByText('Slow breakfast').click();
  await expect(page.getByText('Tall Blue Jug')).toBeVisible();
});

test('a product that was just added is in view, however far the list was scrolled', async ({ page }) => {
  await openShop(page);
  const ways = [
    { tab: 'Edit', source: 'Product', field: 'Search products or paste a link', url: 'tall-blue-jug' },
    { tab: 'My Products', source: 'URL', field: 'Enter a product URL', url: 'small-red-bowl' },
  ];
  for (const { tab, source, field, url } of ways) {
    await openTab(page, tab);
    // Wheel events go to whatever lies under the pointer, so the mouse has to be over the list
    // before it is turned.
    await page.mouse.move(195, 500);
    await turnWheel(page, 1500);
    await press(page, 'Add');
    await page.getByText(source, { exact: true }).filter({ visible: true }).click();
    await page.getByLabel(field).fill(`https://www.potters.example/${url}`);
    await page.keyboard.press('Enter');
    await page.getByRole('button', { name: 'Add', exact: true }).filter({ visible: true }).first().click();
    await press(page, 'Done');
    await expect(page.getByText('Product added')).toBeVisible();
    await press(page, 'Close');
    // The slug doubles as the expected title: "tall-blue-jug" becomes /tall blue jug/i, which
    // matches "Tall Blue Jug". Being visible wouldn't be enough here, as an element scrolled out
    // of sight also counts as visible.
    await expect(page.getByText(new RegExp(url.replaceAll('-', ' '), 'i')).last()).toBeInViewport();
  }
});

test('a search is filtered, found again, and leads to a new product', async ({ page }) => {
  await openShop(page);
  await openTab(page, 'Explore');
  await page.getByText('Search millions of products').click();
  const search = page.getByPlaceholder('Search millions of products');
  await search.fill('mug');
  await search.press('Enter');
  const found = page.getByRole('button', { name: /Mug/ }).filter({ visible: true });
  await expect(found.first()).toBeVisible();
  await press(page, 'Retailers');
  await page.getByRole('checkbox', { name: 'Kiln & Co' }).click();
  await press(page, 'Confirm');
  await expect(found).toHaveCount(3);
  await press(page, 'Price');
  await page.getByRole('textbox', { name: 'Maximum' }).fill('20');
  await press(page, 'Confirm');
  await expect(found).toHaveCount(2);
  // The price filter's button is found by the amount it now shows. The backslash matters: a bare $
  // would stand for the end of the text.
  await press(page, /\$20/);
  await press(page, 'Reset');
  await press(page, 'Close');
  // The retailer filter left 3 results, so a fourth one shows that Reset cleared that filter too
  // and not only the price.
  await expect(found.nth(3)).toBeVisible();

  await search.fill('');
  // The earlier search is offered once the field is empty. The pattern is case-sensitive, so it
  // finds the search "mug" and not a product whose name starts with "Mug".
  await press(page, /^mug/);
  await found.first().click();
  await press(page, 'Add product');
  await expect(page.getByText('Product added')).toBeVisible();
  await press(page, 'Close');
  await expect(search).toHaveValue('mug');
});

test('a product is edited, and changes wherever it is', async ({ page, creator }) => {
  await openShop(page);
  await openTab(page, 'My Products');
  await page.getByText('Bright Glaze Handbook').click();
  const title = page.getByLabel('Title');
  await press(page, 'Edit');
  await title.fill('The glaze book');
  await control('refuse', { user: creator.email, operation: 'EditCommerceStoreProduct' });
  await press(page, 'Done');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await press(page, 'Edit');
  // After the refusal the form has to start from the old title again; the rejected one must not
  // linger as if it had been saved.
  await expect(title).toHaveValue('Bright Glaze Handbook');
  await title.fill('The glaze book');
  await press(page, 'Done');
  // The same product is looked at inside a collection, where the new title has to show without the
  // shop being opened again.
  await page.getByText('My studio, start to finish').filter({ visible: true }).last().click();
  await expect(page.getByText('The glaze book').last()).toBeVisible();

  await openShop(page);
  await expect(item(page, 'The glaze book')).toBeVisible();
});
