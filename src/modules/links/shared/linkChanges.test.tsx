/*
 * Runs each kind of link change through the real hooks against a test service, once accepted and
 * once refused. The service holds its answer back, so the tests can see the optimistic state
 * before the response arrives. Each case names the operation to hold, starts the change and gives
 * the expected top of the list. Afterwards the rendered list and LinkStore must agree with that
 * state, or with the state before the change.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { signIn, startService } from '../../../../tools/jest/service';
import { LinkStatus } from '../../../api/generated/enumerations';
import { registerToastLayer, type ToastOptions } from '../../../core/handles/toast';
import { showLanguage } from '../../../i18n/language';
import { Authentication } from '../../../services/authentication/Authentication';
import { ApolloProvider } from '../../../services/graphql/ApolloClient';
import { UserContextProvider } from '../../../services/user/UserContext';
import { useAddLink } from './changes/useAddLink';
import { useDeleteLink } from './changes/useDeleteLink';
import { useRemoveChildLink } from './changes/useRemoveChildLink';
import { useReorderChildLink } from './changes/useReorderChildLink';
import { useReorderLinks } from './changes/useReorderLinks';
import { useSetChildLink } from './changes/useSetChildLink';
import { useSetLinkModifiers } from './changes/useSetLinkModifiers';
import { useUpdateLink } from './changes/useUpdateLink';
import type { Link } from './Link';
import { LinkStore } from './LinkStore';
import { useLinks } from './useLinks';

/**
 * One component uses all the hooks, so the changes and the list they affect live under the same
 * providers. The results are merged into one object, where a later hook's field would replace an
 * earlier one of the same name.
 */
const useEverything = () => ({
  ...useLinks(),
  ...useUpdateLink(),
  ...useSetLinkModifiers(),
  ...useDeleteLink({ type: 'CLASSIC' }),
  ...useReorderLinks(),
  ...useReorderChildLink(),
  ...useSetChildLink(),
  ...useRemoveChildLink(),
  ...useAddLink(),
});
type Everything = ReturnType<typeof useEverything>;

const Providers = ({ children }: PropsWithChildren) => (
  <ApolloProvider>
    <UserContextProvider>{children}</UserContextProvider>
  </ApolloProvider>
);

let service: ReturnType<typeof startService>;
let toasts: ToastOptions[];
/**
 * Rendering replaces `current`, so read it anew each time rather than keeping a copy.
 */
let view: { current: Everything };

beforeAll(() => showLanguage('en'));
beforeEach(async () => {
  service = startService();
  await Authentication.logout();
  await signIn(service);
  // A new array for each test, so the toast count covers that test alone.
  toasts = [];
  registerToastLayer({ show: (toast) => toasts.push(toast), hide: () => undefined });
  view = (await renderHook(useEverything, { wrapper: Providers })).result;
  // Waits for the first page before asking for more. With the whole list loaded, the position
  // check below covers every link, not just the first ten.
  await waitFor(() => expect(view.current.links).toHaveLength(10));
  await act(() => view.current.handleFetchMore(100));
  await waitFor(() => expect(view.current.isLastPage).toBe(true));
});

/**
 * Each link becomes an array: its title with any marks, then its members' titles. A hidden link
 * without members gives ['How a mug is made (hidden)'].
 */
const outline = (links: readonly Link[]) =>
  links.map(({ title, active, children, modifiers }) => [
    `${title}${active ? '' : ' (hidden)'}${modifiers?.layoutOption === 'carousel' ? ' (carousel)' : ''}`,
    ...(children ?? []).map((member) => member.title),
  ]);
const shown = () => outline(view.current.links);

/**
 * Looks through top-level links and members alike, and throws so that a wrong title fails by name
 * instead of sending an undefined id.
 */
function idOf(title: string): number {
  const all = view.current.links.flatMap((link) => [link, ...(link.children ?? [])]);
  const link = all.find((known) => known.title === title);
  if (!link) throw new Error(`No link "${title}"`);
  return link.id;
}

/**
 * The first title is the collection's own and the rest are its members, matching the shape that
 * outline produces.
 */
const WORKSHOPS = ['Workshops in Lisbon', 'First time at the wheel', 'A weekend of glazing', 'Give a workshop'];
const KILN = ['New from the kiln: the winter glaze'];
const MUG = ['How a mug is made'];

/**
 * `make` is a function because the cases are built when the file loads, before anything is
 * rendered and ids can be looked up. `top` covers only the start of the list.
 */
type Case = [change: string, operation: string, make: () => Promise<{ data?: unknown }>, top: string[][]];

/**
 * Positions count members from 0, but index 0 of WORKSHOPS is the collection itself. A link set at
 * position 1 is therefore expected at index 2. `with` and `toSpliced` return copies, so the shared
 * titles stay intact for other cases.
 */
