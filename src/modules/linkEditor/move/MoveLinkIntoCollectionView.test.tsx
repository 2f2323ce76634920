/*
 * Drives the move screen through the rendered editor, from the menu item to the toast, against a
 * service that the tests can hold, refuse or inspect. Each test opens the editor for one link,
 * goes to the move screen and compares the offered collections or the outcome of a move. The last
 * two cover how the collections load: a later page that fails, and a cached list with another
 * status.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { LinkStatus } from '@/api/generated/enumerations';
import { readListStatus } from '@/modules/links/shared/cache/linkCache';
import { loadFirstPage } from '@/modules/links/shared/loading/loadLinks';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ApolloClientInstance } from '@/services/graphql/ApolloClient';
import { currentRoute } from '@test/renderApp';
import { openEditor, panelReordering, potter } from '@test/renderEditor';
import { press } from '@test/userActions';

const MUG = 'How a mug is made';
const WORKSHOPS = 'Workshops in Lisbon';
const PRESS = 'In the press';
const SPRING = 'Coming in spring';

/**
 * Needs an open editor, because it starts from that screen's "More" button.
 */
async function openMoveScreen() {
  await press('More');
  await press(/^Move to/, 'menuitem');
}

/**
 * Reads the rows in screen order, with the label's prefix cut off: "Select: In the press" becomes
 * "In the press". It gives an empty array while there are no rows, so `waitFor` can poll it.
 */
const offered = () =>
  screen.queryAllByTestId(/^collection-/).map((row) => `${row.props.accessibilityLabel}`.replace('Select: ', ''));

test('offers the other collections, and moves the link to the top of one', async () => {
  const { stored, service, toasts } = await openEditor({ title: 'A weekend of glazing', flags: panelReordering });
  await openMoveScreen();
  // The view leaves out only the link's current parent, so "Workshops in Lisbon" is missing here
  // but offered for the mug link in the later tests.
  await waitFor(() => expect(offered()).toEqual([PRESS, SPRING]));

  // Holding the mutation separates the two steps: the editor must be back while no toast shows
  // yet, and the toast may come only after the release.
  const release = service.controls.hold({ operation: 'setChildLink' });
  await press(`Select: ${PRESS}`);
  expect([currentRoute()?.name, toasts]).toEqual([RootRoutes.EditLinkDetails, []]);
  await act(async () => release());
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'success', title: `Added to "${PRESS}"` }]));
  // `toBe` compares identity, so the first child must be the very object that the service stores
  // for this link, not a copy with equal fields.
  expect(service.controls.linksOf({ user: potter }).find(({ title }) => title === PRESS)?.children[0]).toBe(stored);
});

test('previews a collection that has members, and moves from there, also if it has no title', async () => {
  const { toasts } = await openEditor({
    title: MUG,
    flags: panelReordering,
    prepare(service) {
      // Takes the title off one collection, so that its row, the sheet's button and the toast must
      // all use the fallback name.
      for (const link of service.controls.linksOf({ user: potter })) if (link.title === PRESS) link.title = '';
    },
  });
  await openMoveScreen();
  // Pressing the count of a collection with 0 links must not bring up the sheet's move button.
  await press(`${SPRING}: 0 links`);
  expect(screen.queryByText(/^Move to "/)).toBeNull();

  await press('Untitled Collection: 1 link');
  await screen.findByText('Ten potters to follow');
  await press('Move to "Untitled Collection"');
  await waitFor(() => expect(toasts).toMatchObject([{ title: 'Added to "Untitled Collection"' }]));
  expect(currentRoute()?.name).toBe(RootRoutes.EditLinkDetails);
});

test('keeps the loaded collections when a later page fails, and loads the others on a retry', async () => {
  const { service } = await openEditor({ title: MUG, flags: panelReordering });
  // Without layout, the list behind the editor loads all its pages. This cuts it back, and keeps it so.
  await act(async () => {
    // The first page has to load before the refusals start, or it would fail too and leave no rows
    // to keep.
    await loadFirstPage(ApolloClientInstance, LinkStatus.Active);
    service.controls.refuse({ operation: 'getLinks', message: 'No', times: 10 });
  });
  await openMoveScreen();
  await screen.findByRole('button', { name: 'Try Again' });
  // The rows from the first page stay on screen together with the retry button.
  expect(offered()).toEqual([WORKSHOPS]);

  service.controls.clearFaults();
  await press('Try Again');
  await waitFor(() => expect(offered()).toEqual([WORKSHOPS, PRESS, SPRING]));
});

// Collecting the collections must not depend on which status the cached list has, nor change it:
// the status read at the end is still `Archived`.
test('finds the collections while the archive is the cached list, and leaves it there', async () => {
  await openEditor({ title: MUG, flags: panelReordering });
  await act(() => loadFirstPage(ApolloClientInstance, LinkStatus.Archived));
  await openMoveScreen();
  await waitFor(() => expect(offered()).toEqual([WORKSHOPS, PRESS, SPRING]));
  expect(readListStatus(ApolloClientInstance.cache)).toBe(LinkStatus.Archived);
});
