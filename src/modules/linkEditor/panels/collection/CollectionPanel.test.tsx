/*
 * Tests the collection panel through the whole editor against a simulated service: choosing a
 * layout, reordering members, archiving a member and adding to an empty collection. The tests act
 * on the rendered panel and then compare the service's stored links, the operations it was sent
 * and the toasts. Some run with the archive as the most recently loaded list, since the panel must
 * keep following its collection there too.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { LinkStatus } from '@/api/generated/enumerations';
import { EventTracking } from '@/eventTracking/EventTracking';
import { linkQueue } from '@/modules/links/shared/loading/linkQueue';
import { loadFirstPage } from '@/modules/links/shared/loading/loadLinks';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ApolloClientInstance } from '@/services/graphql/ApolloClient';
import { currentRoute, goBack, navigate } from '@test/renderApp';
import { openEditor, panelReordering } from '@test/renderEditor';

const title = 'Workshops in Lisbon';
/**
 * A function rather than a constant, so that each use looks up the panel that is mounted at that
 * moment.
 */
const panel = () => within(screen.getByTestId('config-panel'));

test('the default layout is saved when it is chosen, once, and the event follows the save', async () => {
  const { service } = await openEditor({
    title,
    // With no saved layout the panel still shows Stack as checked. Choosing it must nevertheless
    // count as a change.
    seed: ({ context }) => Object.assign(context ?? {}, { layoutOption: null }),
  });
  // Without the reordering flag the members section is absent, and with it the hint on dragging.
  expect(panel().queryByText('Drag to reorder')).toBeNull();
  const trackEvent = jest.spyOn(EventTracking, 'trackEvent');
  // Other events pass through the same spy, for instance for views, so the calls are narrowed to
  // interactions by their first argument.
  const interactions = () => trackEvent.mock.calls.filter(([name]) => name === 'ComponentInteracted');
  const choose = () => fireEvent.press(panel().getByRole('radio', { name: 'Stack selected' }));

  await choose();
  await waitFor(() =>
    expect(interactions()).toMatchObject([[expect.anything(), { eventMetadata: { state: 'stack' } }]]),
  );
  // By now Stack is stored, so the second press must send nothing: two presses, one operation.
  await choose();
  expect(service.controls.sent({ operation: 'setGroupLinkContext' })).toHaveLength(1);
});

/** As a deep link does while the archive is open. */
async function reopenAboveArchive(id: number) {
  // The order matters: the editor is left first, then the archive's first page is loaded, and the
  // editor opens again by id on top of that.
  await goBack();
  await act(() => loadFirstPage(ApolloClientInstance, LinkStatus.Archived));
  await navigate(RootRoutes.EditLinkDetails, { id });
  await screen.findByTestId('config-panel');
}

test.each(['list', 'archive'])('above the %s, members are reordered, and return if that is refused', async (list) => {
  const { service, stored, toasts } = await openEditor({ title, flags: panelReordering });
  if (list === 'archive') await reopenAboveArchive(stored.id);
  const [wheel, glazing, voucher] = stored.children.map((member) => member.title);
  // Reads the titles in the order they are rendered, which is what the user sees, while
  // stored.children holds what the service has accepted.
  const shown = () =>
    panel()
      .getAllByText(new RegExp(`${wheel}|${glazing}|${voucher}`))
      .map(({ props }) => props.children);
  // Uses the drag handle's accessibility action, where "increment" moves the row one place down,
  // so no gesture has to be simulated.
  const moveFirstDown = () =>
    fireEvent(panel().getAllByLabelText(/^Drag to reorder: /)[0]!, 'accessibilityAction', {
      nativeEvent: { actionName: 'increment' },
    });

  await moveFirstDown();
  await waitFor(() => expect(stored.children.map((member) => member.title)).toEqual([glazing, wheel, voucher]));

  // The list ignores a move until the one before has come back in its props, which can be after the service has it.
  await act(() => linkQueue.read(() => new Promise((resolve) => setTimeout(resolve))));

  // The refusal arrives 50 ms late instead of at once, so the moved order can stand for a while
  // before it has to be undone.
  service.controls.delay({ operation: 'reorderChildLink', milliseconds: 50 });
  service.controls.refuse({ operation: 'reorderChildLink', message: 'No' });
  await moveFirstDown();
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
  // The second move would have given wheel, glazing, voucher. The refusal must bring back the
  // order of the first move, not the one the test started with.
  await waitFor(() => expect(shown()).toEqual([glazing, wheel, voucher]));
});

test('above the archive, a member leaves its collection before it is archived, and the panel follows', async () => {
  const { service, stored } = await openEditor({ title, flags: panelReordering });
  await reopenAboveArchive(stored.id);
  await fireEvent.press(panel().getByText('Give a workshop'));
  await fireEvent.press(await screen.findByRole('button', { name: 'More' }));
  await fireEvent.press(await screen.findByRole('menuitem', { name: 'Delete' }));
  await fireEvent.press(await screen.findByRole('button', { name: 'No, archive instead' }));
  await screen.findByText('2 links');
  // The title's rule on order shows here as one removeChildLink operation: archiving a member also
  // takes it out of its collection.
  expect(service.controls.sent({ operation: 'removeChildLink' })).toHaveLength(1);
});

test('an empty collection offers to add a link to it', async () => {
  const { stored } = await openEditor({ title: 'Coming in spring', flags: panelReordering });
  expect(panel().getByText('Add a link to your collection.')).toBeOnTheScreen();
  await fireEvent.press(panel().getByRole('button', { name: 'Add' }));
  // The new link's screen must receive the collection's id, or the link would not be added to this
  // collection.
  expect(currentRoute()).toMatchObject({ name: RootRoutes.AddNewLink, params: { parentId: stored.id } });
});
