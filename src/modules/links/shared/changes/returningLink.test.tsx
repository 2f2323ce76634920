/*
 * Checks what becomes of a link's redirect when the link is switched on or restored from the
 * archive, using the rendered hooks against a test service. Both cases run through the same four
 * situations, and the outcome is read from the service's own record and from the toasts.
 */
import { act, waitFor } from '@testing-library/react-native';
import { LinkStatus } from '@/api/generated/enumerations';
import { renderSignedIn } from '@test/renderSignedIn';
import { useLinks } from '../loading/useLinks';
import { useUpdateLink } from './useUpdateLink';

/**
 * The end lies in 2999, so this redirect is still running whenever the tests are run.
 */
const running = { forwardingEnd: 'Tue Jan 01 2999 06:00:00 GMT+0100', forwardingTimezone: 'Europe/Paris' };
const ended = { forwardingEnd: '', forwardingTimezone: '' };
const notOnFirstPage = 'Figures in clay';

describe.each([
  ['switched on', 'How a mug is made', LinkStatus.Active, { active: true }],
  ['restored', 'Summer market', LinkStatus.Archived, { status: LinkStatus.Active }],
])('a redirecting link that is %s', (_, title, status, input) => {
  // Equals the starting state, so the rows that expect it prove that a refused request left the
  // link unchanged.
  const stays = { active: false, status, modifiers: running };

  test.each([
    ['keeps its redirect', [], '', { ...input, modifiers: running }, []],
    [
      'loses it while another one runs',
      [notOnFirstPage],
      '',
      { ...input, modifiers: ended },
      [{ type: 'info', message: expect.stringMatching(/^You already have an active Redirect/) }],
    ],
    ['stays away if it can’t be ended', [notOnFirstPage], 'setLinkModifiers', stays, [{ type: 'error' }]],
    ['stays away if another one can’t be ruled out', [], 'getLinks', stays, [{ type: 'error' }]],
  ])('%s', async (__, others, refused, expected, toastsShown) => {
    const { service, toasts, result } = await renderSignedIn(() => ({ ...useLinks({ status }), ...useUpdateLink() }));
    const links = service.controls.linksOf({ user: 'maya@example.com' });
    for (const link of links) Object.assign(link.modifiers, [title, ...others].includes(link.title) ? running : ended);
    const returning = links.find((link) => link.title === title)!;
    returning.active = false;
    // The records were changed directly at the service, so the hooks see the new values only after
    // another fetch.
    await act(() => result.current.refetch());
    await waitFor(() => expect(result.current.links.map(({ id }) => id)).toContain(returning.id));

    if (refused) service.controls.refuse({ operation: refused, message: 'No' });
    await act(() => result.current.updateLink(returning.id, input));
    expect(returning).toMatchObject(expected);
    // Matching arrays compares their lengths too, so an empty list here demands that no toast was
    // shown.
    expect(toasts).toMatchObject(toastsShown);
  });
});
