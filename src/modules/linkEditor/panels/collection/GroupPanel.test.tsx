/*
 * Tests the collection panel in the open editor: saving the default layout, reordering members and
 * adding to an empty collection. User actions go in through the rendered panel, and the outcome is
 * read from the service's stored links, its sent operations, the toasts or the current route.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { EventTracking } from '@/eventTracking/EventTracking';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { currentRoute } from '@test/renderApp';
import { openEditor, panelReordering } from '@test/renderEditor';

const title = 'Workshops in Lisbon';
const panel = () => within(screen.getByTestId('config-panel'));

test('the default layout is saved when it is chosen, once, and the event follows the save', async () => {
  const { service } = await openEditor({
    title,
    // Clears the stored layout before the editor opens, so that Stack is merely displayed as the
    // default and has not been saved.
    seed: ({ context }) => Object.assign(context ?? {}, { layoutOption: null }),
  });
  expect(panel().queryByText('Drag to reorder')).toBeNull();
  const trackEvent = jest.spyOn(EventTracking, 'trackEvent');
  const interactions = () => trackEvent.mock.calls.filter(([name]) => name === 'ComponentInteracted');
  // The name already says "selected" before the first press, because the fallback marks Stack as
  // checked.
  const choose = () => fireEvent.press(panel().getByRole('radio', { name: 'Stack selected' }));

  await choose();
  // Waits for the event, which comes after the save. The match also demands that exactly one
  // interaction was tracked.
  await waitFor(() =>
    expect(interactions()).toMatchObject([[expect.anything(), { eventMetadata: { state: 'stack' } }]]),
  );
  await choose();
  // The count covers both presses. The second finds Stack stored and must not save it again.
  expect(service.controls.sent({ operation: 'setGroupLinkContext' })).toHaveLength(1);
});

test('members are reordered, and return to their places if that is refused', async () => {
  const { service, stored, toasts } = await openEditor({ title, flags: panelReordering });
  // The titles are taken before any move. They name the members' original places, first to third,
  // for the rest of the test.
  const [wheel, glazing, voucher] = stored.children.map((member) => member.title);
  const shown = () =>
    panel()
      .getAllByText(new RegExp(`${wheel}|${glazing}|${voucher}`))
      .map(({ props }) => props.children);
  // Looks up the handles on each call and takes the first, so the second call moves glazing, which
  // is on top by then.
  const moveFirstDown = () =>
    fireEvent(panel().getAllByLabelText('Drag Icon')[0]!, 'accessibilityAction', {
      nativeEvent: { actionName: 'increment' },
    });

  await moveFirstDown();
  // The stored order must have changed before the next move is refused, or the refusal could hit
  // the first one.
  await waitFor(() => expect(stored.children.map((member) => member.title)).toEqual([glazing, wheel, voucher]));

  service.controls.refuse({ operation: 'reorderChildLink', message: 'No' });
  await moveFirstDown();
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
  // Compares the rendered titles, since the stored ones never changed: the panel itself has to
  // drop the refused order.
  await waitFor(() => expect(shown()).toEqual([glazing, wheel, voucher]));
});

test('an empty collection offers to add a link to it', async () => {
  const { stored } = await openEditor({ title: 'Coming in spring', flags: panelReordering });
  expect(panel().getByText('Add a link to your collection.')).toBeOnTheScreen();
  await fireEvent.press(panel().getByRole('button', { name: 'Add' }));
  // The collection's id travels as parentId, which ties the new link to it.
  expect(currentRoute()).toMatchObject({ name: RootRoutes.AddNewLink, params: { parentId: stored.id } });
});
