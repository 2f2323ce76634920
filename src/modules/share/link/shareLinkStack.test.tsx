/*
 * Runs the share-link screens in the rendered app against a simulated service. Each test opens the
 * stack through openShareStack, then uses the service's controls to hold, refuse or lose an
 * operation, and checks both what the screens show and which requests went out. Faults have to be
 * set before the press that sends the request, or through `prepare` when the request goes out as
 * the stack opens.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { readLinkList } from '@/modules/links/shared/cache/linkCache';
import type { Link } from '@/modules/links/shared/Link';
import { ShareLinkRoutes } from '@/navigation/routes/nestedRoutes';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ApolloClientInstance } from '@/services/graphql/ApolloClient';
import { currentRoute, goBack, navigate, renderApp, type AppOptions } from '@test/renderApp';
import { potter } from '@test/renderEditor';
import { press } from '@test/userActions';

/**
 * This one waits for the button to appear, while `radio` looks at once and throws if the row isn't
 * there yet. Use `radio` after something has been awaited, or inside waitFor.
 */
const button = (name: string | RegExp) => screen.findByRole('button', { name });
const radio = (name: RegExp) => screen.getByRole('radio', { name });
const [toProfile, direct] = [/^Send visitors to your Corvessa/, /^Skip Corvessa/];
const [destinationRow, customizeRow] = [/^When a visitor/, /^Customize Link/];
const type = (path: string) => fireEvent.changeText(screen.getByPlaceholderText('-PuTRqgB'), path);

/** Opens the stack on the first link, with `changes` in the route's copy of it. */
async function openShareStack({ prepare, changes }: AppOptions & { changes?: (link: Link) => Partial<Link> } = {}) {
  const { service, toasts } = await renderApp({ prepare });
  const { controls } = service;
  const [stored] = controls.linksOf({ user: potter });
  const link = await waitFor(() => {
    const loaded = readLinkList(ApolloClientInstance.cache)?.items?.[0];
    if (!loaded) throw new Error('The links have not loaded');
    return loaded;
  });
  // Each call starts from the link as it was loaded, so changes from an earlier call don't carry
  // over. The Apollo cache keeps the unchanged link, because only the route's params get the
  // changes.
  const open = (changed?: Partial<Link>) =>
    navigate(RootRoutes.ShareLink, { screen: ShareLinkRoutes.Main, params: { link: { ...link, ...changed } } });
  await open(changes?.(link));
  return { controls, toasts, stored, open, sent: (operation: string) => controls.sent({ operation }) };
}

describe('loading', () => {
  test('one get-or-create serves every screen, and the link remembers its uuid', async () => {
    const { controls, sent, stored } = await openShareStack({
      prepare: (service) => service.controls.hold({ operation: 'GetOrCreateShortLink' }),
    });
    expect(await button('Share')).toBeDisabled();
    // Looked up before the first press, while its own screen is still in front. Pressing it after
    // the destination screen has opened must not put a second screen on top.
    const otherRow = await button(customizeRow);
    await press(destinationRow);
    await fireEvent.press(otherRow);
    expect(currentRoute()?.name).toBe(ShareLinkRoutes.Destination);
    expect(radio(toProfile)).toBeDisabled();

    controls.release();
    await waitFor(() => expect(radio(direct)).toBeChecked());
    // Polls the same service record until it holds the uuid that getOrCreateShortLink passes to
    // setLinkModifiers.
    await waitFor(() => expect(stored?.modifiers.shortLinkUuid).toEqual(expect.any(String)));
    expect(sent('GetOrCreateShortLink')).toHaveLength(1);
  });

  test('a failure can be retried', async () => {
    const { toasts } = await openShareStack({
      prepare: ({ controls }) => controls.refuse({ operation: 'GetOrCreateShortLink' }),
    });
    await press(/Try Again/);
    await waitFor(async () => expect(await button('Share')).toBeEnabled());
    expect(toasts).toHaveLength(1);
  });

  test('a remembered short link that cannot be read is an error, and is not replaced', async () => {
    const { sent } = await openShareStack({
      // The uuid "gone" makes useShortLink read instead of create. The read leaves the store
      // without a link, so the attempted uuid equals the current one, and that is the error state.
      changes: ({ modifiers }) => ({ modifiers: modifiers && { ...modifiers, shortLinkUuid: 'gone' } }),
    });
    await button(/Try Again/);
    expect(sent('GetOrCreateShortLink')).toEqual([]);
  });

  test('a link with an unsafe URL gets no short link', async () => {
    const { sent } = await openShareStack({
      // An excluded link counts as neither loading nor failed, so the effect in useShortLink sends
      // nothing and the URL stays empty.
      changes: () => ({ messages: [{ __typename: 'LinkMessage', code: 'UNSAFE_URL', level: 'ERROR', path: null }] }),
    });
    expect(await screen.findByTestId('short-url')).toBeEmptyElement();
    expect(await button('Share')).toBeDisabled();
    expect(sent('GetOrCreateShortLink')).toEqual([]);
  });
});

