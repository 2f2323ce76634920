/*
 * Tests archiving through the whole app against a simulated service. Each test hides a link, opens
 * the settings page, sets up a fault if it needs one, and presses the button. The outcome is then
 * checked in the toasts, on the links page and, for a success, in the service's own records.
 */
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { navigate, renderApp } from '@test/renderApp';
import type { Controls } from '../../../../service/controls';

/**
 * Has to be the text of the first link in the test data, because archive turns off the first
 * switch on the page.
 */
const hidden = 'New from the kiln: the winter glaze';
/** In the Links tab, behind the settings. */
const hiddenLink = () => screen.queryByText(hidden, { includeHiddenElements: true });

/** Hides the first link, and archives what is hidden right afterwards. */
async function archive(prepare: (controls: Controls) => void) {
  // The fault is prepared only after the link is hidden and the page is open, so that it strikes
  // the archiving and not the steps before it. The toast marks the end, and the service's links
  // are read after it.
  const { service, toasts } = await renderApp();
  await screen.findByText(hidden);
  await fireEvent(screen.getAllByRole('switch')[0]!, 'valueChange', false);
  await navigate(RootRoutes.ArchiveSettings, undefined);
  prepare(service.controls);
  await userEvent.press(await screen.findByRole('button', { name: 'Archive all inactive links' }));
  await waitFor(() => expect(toasts).toHaveLength(1));
  return { toasts, links: service.controls.linksOf({ user: 'maya@example.com' }) };
}

// The two faults come after the service has done its work, so a success is still expected.
test.each<[string, (controls: Controls) => void]>([
  ['all goes well', () => undefined],
  ['the links can’t be read again', (controls) => controls.refuse({ operation: 'GetLinks', status: 500, times: 9 })],
  ['the response is lost', (controls) => controls.loseResponse({ operation: 'ArchiveAllInactiveLinks' })],
])('inactive links leave the page, also if %s', async (_case, prepare) => {
  const { links, toasts } = await archive(prepare);
  expect(toasts).toMatchObject([{ type: 'success', title: 'Inactive links archived.' }]);
  // Inactive links that still have the status ACTIVE are the ones not archived.
  expect(links.filter(({ active, status }) => !active && status === 'ACTIVE')).toEqual([]);
  expect(hiddenLink()).toBeNull();
});

test('a refusal says so, and the links stay', async () => {
  const { toasts } = await archive((controls) =>
    controls.refuse({ operation: 'ArchiveAllInactiveLinks', message: 'No' }),
  );
  // The link is hidden but not archived, so it has to remain on the page.
  expect(toasts).toMatchObject([{ type: 'error', title: 'Error trying to archive links.' }]);
  expect(hiddenLink()).not.toBeNull();
});
