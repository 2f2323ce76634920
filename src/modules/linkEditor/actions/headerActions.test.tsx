/*
 * Runs the header and menu actions through the rendered app against a controllable service. Each
 * case opens a link, presses through the sheets and compares the link's place in the service with
 * the toasts shown, once with the operation accepted and once with it refused. The tests after the
 * table cover collections that aren't loaded yet, a cancelled deletion, and archiving a member,
 * which has to leave its collection first.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { LinkStatus } from '@/api/generated/enumerations';
import { EventTracking } from '@/eventTracking/EventTracking';
import { loadFirstPage } from '@/modules/links/shared/loading/loadLinks';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ApolloClientInstance } from '@/services/graphql/ApolloClient';
import { currentRoute, goBack, navigate } from '@test/renderApp';
import { openEditor, panelReordering, potter } from '@test/renderEditor';
import { trackedEvents } from '@test/trackedEvents';
import { press } from '@test/userActions';

const MUG = 'How a mug is made';
const WORKSHOPS = 'Workshops in Lisbon';
const GLAZING = 'A weekend of glazing';
/**
 * The general error, matched by a part of its text. It is expected where an action passes no error
 * toast of its own, such as restoring.
 */
const NOT_SAVED = expect.stringContaining('We couldn’t save your changes');

/** A name is a button's, or with a slash before it a menu entry's. */
async function pressInTurn(...names: (string | RegExp)[]) {
  // One after another, because a press can open the sheet that holds the next name.
  for (const name of names) {
    const isEntry = typeof name === 'string' && name.startsWith('/');
    await (isEntry ? press(name.slice(1), 'menuitem') : press(name));
  }
}

/**
 * The default also applies when `hasMenu` is passed as undefined, so a case mentions it only to
 * get the separate buttons.
 */
async function open(title: string, { hasMenu = true } = {}) {
  const flags = { ...panelReordering, 'mobile-link-config-panel-header': hasMenu };
  const { service, stored, toasts } = await openEditor({ title, flags });
  return {
    service,
    // Reads the list anew on each call, so that `waitFor` notices toasts that arrive later.
    toastTitles: () => toasts.map((toast) => toast.title),
    /** Where the service has a link: "deleted", "archived", "hidden", or its collection or "page" and its position. */
    placeOf(wanted = stored.title) {
      // Asks the service and not the app's cache, so a change counts only once the service has
      // made it.
      const links = service.controls.linksOf({ user: potter });
      const link = links.find((candidate) => candidate.title === wanted);
      if (!link) return 'deleted';
      // Comes before the other states, so an archived link is "archived" whether or not it is
      // active.
      if (link.status === 'ARCHIVED') return 'archived';
      // `includes` compares by identity, so this relies on the children being the same objects as
      // in `links`.
      const parent = links.find(({ children }) => children.includes(link));
      // A visible member gives "Workshops in Lisbon 1", for example, and a visible top-level link
      // "page 2".
      return link.active ? `${parent?.title ?? 'page'} ${link.position}` : 'hidden';
    },
  };
}

/**
 * Counts elements hidden from accessibility too, since an editor that is covered by a sheet is
 * still open.
 */
const isEditorOpen = () => screen.queryByTestId('link-editor', { includeHiddenElements: true }) !== null;

type Case = {
  title: string;
  hasMenu?: boolean;
  presses: (string | RegExp)[];
  operation: string;
  /** The link whose place shows the outcome, if not the open one. */
  witness?: string;
  /**
   * Written in the form that `placeOf` returns.
   */
  place: string;
  closesEditor: boolean;
  /**
   * Left out where no toast is expected, as for `restore`. The last toast of an empty list is
   * undefined too, so the comparison still holds.
   */
  success?: string;
  failure: unknown;
};

/**
 * Deleting and ungrouping a collection both send `deleteLink`, so the witness tells them apart:
 * the member is archived in one case and moves to the page at position 2 in the other.
 */
