/*
 * Tests which layouts are offered for a link and when a thumbnail is asked for. Each test opens
 * the layout tab with link previews enabled and searches inside the config panel alone, so the
 * same text elsewhere on the screen can't match.
 */
import { fireEvent, screen, within } from '@testing-library/react-native';
import { LinkConfig } from '@/modules/links/shared/constants';
import { musician, openEditor, type EditorOptions } from '@test/renderEditor';

const openLayout = (options: EditorOptions) =>
  openEditor({ ...options, tab: LinkConfig.layout, flags: { enable_visual_link_previews: true } });

const panel = () => within(screen.getByTestId('config-panel'));

test('a store is offered a carousel and a grid instead of the featured layout', async () => {
  await openLayout({ title: 'On the shelf right now' });
  // The labels include the state, so one comparison covers the choice of cards, their order and
  // the selected one.
  const labels = (await panel().findAllByRole('radio')).map(({ props }) => props.accessibilityLabel);
  expect(labels).toEqual(['Classic not selected', 'Carousel not selected', 'Grid selected']);
});

test('featuring a link without a thumbnail leads to the thumbnail tab', async () => {
  await openLayout({ title: 'Price list for shops' });
  expect(panel().queryByText('Add thumbnail')).toBeNull();
  await fireEvent.press(await panel().findByRole('radio', { name: /^Featured/ }));
  await fireEvent.press(await panel().findByText('Add thumbnail'));
  expect(await panel().findByText('Add a thumbnail to this link')).toBeTruthy();
});

test('an embedded channel needs no thumbnail', async () => {
  await openLayout({
    user: musician,
    title: 'All videos',
    seed(link) {
      link.modifiers.layoutOption = 'featured';
      Object.assign(link.context ?? {}, { embedOption: 'EMBED_CHANNEL' });
    },
  });
  // Waits for the selected card first; the check for a missing button would also pass before the
  // cards are drawn.
  await panel().findByRole('radio', { name: /^Featured/, checked: true });
  expect(panel().queryByText('Add thumbnail')).toBeNull();
});