const cases: Case[] = [
  [
    'hiding a link',
    'updateLink',
    () => view.current.updateLink(idOf(MUG[0]!), { active: false }),
    [KILN, WORKSHOPS, ['How a mug is made (hidden)']],
  ],
  [
    'a new title inside a collection',
    'updateLink',
    () => view.current.updateLink(idOf(WORKSHOPS[1]!), { title: 'At the wheel' }),
    [KILN, WORKSHOPS.with(1, 'At the wheel'), MUG],
  ],
  [
    'another look',
    'setLinkModifiers',
    () => view.current.setLinkModifiers({ id: idOf(MUG[0]!), modifiers: { layoutOption: 'carousel' } }),
    [KILN, WORKSHOPS, ['How a mug is made (carousel)']],
  ],
  [
    'archiving',
    'updateLink',
    () => view.current.updateLink(idOf(KILN[0]!), { status: LinkStatus.Archived }),
    [WORKSHOPS, MUG],
  ],
  ['deleting', 'deleteLink', () => view.current.deleteLink(idOf(KILN[0]!)), [WORKSHOPS, MUG]],
  [
    'dissolving a collection',
    'deleteLink',
    () => view.current.deleteLink(idOf(WORKSHOPS[0]!)),
    [KILN, ...WORKSHOPS.slice(1).map((title) => [title]), MUG],
  ],
  [
    'deleting a collection with its members',
    'deleteLink',
    () => view.current.deleteLink(idOf(WORKSHOPS[0]!), true),
    [KILN, MUG],
  ],
  [
    'a new order',
    'reorderLinks',
    () => view.current.reorderLinks({ id: idOf(KILN[0]!), source: 0, destination: 2 }),
    [WORKSHOPS, MUG, KILN],
  ],
  [
    'a new order in a collection',
    'reorderChildLink',
    () => view.current.reorderChildLink({ variables: { input: { childId: idOf(WORKSHOPS[1]!), position: 2 } } }),
    [KILN, [WORKSHOPS[0]!, WORKSHOPS[2]!, WORKSHOPS[3]!, WORKSHOPS[1]!], MUG],
  ],
  [
    'into a collection',
    'setChildLink',
    () =>
      view.current.setChildLink({
        input: { parentId: idOf(WORKSHOPS[0]!), childId: idOf(KILN[0]!), position: 1 },
      }),
    [WORKSHOPS.toSpliced(2, 0, KILN[0]!), MUG],
  ],
  [
    'out of a collection',
    'removeChildLink',
    () => view.current.removeChildLink({ input: { childId: idOf(WORKSHOPS[2]!), position: 0 } }),
    [[WORKSHOPS[2]!], KILN, WORKSHOPS.toSpliced(2, 1), MUG],
  ],
];

test.each(cases)('%s shows at once and stays', async (_, operation, make, top) => {
  const release = service.controls.hold({ operation });
  let answer!: ReturnType<typeof make>;
  // Starts the change without awaiting its answer, which can't arrive while the operation is held.
  await act(async () => void (answer = make()));
  // Passes only if the change shows before the service has answered.
  await waitFor(() => expect(shown().slice(0, top.length)).toEqual(top));
  // The whole list is recorded here, to prove that the answer doesn't move anything further down.
  const expected = shown();

  await act(async () => {
    release();
    expect((await answer).data).toBeTruthy();
  });
  expect(shown()).toEqual(expected);
  const positions = view.current.links.map(({ position }) => position);
  // Positions must equal the indexes 0, 1, 2 and so on, without gaps or duplicates after a move or
  // removal.
  expect(positions).toEqual(positions.map((_position, index) => index));
  expect(view.current.isLastPage).toBe(true);
  // The store must hold the links in the same order as the rendered list.
  expect(outline([...LinkStore.getState().links.values()] as Link[]).slice(0, top.length)).toEqual(top);

  await act(() => view.current.refetch());
  // A refetch returns to the first page of ten, which shows that the service arrived at the same
  // order as the optimistic update.
  expect(shown()).toEqual(expected.slice(0, 10));
});

test.each(cases)('%s that is refused leaves no trace but one toast', async (_, operation, make) => {
  // Both copies of the list are recorded, since a rollback has to restore the store as well as the
  // rendered links.
  const before = { links: view.current.links, store: LinkStore.getState().links };
  const release = service.controls.hold({ operation });
  // Combined with the hold, the refusal arrives only on release, after the optimistic change has
  // had time to show.
  service.controls.refuse({ operation, message: 'Not today' });
  let answer!: ReturnType<typeof make>;
  await act(async () => void (answer = make()));
  // Without this wait the later comparison could pass simply because nothing had changed yet.
  await waitFor(() => expect(view.current.links).not.toEqual(before.links));
  await act(async () => {
    release();
    // A refused change still resolves, with no data, so callers must look at the result rather
    // than rely on a rejection.
    expect((await answer).data).toBeUndefined();
  });
  await waitFor(() => expect(view.current.links).toEqual(before.links));
  expect(LinkStore.getState().links).toEqual(before.store);
  // Exactly one, so a failure is neither silent nor reported twice.
  expect(toasts).toHaveLength(1);
});