/**
 * Swaps the locks in a copy of the link's rules for a single one. A link without rules or without
 * a gate stays unlocked, so the test link needs both.
 */
const lockedBy = (lock: string) => (link: Link) => ({
  rules: link.rules && { ...link.rules, gate: link.rules.gate && { ...link.rules.gate, activeOrder: [lock] } },
});

test('the menu says that a direct short link passes by the lock', async () => {
  // A passcode lock doesn't change the default: only a sole "subscribed" lock sends visitors to
  // the profile. The short link is therefore direct, and the text has to mention the lock.
  await openShareStack({ changes: lockedBy('passcode') });
  expect(await screen.findByText(/^Skip Corvessa and the lock, and go directly to mayamakes/)).toBeOnTheScreen();
});

test('after a new URL both screens name the old one, until a destination is chosen again', async () => {
  const { open } = await openShareStack();
  await screen.findByText(/^Skip Corvessa and go directly to mayamakes/);
  await goBack();
  // Only the link's URL is new. The stored short link still leads to winter-glaze, which matches
  // neither the direct URL nor the profile anchor, so findShareOption returns undefined and the
  // old URL is shown as a third choice.
  await open({ url: 'https://new.example/glaze' });
  const old = /^Send visitors to mayamakes.example.com\/winter-glaze/;
  await screen.findByText(old);

  await press(destinationRow);
  expect(radio(old)).toBeChecked();
  expect(radio(direct)).not.toBeChecked();
  await fireEvent.press(radio(direct));
  await waitFor(() => expect(radio(direct)).toBeChecked());
  expect(screen.queryByRole('radio', { name: old })).toBeNull();
  await goBack();
  expect(await screen.findByText('Skip Corvessa and go directly to new.example/glaze')).toBeOnTheScreen();
});

test('the destination follows the service, returns after a refusal, and can be sent again', async () => {
  const operation = 'UpdateShortLinkDestination';
  // With "subscribed" as the only lock, the short link is created with the profile as its
  // destination, so choosing the direct option is a real change.
  const { controls, sent, toasts } = await openShareStack({ changes: lockedBy('subscribed') });
  await press(destinationRow);
  await waitFor(() => expect(radio(toProfile)).toBeChecked());

  // While the answer is held, the checked radio can only come from the pending choice in
  // useDestinationChoice.
  const release = controls.hold({ operation });
  await fireEvent.press(radio(direct));
  expect(radio(direct)).toBeChecked();
  await waitFor(() => expect(sent(operation)).toHaveLength(1));
  release();

  controls.refuse({ operation, message: 'Refused' });
  await fireEvent.press(radio(toProfile));
  await waitFor(() => expect(toasts).toHaveLength(1));
  // When the refused choice leaves the pending list, the stored destination decides again, and
  // that is still the direct one from the first update.
  await waitFor(() => expect(radio(direct)).toBeChecked());

  // The direct option is already checked here, yet pressing it sends the third update, after the
  // accepted one and the refused one.
  await fireEvent.press(radio(direct));
  await waitFor(() => expect(sent(operation)).toHaveLength(3));
});

