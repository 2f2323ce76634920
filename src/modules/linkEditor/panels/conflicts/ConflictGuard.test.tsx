/*
 * Tests the guard that stands before the redirect, lock and priority controls when another setting
 * blocks them. Each test prepares the stored links, opens the editor on a tab and presses the
 * notice's button, then checks both what is shown next and what the service has stored. Refused,
 * held and missing responses are simulated through the service's controls, to show that nothing is
 * saved on top of a change that failed and that links on unloaded pages count as well.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { LinkStatus } from '@/api/generated/enumerations';
import { LinkConfig } from '@/modules/links/shared/constants';
import { linkQueue } from '@/modules/links/shared/loading/linkQueue';
import { loadFirstPage } from '@/modules/links/shared/loading/loadLinks';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ApolloClientInstance } from '@/services/graphql/ApolloClient';
import { navigate } from '@test/renderApp';
import { musician, openEditor, potter, type StoredLink } from '@test/renderEditor';
import { returnToApp } from '@test/returnToApp';
import { press } from '@test/userActions';

test('each notice of the redirect tab gives way to the next', async () => {
  const { service, stored } = await openEditor({
    user: musician,
    title: 'Window Seat',
    tab: LinkConfig.expressLink,
    // The link gets a schedule of its own while another of the musician's links redirects. Two
    // conflicts apply at once, and the other link's redirect is reported first.
    seed: (link) => Object.assign(link.modifiers, { scheduleEnd: '2999-01-01T00:00:00Z', scheduleEndTimezone: 'UTC' }),
  });
  await press('Disable other Redirect');
  await press('Disable schedule');
  await screen.findByText('Enable Redirect');
  // Disabling the schedule has to clear the zone along with the end.
  await waitFor(() => expect(stored.modifiers).toMatchObject({ scheduleEnd: null, scheduleEndTimezone: null }));
  expect(service.controls.linksOf({ user: musician }).filter((link) => link.modifiers.forwardingEnd)).toEqual([]);
});

test('a redirect that was started on the web while the app was left prevents a second one', async () => {
  const { service } = await openEditor({ title: 'How a mug is made', tab: LinkConfig.expressLink });
  await screen.findByText('Enable Redirect');
  const other = service.controls.linksOf({ user: potter }).find(({ title }) => title === 'Buy me a bag of clay');
  // Changes the stored link behind the app's back. The app can't know of it until returnToApp
  // makes it load again.
  Object.assign(other?.modifiers ?? {}, { forwardingEnd: 'Tue Jan 01 2999 06:00:00 GMT+0100' });
  await returnToApp();
  expect(await screen.findByText('Disable other Redirect')).toBeOnTheScreen();
});

test('a redirecting member of a collection can be locked only once its redirect is off', async () => {
  const { stored } = await openEditor({
    title: 'Give a workshop',
    tab: LinkConfig.gatedLink,
    // The redirect is set on the edited link itself, so its own setting blocks the lock tab, not
    // another link's.
    seed: (link) => (link.modifiers.forwardingEnd = 'Tue Jan 01 2999 06:00:00 GMT+0100'),
  });
  await press('Disable Redirect');
  await screen.findByText('Link locked with:');
  // A redirect that is switched off is stored as empty strings, unlike a schedule, which becomes
  // null. Both read as off because the rules test for truthiness.
  await waitFor(() => expect(stored.modifiers).toMatchObject({ forwardingEnd: '', forwardingTimezone: '' }));
});

test('a link takes the priority over only if the other link has given it up', async () => {
  const { service, toasts } = await openEditor({ title: 'How a mug is made', tab: LinkConfig.priorityLink });
  const prioritised = () =>
    service.controls.linksOf({ user: potter }).flatMap(({ title, modifiers }) => (modifiers.animation ? [title] : []));

  service.controls.refuse({ operation: 'setLinkModifiers', message: 'No' });
  await press('Make this a Priority Link');
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
  await screen.findByText('You can only have one Priority link at a time.');
  // One press starts two changes: clearing the other link and prioritising this one. The first is
  // refused, so the second must never be sent, which leaves one operation.
  expect(service.controls.sent({ operation: 'setLinkModifiers' })).toHaveLength(1);

  await press('Make this a Priority Link');
  await screen.findByLabelText('Buzz selected');
  // The refusal is used up, so the same press now completes both changes and leaves one
  // prioritised link.
  await waitFor(() => expect(prioritised()).toEqual(['How a mug is made']));
});

test.each([
  [LinkConfig.expressLink, 'Window Seat', 'Disable other Redirect', 'Enable Redirect'],
  [LinkConfig.priorityLink, 'Window Seat', 'Make this a Priority Link', 'Wobble'],
  [LinkConfig.gatedLink, 'Tickets for Friday', 'Disable Redirect', 'Sensitive Content'],
])('%s saves nothing while the conflict turns out to remain', async (tab, title, resolve, change) => {
  const { service, toasts } = await openEditor({ user: musician, title, tab });
  const { controls } = service;
  const storedLinks = () => JSON.stringify(controls.linksOf({ user: musician }));
  const before = storedLinks();
  // Holding the response keeps the first change pending, so the second button can be pressed while
  // the app still shows the optimistic state. The refusal arrives on release.
  controls.hold({ operation: 'setLinkModifiers' });
  controls.refuse({ operation: 'setLinkModifiers', message: 'No' });
  await press(resolve);
  await press(change);
  await act(async () => controls.release());
  // The notice has to come back, since the conflict it describes was never resolved.
  await screen.findByRole('button', { name: resolve });
  await act(() => linkQueue.write(async () => undefined));
  // The stored links must equal the earlier snapshot in full. The single toast belongs to the
  // first change; the one that depended on it must not report a second error.
  expect([storedLinks(), toasts.length]).toEqual([before, 1]);
});

/**
 * These two look for any stored value, so a redirect that has expired still counts here, unlike in
 * the app's own rule.
 */
