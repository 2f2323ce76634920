/*
 * Runs the offer for new links inside the whole app, against a test service that records requests
 * and can hold or refuse them. A link arrives through the add form or as a `LinkCreated` event;
 * the tests then look at the dialog, the toasts, the overrides requested and the events tracked.
 * Slow checks are staged by holding `GetViewsInRange`, waiting until the request has been sent,
 * changing something in the app and then releasing it.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { SetCommerceAutoAffiliateLinksEnabledDocument } from '@/api/generated/operations';
import { EventBus, Events } from '@/core/eventBus';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ApolloClientInstance } from '@/services/graphql/ApolloClient';
import { goBack, navigate, renderApp, type AppOptions } from '@test/renderApp';
import { signedInUser } from '@test/service';
import { switchAccount } from '@test/switchAccount';
import { trackedEvents } from '@test/trackedEvents';

const user = 'lena@example.com';
const mug = 'https://www.claywarehouse.example/mug';
const title = /^Earn .* with this link!$/;
/**
 * Looks inside the dialog alone, so a button of the same name on the screen behind can't be
 * pressed by mistake.
 */
const answer = (name: string) => fireEvent.press(within(screen.getByLabelText(title)).getByRole('button', { name }));
/**
 * Skips the form, which lets a test choose the link's id and URL.
 */
const announce = (linkId: number, url = mug) => act(() => EventBus.publish(Events.LinkCreated, { linkId, url }));
/**
 * For tests that expect nothing to happen: there is no change to wait for, so an unwanted request
 * or event gets 100 ms to show up.
 */
const moment = () => act(() => new Promise((resolve) => setTimeout(resolve, 100)));

/**
 * Waits for the first screen before returning. The results are functions because the service's
 * records grow during a test; each call reads them afresh.
 */
async function openApp(prepare?: AppOptions['prepare']) {
  const { service, toasts } = await renderApp({ user, prepare });
  await screen.findByText('Add New Link');
  const { controls } = service;
  return {
    controls,
    toasts,
    links: () => controls.linksOf({ user }),
    // Each check asks for the views once, so these requests count the checks.
    checks: () => controls.sent({ operation: 'GetViewsInRange' }),
    overrides: () => controls.sent({ operation: 'CreateCommerceUrlOverride' }).map(({ body }) => body),
    // Keeps the events about links and drops what the rest of the app tracks.
    events: () => trackedEvents(service).filter((event) => JSON.stringify(event).includes('dizo.link.')),
  };
}

async function addLink() {
  await navigate(RootRoutes.AddNewLink, undefined);
  await fireEvent.changeText(await screen.findByLabelText('URL or App'), mug);
  await fireEvent.press(screen.getByLabelText('Add Link'));
}

/**
 * Other fields of the event may differ, but the metadata has to match in full unless a matcher is
 * passed for it.
 */
const eventOf = (eventName: string, eventMetadata: object) =>
  expect.objectContaining({ eventName: `dizo.link.${eventName}`, eventMetadata });

test('a link that was just added earns commission once the creator agrees', async () => {
  const { links, overrides, events, toasts } = await openApp();
  await addLink();
  await screen.findByText(title);
  // The link just added comes first in the list.
  const linkId = links()[0]?.id;
  await answer('Enable');
  expect(screen.queryByText(title)).toBeNull();
  await waitFor(() => expect(toasts).toEqual([{ type: 'success', title: expect.stringContaining('earn commission') }]));
  expect(overrides()).toEqual([{ input: { accountUuid: expect.any(String), isAutoMagical: true, linkId } }]);
  // Events may reach the service later than the toast, hence the wait. Their order matters: the
  // check is tracked before the choice.
  await waitFor(() =>
    expect(events()).toEqual([
      eventOf('eligibility_checked', expect.objectContaining({ linkId, isEligible: true })),
      eventOf('automonetize_option_selected', { linkId, option: 'enable' }),
    ]),
  );
});

