/*
 * Runs the app with one response held back, and checks that content depending on it doesn't appear
 * in a tab that is already open, but does on the next visit.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderApp } from '@test/renderApp';

const pass = (ms: number) => act(() => new Promise((resolve) => setTimeout(resolve, ms)));

// The second column only completes the test's name, which is why the destructuring skips it.
test.each([
  ['Shop', 'the publishing banner', 'GetCommerceStoreSettings', true, 3, 'Products', 'Publish your Shop'],
  ['Shop', 'the card of an application', 'GetViewsInRange', false, 'none', 'Add a product', 'Apply to Shops'],
  ['More', 'a row', 'GetViewsInRange', false, 'none', 'Support Banner', 'Commissions'],
] as const)('in the %s tab %s waits for the next visit if it is late', async (...row) => {
  const [tab, , operation, hasStore, items, shown, late] = row;
  const openTab = (name: string) => fireEvent.press(screen.getByLabelText(name));
  let release = () => {};
  await renderApp({
    user: 'ines@example.com',
    flags: { mobile_store_enabled: hasStore, cohort_4b_enabled: true },
    prepare({ controls }) {
      controls.setShop({ items, bannerUserGroups: [], termsAccepted: true });
      release = controls.hold({ operation });
    },
  });
  await openTab(tab);
  await screen.findByText(shown);
  // Longer than the 500 ms of `AIMING_MS`, so the content counts as late before its response is
  // released.
  await pass(600);
  release();
  // Gives the released response time to render; otherwise the text could be missing just because
  // nothing had arrived yet.
  await pass(200);
  expect(screen.queryByText(late)).toBeNull();
  // Leaving the tab takes its focus away, which resets the lateness.
  await openTab('Links');
  await openTab(tab);
  expect(await screen.findByText(late)).toBeOnTheScreen();
});
