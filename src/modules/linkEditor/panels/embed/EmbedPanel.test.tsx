/*
 * Opens links in the editor against a test service, and checks both what the embed panel shows and
 * which context mutations were sent, in order. The tests cover when defaults are saved, player
 * settings that the service doesn't return, text that is saved on blur or given up, changes made
 * while a request is held, and the way to the layout tab.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { EventTracking } from '@/eventTracking/EventTracking';
import { musician, openEditor } from '@test/renderEditor';
import { press } from '@test/userActions';
import type { Service } from '../../../../../service/service';

const panel = () => within(screen.getByTestId('config-panel'));
/**
 * Gives the labels of the checked controls without a trailing state word, so "Mute video checked"
 * is compared as "Mute video".
 */
const checked = (role: string) =>
  panel()
    .queryAllByRole(role, { checked: true })
    .map(({ props }) => String(props['aria-label'] ?? props.accessibilityLabel).replace(/ (selected|checked)$/, ''));

/** Waits until these contexts, and no others, have been sent and answered. */
async function expectSent({ controls }: Service, contexts: object[]) {
  // The operation's name differs by link type, as in `setYoutubeLinkContext` and
  // `setRssFeedLinkContext`, so only the common ending is matched.
  const sent = () => controls.sent().filter(({ operation }) => operation.endsWith('LinkContext'));
  const expected = contexts.map((context) => [{ id: expect.any(Number), context }, 200]);
  await waitFor(() => expect(sent().map(({ body, status }) => [body, status])).toEqual(expected));
  // Gives updates that follow the answers 20 ms to run inside `act`, where React expects them,
  // before the test goes on.
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
}

test('a default is saved when it is chosen, and only once', async () => {
  const { service } = await openEditor({ title: 'My first open mic', user: musician });
  expect(checked('checkbox')).toEqual(['Autoplay', 'Mute video']);
  // The first press picks the option that the defaults already show as selected, and still sends
  // the whole record because nothing was stored. The second press finds the same value and sends
  // nothing.
  await press(/^Display this video/, 'radio');
  await press(/^Display this video/, 'radio');
  await expectSent(service, [{ embedOption: 'EMBED_VIDEO', mute: true, autoplay: true }]);

  // Linking off hides the player's checkboxes, since `showsPlayer` is false for `LINK_OFF`, and
  // sends the second mutation.
  await press(/^Link off to YouTube/, 'radio');
  expect(screen.queryByText('Display options')).toBeNull();
  await waitFor(() => expect(service.controls.sent({ operation: 'setYoutubeLinkContext' })).toHaveLength(2));
});

test('a channel’s player settings are never returned: accepted ones stay ticked, refused ones don’t', async () => {
  const { service } = await openEditor({ title: 'All videos', user: musician });
  expect(checked('checkbox')).toEqual(['Ask visitors to subscribe']);
  await press(/^Display this channel/, 'radio');
  // The player's boxes replace the subscribe box and start unticked, because a link that has a
  // context gets no defaults.
  expect(checked('checkbox')).toEqual([]);
  await press(/^Mute/, 'checkbox');
  // `subscribe` is still sent though its checkbox is gone, because each change sends the tab's
  // whole record.
  const embedded = { embedOption: 'EMBED_CHANNEL', subscribe: true };
  await expectSent(service, [embedded, { ...embedded, mute: true }]);

  service.controls.refuse({ operation: 'setYoutubeLinkContext', message: 'No' });
  await press(/^Autoplay/, 'checkbox');
  // Mute was accepted earlier and stays ticked, while the refused autoplay goes back to unticked.
  await waitFor(() => expect(checked('checkbox')).toEqual(['Mute video']));
});

test('a text that is being typed is given up with its link', async () => {
  const { service, toasts } = await openEditor({ title: 'Shirts and mugs', user: musician });
  // No blur follows, so the text is still unsaved when the link is deleted. The empty list at the
  // end means that it was not sent.
  await fireEvent.changeText(await screen.findByLabelText('Description (optional)'), 'Half ty');
  await press('More');
  await press('Delete', 'menuitem');
  await press('Yes, permanently delete');
  await waitFor(() => expect(toasts).toMatchObject([{ title: 'Link deleted.' }]));
  await expectSent(service, []);
});

test('quick changes to a feed build on each other', async () => {
  const { service } = await openEditor({ title: 'Studio diary' });
  // With the first request held, later presses must build on the values on screen and not on the
  // stored ones: the second request still carries `itemCount` 9, and the third also
  // `includeThumbnails` false.
  service.controls.hold({ operation: 'setRssFeedLinkContext' });
  await press(/^9/, 'radio');
  await press(/^No/, 'radio');
  await press(/^Link off/, 'radio');
  expect(checked('radio')).toEqual(['Link off to website']);

  service.controls.release();
  await expectSent(service, [
    { embedOption: 'EMBED_EVERYTHING', itemCount: 9, includeThumbnails: true },
    { embedOption: 'EMBED_EVERYTHING', itemCount: 9, includeThumbnails: false },
    { embedOption: 'LINK_OFF', itemCount: 9, includeThumbnails: false },
  ]);
});

test('a store’s description is saved on blur if it changed, and not lost when its field goes away', async () => {
  const { service } = await openEditor({ title: 'Shirts and mugs', user: musician });
  const field = panel().getByLabelText('Description (optional)');
  // This blur comes before any typing and must send nothing, so the first expected context already
  // has "New shirts".
  await fireEvent(field, 'blur');
  await fireEvent.changeText(field, 'New shirts');
  await fireEvent(field, 'blur');
  await fireEvent.changeText(field, 'New mugs');
  // The press removes the field while "New mugs" is unsaved. Link off goes out first with the last
  // saved message, and the text follows as a change of its own.
  await press(/^Link off/, 'radio');
  expect(field).not.toBeOnTheScreen();
  await press('Thumbnail', 'tab');
  await expectSent(service, [
    { embedOption: 'EMBED_EVERYTHING', message: 'New shirts' },
    { embedOption: 'LINK_OFF', message: 'New shirts' },
    { embedOption: 'LINK_OFF', message: 'New mugs' },
  ]);
});

test('the layout hint opens the layout tab', async () => {
  const trackEvent = jest.spyOn(EventTracking, 'trackEvent');
  const { stored } = await openEditor({
    title: 'A film about a van',
    user: musician,
    flags: { enable_visual_link_previews: true },
  });
  await press(/Choose layout/, 'link');
  expect(screen.getByRole('tab', { name: 'Layout' })).toBeSelected();
  expect(trackEvent).toHaveBeenCalledWith('ScreenInteracted', {
    interactionType: 'Button',
    interactionFeatures: {
      title: 'Layout Link Apps Alert Clicked',
      action: 'click',
      linkId: stored.id,
      linkType: 'VIMEO_VIDEO',
    },
  });
});