const cases: Record<string, Case> = {
  hide: {
    title: MUG,
    presses: ['More', '/Hide'],
    operation: 'updateLink',
    place: 'hidden',
    closesEditor: false,
    success: 'Link visibility successfully updated',
    failure: 'Failed to update link visibility',
  },
  'remove from its collection': {
    title: GLAZING,
    presses: ['More', '/Remove from collection'],
    operation: 'removeChildLink',
    place: 'page 1',
    closesEditor: false,
    success: `Removed from "${WORKSHOPS}"`,
    failure: 'Something went wrong, try again soon.',
  },
  'remove instead of deleting': {
    title: GLAZING,
    presses: ['More', '/Delete', `Remove from ${WORKSHOPS}`],
    operation: 'removeChildLink',
    place: 'page 1',
    closesEditor: false,
    success: 'Link removed from collection',
    failure: 'Failed to remove link from collection',
  },
  'archive a member instead of deleting': {
    title: GLAZING,
    presses: ['More', '/Delete', 'No, archive instead'],
    operation: 'updateLink',
    place: 'archived',
    closesEditor: true,
    success: 'Link archived',
    failure: 'Failed to archive link',
  },
  'delete a header, whose field closes with the editor': {
    title: 'From the studio',
    presses: ['More', '/Delete', 'Yes, permanently delete'],
    operation: 'deleteLink',
    place: 'deleted',
    closesEditor: true,
    success: 'Header deleted.',
    failure: 'Failed to delete link',
  },
  'delete a collection': {
    title: WORKSHOPS,
    presses: ['More', '/Delete Collection', 'Yes, permanently delete'],
    operation: 'deleteLink',
    witness: GLAZING,
    place: 'archived',
    closesEditor: true,
    success: 'Collection deleted.',
    failure: 'Failed to delete link',
  },
  ungroup: {
    title: WORKSHOPS,
    presses: ['More', '/Ungroup'],
    operation: 'deleteLink',
    witness: GLAZING,
    place: 'page 2',
    closesEditor: true,
    success: 'Collection deleted.',
    failure: NOT_SAVED,
  },
  restore: {
    title: 'Summer market',
    presses: ['More', '/Restore'],
    operation: 'updateLink',
    place: 'page 0',
    closesEditor: true,
    failure: NOT_SAVED,
  },
  'ungroup by its button': {
    title: WORKSHOPS,
    hasMenu: false,
    presses: ['Ungroup', 'Ungroup'],
    operation: 'deleteLink',
    witness: GLAZING,
    place: 'page 2',
    closesEditor: true,
    success: 'Collection deleted.',
    failure: NOT_SAVED,
  },
  'add by the collection icon': {
    title: MUG,
    hasMenu: false,
    presses: ['Add to collection', 'Add to collection, Select a collection...', /Workshops in Lisbon.*3 links/],
    operation: 'setChildLink',
    place: `${WORKSHOPS} 0`,
    closesEditor: false,
    success: 'Link moved to collection.',
    failure: NOT_SAVED,
  },
  'remove by the collection icon': {
    title: GLAZING,
    hasMenu: false,
    presses: ['Move to collection', `Remove from ${WORKSHOPS}`],
    operation: 'removeChildLink',
    place: 'page 1',
    closesEditor: false,
    success: 'Link removed from collection.',
    failure: NOT_SAVED,
  },
};

describe.each(Object.entries(cases))('%s', (_, { title, hasMenu, presses, operation, witness, ...expected }) => {
  test('reaches the service', async () => {
    const { placeOf, toastTitles } = await open(title, { hasMenu });
    await pressInTurn(...presses);
    // Place and toast are retried as a pair, because the toast may follow the change with a delay.
    await waitFor(() => expect([placeOf(witness), toastTitles().at(-1)]).toEqual([expected.place, expected.success]));
    expect(isEditorOpen()).toBe(!expected.closesEditor);
    // No action may leave its sheet behind, even if the editor stays open.
    expect(currentRoute()?.name).not.toBe(RootRoutes.ActionSheet);
  });

  test('shows one error when it is refused, and the link stays where it was', async () => {
    const { service, placeOf, toastTitles } = await open(title, { hasMenu });
    // Taken before any press, as the place to which the link must still belong after the refusal.
    const before = placeOf(witness);
    service.controls.refuse({ operation, message: 'No' });
    await pressInTurn(...presses);
    // Compares all toasts and not just the last, so a second error or a stray success fails the
    // test.
    await waitFor(() => expect([placeOf(witness), toastTitles()]).toEqual([before, [expected.failure]]));
    expect(trackedEvents(service)).not.toContainEqual(expect.objectContaining({ eventType: 'LinkRemovedGolden' }));
  });
});

