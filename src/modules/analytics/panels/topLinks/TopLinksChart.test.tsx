/*
 * Renders the top links panel on its own for a signed-in account, and checks how link titles reach
 * it from the Apollo cache and the service. `start` signs in and offers a lookup of link ids;
 * `show` renders the panel within navigation and the signed-in wrapper. Tests that need cached
 * links load them between these two calls.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { LinkStatus } from '@/api/generated/enumerations';
import { UpdateLinkDocument } from '@/api/generated/operations';
import { useUserStore } from '@/core/user/UserStore';
import { countCachedLinks, readListStatus } from '@/modules/links/shared/cache/linkCache';
import { loadFirstPage } from '@/modules/links/shared/loading/loadLinks';
import { ApolloClientInstance as client } from '@/services/graphql/ApolloClient';
import { potter } from '@test/creators';
import { SignedIn, startSignedIn } from '@test/renderSignedIn';
import { charts } from '../../charts';
import { defaultDateRange } from '../../range/analyticsRange';

const FIRST = 'New from the kiln: the winter glaze';
/** In a collection, far down the list. */
const LATE = 'Ten potters to follow';
const ARCHIVED = 'Summer market';
const INACTIVE = 'Link title is unavailable (inactive)';

/**
 * Children are flattened into the list, so that links inside a collection can be found by title
 * too. An unknown title gives the id 0 instead of an error.
 */
async function start() {
  const { service } = await startSignedIn();
  const links = service.controls.linksOf({ user: potter }).flatMap((link) => [link, ...link.children]);
  const idOf = (title: string) => links.find((link) => link.title === title)?.id ?? 0;
  return { service, idOf };
}

const TopLinks = charts['top-links'];

/**
 * Supplies the panel's props: the account from the user store, and a range that `useState`
 * computes once, so that it stays the same object across renders.
 */
function Panel() {
  const account = useUserStore((state) => state.user?.selectedAccount);
  const [range] = useState(defaultDateRange);
  if (!account) return null;
  return <TopLinks chartType="top-links" accountId={account.id} timezone={account.timezone ?? ''} range={range} />;
}

const show = () =>
  render(
    <NavigationContainer>
      <Panel />
    </NavigationContainer>,
    { wrapper: SignedIn },
  );

// Undefined means that nothing is cached beforehand; otherwise the first page of the active or the
// archived links is.
test.each([undefined, LinkStatus.Active, LinkStatus.Archived])(
  'names the links that aren’t loaded, and leaves the cached list as it is: %s',
  async (status) => {
    const { service } = await start();
    if (status) await loadFirstPage(client, status);
    // The same pair is read again at the end, to show that fetching titles has neither changed the
    // list's status nor the number of cached links.
    const cached = [readListStatus(client.cache), countCachedLinks(client.cache)];
    // Holds the links back while the analytics load, so that the clicks are there but the titles
    // aren't. In that state a missing title must not be called inactive yet.
    const release = service.controls.hold({ operation: 'getLinks' });
    await show();
    await screen.findByText('Clicks');
    expect(screen.queryByText(LATE)).toBeNull();
    expect(screen.queryByText(INACTIVE)).toBeNull();

    await act(async () => release());
    await screen.findByText(LATE);
    await screen.findByText(FIRST);
    expect(await screen.findAllByText(INACTIVE)).not.toEqual([]);
    // The archived link was clicked as well, but it isn't active: its row gets the inactive text,
    // even in the run that has cached the archived page.
    expect(screen.queryByText(ARCHIVED)).toBeNull();
    expect([readListStatus(client.cache), countCachedLinks(client.cache)]).toEqual(cached);
  },
);

test('a failed load of the links shows the error, until a retry succeeds', async () => {
  const { service } = await start();
  // Only the links are refused. The analytics succeed, so the error and its button have to come
  // from the titles, and the press has to load those again.
  service.controls.refuse({ operation: 'getLinks' });
  await show();
  await fireEvent.press(await screen.findByRole('button', { name: 'Try Again' }));
  expect(await screen.findByText(LATE)).toBeOnTheScreen();
});

test('follows changes, also of a link that another device has added since the list was loaded', async () => {
  const { idOf } = await start();
  await loadFirstPage(client, LinkStatus.Active);
  const change = (title: string, input: { title?: string; status?: LinkStatus }, fetchPolicy?: 'no-cache') =>
    act(() => client.mutate({ mutation: UpdateLinkDocument, variables: { id: idOf(title), input }, fetchPolicy }));
  // `no-cache` keeps this result out of the local cache, so the cached list doesn't learn that the
  // link has become active. The rename below uses the default policy, which writes to the cache,
  // and has to reach the row already on screen.
  await change(ARCHIVED, { status: LinkStatus.Active }, 'no-cache');
  await show();
  await screen.findByText(ARCHIVED);
  await change(FIRST, { title: 'Renamed' });
  expect(await screen.findByText('Renamed')).toBeOnTheScreen();
});