test('after a broken connection, the destination shown is the one that the service has', async () => {
  const operation = 'UpdateShortLinkDestination';
  const { controls, sent, toasts } = await openShareStack();
  await press(destinationRow);
  await waitFor(() => expect(radio(direct)).toBeChecked());

  // The service applies this change although its answer is lost. The read that follows finds the
  // profile URL, recoverResponse accepts it, and no error is shown.
  controls.loseResponse({ operation });
  await fireEvent.press(radio(toProfile));
  await waitFor(() => expect(sent('GetShortLink')).toHaveLength(1));

  // This request fails before the service changes anything. The second read still finds the
  // profile URL, so the direct choice is dropped with the only toast of the test.
  controls.refuse({ operation, network: true });
  await fireEvent.press(radio(direct));
  await waitFor(() => expect(sent('GetShortLink')).toHaveLength(2));
  await waitFor(() => expect(radio(toProfile)).toBeChecked());
  expect(toasts).toHaveLength(1);
});

describe('the custom path', () => {
  async function openCustomize() {
    const opened = await openShareStack();
    await press(customizeRow);
    // The generated path has eight characters. Seeing it in the field shows that the short link
    // has loaded, so what a test types next isn't typed too early.
    await screen.findByDisplayValue(/^[\w-]{8}$/);
    return opened;
  }

  async function save(path: string) {
    await type(path);
    await screen.findByTestId('field-tick');
    await press('Save');
  }

  test('a verdict counts only for the text that was checked', async () => {
    const { controls, sent } = await openCustomize();
    // The check for "free" stays unanswered while "taken" gets its verdict, so the older answer
    // arrives last.
    const release = controls.hold({ operation: 'IsPathAvailable' });
    await type('free');
    await waitFor(() => expect(sent('IsPathAvailable')).toHaveLength(1));
    await type('taken');
    await screen.findByText('That path is unavailable. Try another one.');
    release();
    // The late answer should change nothing, which leaves nothing to wait for. The fixed pause
    // gives it time to do harm before the button is checked.
    await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
    expect(await button('Save')).toBeDisabled();
    await type('taken2');
    expect([screen.queryByTestId(/^field-(tick|cross)$/), screen.queryByRole('alert')]).toEqual([null, null]);
  });

  test('Save checks the rules, and their message goes with the next keystroke', async () => {
    const { sent } = await openCustomize();
    // Availability and the path rules are separate: this text gets its tick first, and only
    // pressing Save brings up the rule's message.
    await save('two words');
    await screen.findByText(/^Enter a word or short phrase/);
    expect(await button('Save')).toBeDisabled();
    await save('x'.repeat(121));
    await screen.findByText('New path must be shorter than 120 characters');
    await type('x');
    expect(screen.queryByRole('alert')).toBeNull();
    expect(sent('UpdateShortLinkPath')).toEqual([]);
  });

  test('the previous URL is not offered while it is unknown whether the path has changed', async () => {
    const { controls } = await openCustomize();
    controls.loseResponse({ operation: 'UpdateShortLinkPath' });
    // The update reaches the service but its answer is lost, and the repeated refusals keep the
    // follow-up read failing too. That makes the refetch remove the short link from the store.
    controls.refuse({ operation: 'GetShortLink', network: true, times: 9 });
    await save('mugs');
    await button(/Try Again/);
    // Hidden elements are included so that a URL left on a screen covered by another one is found
    // as well.
    expect(screen.queryByTestId('short-url', { includeHiddenElements: true })).toBeNull();

    controls.clearFaults();
    await press(/Try Again/);
    await screen.findByText(/\/s\/mugs$/);
  });

  test('a refused path stays in the field, and a lost response counts as saved', async () => {
    const operation = 'UpdateShortLinkPath';
    const { controls, toasts } = await openCustomize();
    controls.refuse({ operation, message: 'Refused' });
    await save('mugs');
    await waitFor(() => expect(toasts).toHaveLength(1));

    controls.loseResponse({ operation });
    // Nothing is typed again before this second Save, so it only works if the refused path is
    // still in the field.
    await waitFor(async () => expect(await button('Save')).toBeEnabled());
    await press('Save');
    await screen.findByText(/\/s\/mugs$/);
    await waitFor(async () => expect(await button('Save')).toBeEnabled());
    await press('Save');
    // The lost response was accepted as saved, so "mugs" is now the current path and saving it
    // once more breaks a rule. The toast count stays at one, from the refusal.
    await screen.findByText('The path must be different from the current one.');
    expect(toasts).toHaveLength(1);
  });
});