test('the collection icon offers the collections that are not loaded yet', async () => {
  const { service } = await open(MUG, { hasMenu: false });
  // Without layout, the list behind the editor loads all its pages. This cuts it back, and keeps it so.
  await act(async () => {
    await loadFirstPage(ApolloClientInstance, LinkStatus.Active);
    // With further pages refused, the sheet can't complete its list of collections and shows the
    // retry button.
    service.controls.refuse({ operation: 'getLinks', message: 'No', times: 10 });
  });
  await press('Add to collection');
  await screen.findByRole('button', { name: 'Try Again' });
  // Has to come before the retry, which could be refused as well.
  service.controls.clearFaults();
  await pressInTurn('Try Again', 'Add to collection, Select a collection...');
  expect(await screen.findByRole('button', { name: /In the press/ })).toBeOnTheScreen();
});

test('a cancelled deletion tracks the menu entry and changes nothing', async () => {
  const { placeOf } = await open(MUG);
  // Watched only once the editor is open, so that events from opening it don't count.
  const trackEvent = jest.spyOn(EventTracking, 'trackEvent');
  await pressInTurn('More', '/Delete', 'Cancel');
  // The lists must have the same length, so this also proves that neither opening the menu nor
  // cancelling is tracked as an interaction.
  expect(trackEvent.mock.calls.filter(([name]) => name === 'ComponentInteracted')).toMatchObject([
    ['ComponentInteracted', { componentName: 'CollectionStateIcon', componentType: 'DeleteConfirm' }],
  ]);
  expect([placeOf(), isEditorOpen()]).toEqual(['page 2', true]);
});

describe('while a member leaves its collection to be archived', () => {
  test('the sheet waits, and offers its rows again if that is refused', async () => {
    const { service, placeOf, toastTitles } = await open(GLAZING);
    // Keeps the answer back until `release` is called. Together with the refusal below, the
    // request first hangs, which shows the waiting sheet, and then fails.
    const release = service.controls.hold({ operation: 'removeChildLink' });
    service.controls.refuse({ operation: 'removeChildLink', message: 'No' });
    await pressInTurn('More', '/Delete', 'No, archive instead');
    // Queries by role skip elements hidden from accessibility. The row is still mounted, but
    // `aria-hidden` takes it out of reach.
    expect(screen.queryByRole('button', { name: 'Yes, permanently delete' })).toBeNull();

    await act(async () => release());
    await screen.findByRole('button', { name: 'Yes, permanently delete' });
    // The member is still at position 1 of its collection. The error speaks of archiving, which is
    // what the user chose, although leaving the collection is what failed.
    expect([placeOf(), toastTitles()]).toEqual([`${WORKSHOPS} 1`, ['Failed to archive link']]);
  });

  test('a screen that the user has opened meanwhile stays open', async () => {
    const { service, placeOf } = await open(GLAZING);
    const release = service.controls.hold({ operation: 'removeChildLink' });
    // The sheet is cancelled while the request hangs, and then the editor is left for another
    // screen.
    await pressInTurn('More', '/Delete', 'No, archive instead', 'Cancel');
    await goBack();
    await navigate(RootRoutes.AddNewLink, {});

    // The archiving now goes on and asks to close a sheet and an editor that are gone already.
    // That must not close the new screen in their place.
    await act(async () => release());
    await waitFor(() => expect(placeOf()).toBe('archived'));
    expect(currentRoute()?.name).toBe(RootRoutes.AddNewLink);
  });
});
