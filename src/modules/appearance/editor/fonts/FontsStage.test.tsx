/*
 * Checks the fonts stage on screen, with answers held back or refused through `controls`, and then
 * `toFontCarousels` on its own with small made-up groups. Unlike a button style, a pressed font is
 * busy at first and is checked after the service has accepted it.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openStage } from '@test/openStage';
import { toFontCarousels } from './fontCarousels';

const font = (name: string) => screen.findByRole('radio', { name });

test('a font is selected once the service has accepted it', async () => {
  const { controls, toasts, update, writes, events } = await openStage('Fonts', {
    flags: { feature_complementary_custom_theme_properties: true },
  });
  const release = controls.hold({ operation: update });
  await fireEvent.press(await font('Lora'));
  expect(await font('Lora')).toBeBusy();
  expect(await font('Lora')).not.toBeChecked();
  release();
  await waitFor(async () => expect(await font('Lora')).toBeChecked());

  // After a refusal the earlier font must still be checked, and the refused one must no longer be
  // busy.
  controls.refuse({ operation: update, status: 422 });
  await fireEvent.press(await font('Pacifico'));
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
  expect(await font('Lora')).toBeChecked();
  expect(await font('Pacifico')).not.toBeBusy();

  // Both attempts were sent, but the events below have `lora` alone, since a refused font isn't
  // tracked.
  expect(writes()).toEqual([{ account: { font_style: 'lora' } }, { account: { font_style: 'pacifico' } }]);
  await waitFor(() =>
    expect(events('appearanceFeature')).toMatchObject([
      { appearanceFeature: 'font', appearanceAttributePrimary: 'Classic', appearanceAttributeSecondary: 'lora' },
    ]),
  );
  expect(events('elementTypeCutomised')).toMatchObject([
    { elementTypeCutomised: 'Font Style', elementValuePicked: 'Lora' },
  ]);
});

test('fonts that failed to load can be loaded again, and the colour stays', async () => {
  const { controls } = await openStage('Fonts', {
    // The refusal applies to repeated requests as well, so the fonts keep failing until
    // `clearFaults` lifts it.
    prepare: (service) => service.controls.refuse({ operation: 'AppearanceOptions', status: 500, times: 9 }),
  });
  const retry = await screen.findByRole('button', { name: 'Try Again' });
  controls.clearFaults();
  await fireEvent.press(retry);
  // The colour field stands outside the frame that shows the loading error, so it doesn't depend
  // on the fonts.
  expect(screen.getByLabelText('Color')).toBeOnTheScreen();
  expect(await font('Lora')).toBeOnTheScreen();
});

const optionsOf = (...ids: string[]) => ids.map((id) => ({ id, title: id }));

// Each case has the groups as the service might send them, then the ids expected in order. In the
// first, `Unique` arrives first but shows last. In the last, `Lato` and `karla regular` drop out
// because ids must match a preview's key exactly, capitals included.
test.each([
  ['groups have a fixed order', { Unique: ['pacifico'], Classic: ['lora'], Modern: ['lato'] }, 'lora lato pacifico'],
  ['a group keeps its order', { Classic: ['lora', 'arvo'] }, 'lora arvo'],
  ['unknown groups are left out', { classic: ['lora'], Retro: ['arvo'] }, ''],
  ['fonts without a preview are left out', { Modern: ['Lato', 'karla regular', 'karla'], Classic: ['x'] }, 'karla'],
])('%s', (_, groups, expected) => {
  const fonts = Object.entries(groups).map(([title, ids]) => ({ title, options: optionsOf(...ids) }));
  const shown = toFontCarousels(fonts).flatMap(({ options }) => options.map(({ id }) => id));
  // Joined into one text, the ids show their order too, and no fonts at all give an empty text.
  expect(shown.join(' ')).toBe(expected);
});