test('declined or closed, the offer changes nothing; a refusal says so', async () => {
  const { controls, links, overrides, events, toasts } = await openApp();
  const linkId = links()[0]?.id ?? 0;
  // The same id is announced twice and offered twice, because answers are remembered by link
  // object and not by id.
  for (const button of ['Cancel', 'Close']) {
    await announce(linkId);
    await screen.findByText(title);
    await answer(button);
    expect(screen.queryByText(title)).toBeNull();
  }
  expect(overrides()).toEqual([]);

  // The choice is tracked even if the service then refuses the override, so the last expectation
  // still finds `enable`.
  controls.refuse({ operation: 'CreateCommerceUrlOverride' });
  await announce(linkId);
  await screen.findByText(title);
  await answer('Enable');
  await waitFor(() => expect(toasts).toEqual([{ type: 'error', title: expect.stringContaining('not able') }]));
  const choices = () => events().filter((event) => JSON.stringify(event).includes('option_selected'));
  // Two choices for three presses: closing the dialog isn't tracked as one.
  await waitFor(() =>
    expect(choices()).toMatchObject([{ eventMetadata: { option: 'cancel' } }, { eventMetadata: { option: 'enable' } }]),
  );
});

test('where automatic affiliate links are on, nobody is asked', async () => {
  // Turns the setting on for the account that the app will use, through the same mutation that the
  // app has for it.
  const { links, overrides, events, toasts } = await openApp(async (service) => {
    const accountUuid = (await signedInUser(service, user)).selectedAccount?.uuid ?? '';
    const variables = { accountUuid, enabled: true };
    await ApolloClientInstance.mutate({ mutation: SetCommerceAutoAffiliateLinksEnabledDocument, variables });
  });
  await addLink();
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'success' }]));
  expect(screen.queryByText(title)).toBeNull();
  const linkId = links()[0]?.id;
  // The override is requested although the result says `isEligible: false`, which here means only
  // that no offer is made.
  expect(overrides()).toMatchObject([{ input: { linkId } }]);
  const result = { isEligible: false, reason: 'AUTO_MONETIZE_ENABLED', automaticallyCreateUrlOverride: true };
  await waitFor(() =>
    expect(events()).toEqual([eventOf('eligibility_checked', expect.objectContaining({ linkId, ...result }))]),
  );
});

// A domain that can't earn is dropped before any check, so neither a request nor an event may
// appear. A subdomain of the shop's domain doesn't count as that domain.
test('links to other sites are ignored', async () => {
  const { checks, events } = await openApp();
  for (const url of ['https://example.com', 'https://shop.claywarehouse.example', 'claywarehouse.example/mug', '']) {
    await announce(1, url);
  }
  await moment();
  expect([...checks(), ...events()]).toEqual([]);
});

// The first link's offer is open while the second link's check is held. Enabling then applies to
// the second link, and closing marks both as answered, so the released check is tracked but can't
// open the dialog again.
test('the dialog is about the link added last, whose own check doesn’t repeat an answered offer', async () => {
  const { controls, links, checks, overrides, events } = await openApp();
  const [first, last] = links().map(({ id }) => id);
  await announce(first ?? 0);
  await screen.findByText(title);
  controls.hold({ operation: 'GetViewsInRange' });
  await announce(last ?? 0);
  await waitFor(() => expect(checks()).toHaveLength(2));
  await answer('Enable');
  await act(async () => controls.release());
  // Two checks and one choice.
  await waitFor(() => expect(events()).toHaveLength(3));
  expect(overrides()).toMatchObject([{ input: { linkId: last } }]);
  expect(screen.queryByText(title)).toBeNull();
});

// The check finishes and is tracked while another screen is in front. The offer is kept but
// hidden, and appears after going back without a new check.
test('the offer of a slow check waits until the creator is back', async () => {
  const { controls, links, checks, events } = await openApp();
  controls.hold({ operation: 'GetViewsInRange' });
  await announce(links()[0]?.id ?? 0);
  await waitFor(() => expect(checks()).toHaveLength(1));
  await navigate(RootRoutes.AddNewLink, undefined);
  await screen.findByLabelText('URL or App');
  await act(async () => controls.release());
  await waitFor(() => expect(events()).toHaveLength(1));
  expect(screen.queryByText(title)).toBeNull();
  await goBack();
  await screen.findByText(title);
});

// The held check belongs to the previous account, so its result must be neither tracked nor
// offered after the switch.
test('an account switch closes the dialog, and drops the check that is running', async () => {
  const { controls, links, checks, events } = await openApp();
  const [first, last] = links().map(({ id }) => id);
  await announce(first ?? 0);
  await screen.findByText(title);
  controls.hold({ operation: 'GetViewsInRange' });
  await announce(last ?? 0);
  await waitFor(() => expect(checks()).toHaveLength(2));
  await switchAccount();
  expect(screen.queryByText(title)).toBeNull();
  await act(async () => controls.release());
  await moment();
  // This is the first link's check; the dropped one would have made it two.
  expect(events()).toHaveLength(1);
});
