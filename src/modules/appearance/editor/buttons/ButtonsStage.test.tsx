/*
 * Drives the whole buttons stage as a user would, while `controls` holds back or refuses the
 * service's answers. The two tests cover both values of the theme flag, which decides whether the
 * colour fields depend on the style. `writes()` gives the changes that were sent, refused ones
 * included, and `events()` gives the analytics that followed.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openStage } from '@test/openStage';
import { enter } from '@test/userActions';

const style = (name: string) => screen.findByRole('radio', { name });
/**
 * Lists the colour fields on screen in this fixed order, so one `toEqual` checks both what shows
 * and what doesn't. The text matches whole labels: `Color` finds neither `Font color` nor the
 * swatch, whose label goes on after a colon.
 */
const colors = () => ['Color', 'Font color', 'Shadow color'].filter((name) => screen.queryByLabelText(name) !== null);

test('a pressed style is selected at once, and gives way to the stored one if it is refused', async () => {
  const { controls, toasts, update, writes, events } = await openStage('Buttons', {
    flags: { feature_complementary_custom_theme_properties: true },
  });
  await style('Fill');
  // The theme's own buttons have no colours to change.
  expect(colors()).toEqual([]);

  // With the answer held back, the tile is already checked while the colour fields still follow
  // the stored style. They appear after the release.
  const release = controls.hold({ operation: update });
  await fireEvent.press(await style('Soft shadow'));
  expect(await style('Soft shadow')).toBeChecked();
  expect(colors()).toEqual([]);
  release();
  await waitFor(() => expect(colors()).toEqual(['Color', 'Font color', 'Shadow color']));

  controls.refuse({ operation: update, status: 422 });
  await fireEvent.press(await style('Special'));
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
  expect(await style('Soft shadow')).toBeChecked();
  expect(await style('Special')).not.toBeChecked();

  await fireEvent.press(await style('Special'));
  await waitFor(() => expect(colors()).toEqual(['Color', 'Font color']));
  // `vector` is there twice because the refused attempt was sent too. The events below have it
  // once, for the attempt that was saved.
  expect(writes()).toEqual(['softshadow', 'vector', 'vector'].map((id) => ({ account: { button_style: id } })));
  const feature = { appearanceFeature: 'button_style' };
  await waitFor(() =>
    expect(events('appearanceFeature')).toMatchObject([
      { ...feature, appearanceAttributePrimary: 'softshadow' },
      { ...feature, appearanceAttributePrimary: 'vector' },
    ]),
  );
  expect(events('elementTypeCutomised')).toMatchObject([
    { elementTypeCutomised: 'Button Style', elementValuePicked: 'Soft Shadow' },
    { elementTypeCutomised: 'Button Style', elementValuePicked: 'Vector' },
  ]);
});

test('where own styles make a theme of their own, the colours can always be changed', async () => {
  const { writes, events } = await openStage('Buttons', {
    flags: { feature_complementary_custom_theme_properties: false },
  });
  await screen.findByLabelText('Font color');
  expect(colors()).toEqual(['Color', 'Font color']);
  await enter('Font color', 'ff0000');
  await waitFor(() =>
    expect(events('appearanceFeature')).toMatchObject([
      {
        appearanceFeature: 'button',
        appearanceAttributePrimary: 'button_text_color',
        appearanceAttributeSecondary: '#FF0000',
      },
    ]),
  );
  // With the flag off, a change of style also sends `colourway: 'custom'`. The colour written
  // before it went alone.
  await fireEvent.press(await style('Outline'));
  await waitFor(() =>
    expect(writes()).toEqual([
      { account: { button_text_color: '#FF0000' } },
      { account: { colourway: 'custom', button_style: 'outline' } },
    ]),
  );
});
