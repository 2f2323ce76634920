/*
 * Runs the whole app against a controllable service and looks at what the Shop tab shows. The
 * first tests cover the offer to switch links: when it counts as answered, and when it gives way
 * to the shop because something it needs is late or fails. The last follows the application card
 * to its web page and back. Faults are set before the tab opens or the button is pressed, since
 * they act on the requests that follow.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appLinks } from '@/core/settings/appLinks';
import { AsyncStorage } from '@/core/storage/AsyncStorage';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { repeatFailedLoads } from '@/services/graphql/repeatedLoads';
import { currentRoute, goBack, renderApp, type AppOptions } from '@test/renderApp';
import { trackedEvents } from '@test/trackedEvents';
import { press } from '@test/userActions';
import { hints } from '../shared/hints';

// The answer to the offer outlives a render in storage. Without this, a test that answers it would
// hide the offer from the next one.
beforeEach(() => AsyncStorage.removeItem(hints.switchLinksCard.key));

/**
 * The options are spread last, so a test that passes flags replaces the whole flags object,
 * including the store flag set here.
 */
async function openTab(options: AppOptions) {
  const app = await renderApp({ flags: { mobile_store_enabled: true }, ...options });
  await fireEvent.press(screen.getByLabelText('Shop'));
  return app;
}

/**
 * This group leads to the monetized form, which also has to load earnings before it can show.
 */
const offering: AppOptions['prepare'] = ({ controls }) =>
  controls.setShop({ bannerUserGroups: ['AFFILIATE_LINK_MONETIZATION'] });

test('the offer to switch links is answered once the service has accepted the answer', async () => {
  const { service, toasts } = await openTab({ prepare: offering });
  const operation = 'SetCommerceAutoAffiliateLinksEnabled';
  // Held and refused together: the first check sees the offer while the answer is still under way,
  // and the release then delivers the refusal. The second press goes through.
  service.controls.hold({ operation });
  service.controls.refuse({ operation });
  await press('Switch Links');
  expect(screen.getByText('Switch Links')).toBeOnTheScreen();
  service.controls.release();
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
  await press('Switch Links');
  expect(await screen.findByText('Products')).toBeOnTheScreen();
  expect(screen.queryByText('Switch Links')).toBeNull();

  // Starts the app again with the same groups but without clearing storage, so the dismissed hint
  // has to keep the offer away.
  await screen.unmount();
  await openTab({ prepare: offering });
  expect(await screen.findByText('Products')).toBeOnTheScreen();
});

test.each([
  ['its figures fail', 'refuse', 'getCommerceBannerInfoUserEarningBoost'],
  ['its figures take too long', 'hold', 'getCommerceBannerInfoUserEarningBoost'],
  ['it isn’t known at first whether to make it', 'refuse', 'GetCommerceBannerUserGroups'],
  ['the creator’s own choice loads slowly', 'hold', 'GetCommerceStoreSettings'],
] as const)('the shop shows without the offer if %s, until the next visit', async (_, fault, operation) => {
  const { service } = await openTab({
    async prepare(service) {
      await offering(service);
      service.controls[fault]({ operation, times: 9 });
    },
  });
  expect(await screen.findByText('Products')).toBeOnTheScreen();
  service.controls.clearFaults();
  repeatFailedLoads();
  // Gives the repeated loads time to arrive. The offer could now be made, but it mustn't replace a
  // shop that already shows.
  await act(() => new Promise((resolve) => setTimeout(resolve, 350)));
  expect(screen.getByText('Products')).toBeOnTheScreen();
  await fireEvent.press(screen.getByLabelText('Links'));
  // With Links open, the offer takes the shop's place in the tab behind, which the query finds
  // only if it includes hidden elements.
  expect(await screen.findByText('Switch Links', { includeHiddenElements: true })).toBeTruthy();
  await fireEvent.press(screen.getByLabelText('Shop'));
  // Read without waiting: the offer has to be there as soon as the tab is back.
  expect(screen.getByText('Switch Links')).toBeOnTheScreen();
});

const application = { url: appLinks.CORVESSA_BETA };
const help = { url: appLinks.CORVESSAP_AFFILIATE_LINKS_HOW_TO };

// The last column is the button expected after the return from the page. Only the accepted creator
// sees a different one, as the application has been opened by then.
test.each([
  ['ACCEPTED', 'Apply to Shops', application, 'apply', 'Go back to application site'],
  ['PENDING', 'Go back to application site', application, 'back_to_apply', 'Go back to application site'],
  ['REJECTED', 'Learn more', help, 'learn_more', 'Learn more'],
] as const)(
  'a creator whose application is %s is offered "%s"',
  async (status, action, page, clickType, nextAction) => {
    const { service } = await openTab({
      user: 'ines@example.com',
      flags: { mobile_store_enabled: false, cohort_4b_enabled: true },
      prepare: ({ controls }) => controls.setShop({ storeApplicationStatus: status }),
    });
    await fireEvent.press(await screen.findByText(action));
    await waitFor(() => expect(currentRoute()).toMatchObject({ name: RootRoutes.Webview, params: page }));
    await goBack();
    expect(await screen.findByText(nextAction)).toBeOnTheScreen();
    await waitFor(() =>
      expect(trackedEvents(service)).toContainEqual({ eventType: 'ShopApplicationBannerClicked', clickType }),
    );
  },
);