const isRedirecting = ({ modifiers }: StoredLink) => Boolean(modifiers.forwardingEnd);
const isPrioritised = ({ modifiers }: StoredLink) => Boolean(modifiers.animation);

// The last column lists who still has the setting at the end. Resolving the redirect conflict only
// clears the others, so none is left, while the priority button also sets the edited link's own.
test.each([
  [LinkConfig.expressLink, isRedirecting, 'Disable other Redirect', 'Enable Redirect', []],
  [LinkConfig.priorityLink, isPrioritised, 'Make this a Priority Link', /^Wobble/, ['How a mug is made']],
])(
  '%s waits for the pages that are not loaded, and clears every other link',
  async (tab, uses, resolve, change, left) => {
    const { service, stored } = await openEditor({
      title: 'How a mug is made',
      // Puts both settings on the links after position 10, except the edited one, and removes them
      // from the rest. A check limited to the first page would then find no conflict.
      prepare({ controls }) {
        for (const { modifiers, position, title } of controls.linksOf({ user: potter })) {
          const isLate = position > 10 && title !== 'How a mug is made';
          modifiers.forwardingEnd = isLate ? 'Tue Jan 01 2999 06:00:00 GMT+0100' : null;
          modifiers.animation = isLate ? 'BUZZ' : null;
        }
      },
    });
    const titles = () =>
      service.controls
        .linksOf({ user: potter })
        .filter(uses)
        .map(({ title }) => title);
    // Guards the test itself: with fewer than two such links it would not show that all of them
    // are cleared.
    expect(titles().length).toBeGreaterThan(1);
    // Without layout, the list behind the editor loads all its pages. This cuts it back, and keeps it so.
    await act(async () => {
      await loadFirstPage(ApolloClientInstance, LinkStatus.Active);
      service.controls.refuse({ operation: 'getLinks', message: 'No', times: 10 });
    });
    await navigate(RootRoutes.EditLinkDetails, { id: stored.id, initialConfig: tab });
    await screen.findByRole('button', { name: 'Try Again' });
    // While the pages can't be loaded, the controls stay hidden too: offering them would claim
    // that no other link has the setting.
    expect(screen.queryByRole('button', { name: change })).toBeNull();

    // The faults have to go before the retry, or it would use up another of the ten refusals.
    service.controls.clearFaults();
    await press('Try Again');
    await press(resolve);
    await screen.findByRole('button', { name: change });
    await waitFor(() => expect(titles()).toEqual(left));
  },
);

test('the notice goes with the other redirect, also while the archive is the cached list', async () => {
  const { stored } = await openEditor({ user: musician, title: 'Window Seat' });
  // Replaces the cached list with the archive, so the other redirecting link is no longer among
  // the cached rows that follow a change.
  await act(() => loadFirstPage(ApolloClientInstance, LinkStatus.Archived));
  await navigate(RootRoutes.EditLinkDetails, { id: stored.id, initialConfig: LinkConfig.expressLink });
  await press('Disable other Redirect');
  await press('Enable Redirect');
  await waitFor(() => expect(isRedirecting(stored)).toBe(true));
});

test('a redirect that expires can’t run again while another link redirects', async () => {
  const { stored } = await openEditor({
    title: 'The kiln opens: watch live',
    tab: LinkConfig.expressLink,
    prepare({ controls }) {
      for (const { title, modifiers } of controls.linksOf({ user: potter })) {
        // The redirect has to expire during the test. toString drops the milliseconds, so the end
        // lies between one and two seconds ahead.
        if (title === 'The kiln opens: watch live') modifiers.forwardingEnd = new Date(Date.now() + 2000).toString();
        if (title === 'Figures in clay') modifiers.forwardingEnd = 'Tue Jan 01 2999 06:00:00 GMT+0100';
      }
    },
  });
  // The notice can't appear at first, because a running redirect of its own is never blocked. The
  // press has to wait for the expiry.
  await press('Disable other Redirect');
  await screen.findByText('Your Redirect has expired');
  // Clearing the other link leaves the edited link's expired end in place, which is why the panel
  // can report it as expired.
  expect(isRedirecting(stored)).toBe(true);
});

test('a new redirect clears those that have expired', async () => {
  const { service } = await openEditor({ title: 'How a mug is made', tab: LinkConfig.expressLink });
  const titles = () =>
    service.controls
      .linksOf({ user: potter })
      .filter(isRedirecting)
      .map(({ title }) => title);
  // States the starting point: one link holds an end that has passed. It raises no conflict, so
  // the button to enable is there at once.
  expect(titles()).toEqual(['The kiln opens: watch live']);
  await press('Enable Redirect');
  await waitFor(() => expect(titles()).toEqual(['How a mug is made']));
});
