/*
 * Checks an account's public page through its styles: each test starts a fresh service, changes
 * the account over REST and reads the CSS of the page fetched afterwards. Changes add up within a
 * test, since every `change` goes to the same account, so the order of the calls matters.
 */
import { readFileSync } from 'node:fs';
import { createService } from '../../service.ts';
import { DEFAULT_ORIGIN } from '../../settings.ts';
import { callerOf } from '../../testing/caller.ts';

/** Ines' page, whose theme is "Lake White": white buttons on light grey. */
async function openPage() {
  const service = createService();
  const ines = callerOf(service, 'ines@example.com');
  const { id, username } = await ines.account();
  const change = async (account: object) => {
    expect(await ines.rest('PUT', `/account/${id}`, { account })).toBe(200);
    return (await service.fetch(`${DEFAULT_ORIGIN}/site/${username}`)).text();
  };
  return { ines, change };
}

function found(page: string, pattern: RegExp): string {
  // The search starts at the first `:root`, so rules that come before it can't match.
  const text = pattern.exec(page.slice(page.indexOf(':root')))?.[1];
  // Throwing here keeps an absent value from reaching a negated expectation, which it might pass.
  if (!text) throw new Error(`The page has no ${String(pattern)}`);
  return text;
}
const variable = (page: string, name: string) => found(page, new RegExp(`--${name}: ([^;]+);`));
const buttons = (page: string) => found(page, /^\.link \{ (.+?) \}/m);

it('renders the page in the chosen font, and has a file for each that it offers', async () => {
  const { ines, change } = await openPage();
  const pacifico = readFileSync('service/areas/publicPage/fonts/pacifico.woff2', 'base64');
  expect(await change({ font_style: 'pacifico' })).toContain(`url(data:font/woff2;base64,${pacifico})`);

  const { appearanceOptions } = await ines.graphql('{ appearanceOptions { fonts { id } } }');
  // The changes run one after another because they write the same account, and each fetch must see
  // its own font.
  for (const { id } of appearanceOptions.fonts) expect(await change({ font_style: id })).toContain('@font-face');
});

it('shows a chosen colour under every style, until the theme’s own returns', async () => {
  const { change } = await openPage();
  expect(buttons(await change({ button_color: '#8129D9' }))).toContain('background: #8129D9');
  // No colour is sent here: the one from the step before has to survive the change of theme and
  // style.
  expect(buttons(await change({ colourway: 'custom', button_style: 'outline' }))).toContain('solid #8129D9');
  const page = await change({ button_style: 'hardshadow', shadow_color: '#0B7A3B', font_color: '#C4623A' });
  expect(buttons(page)).toContain('5px 5px 0 #0B7A3B');
  expect(variable(page, 'text')).toBe('#C4623A');
  expect(variable(await change({ background_color: '#FBECCB' }), 'page')).toContain('#FBECCB');
  expect(variable(await change({ background_style: 'default' }), 'page')).not.toContain('#FBECCB');
});

it('keeps texts readable when only the colours around them were changed', async () => {
  const { change } = await openPage();
  const page = await change({ background_style: 'flat', background_color: '#000000', button_color: '#000000' });
  // No text colour was sent, so the white has to be derived from the black around it.
  expect(variable(page, 'text')).toBe('#FFFFFF');
  expect(variable(page, 'button-text')).toBe('#FFFFFF');
});

it('keeps the look of the last theme when a single style makes the theme a custom one', async () => {
  const { change } = await openPage();
  const before = await change({ colourway: 'vesperine' });
  const after = await change({ colourway: 'custom', font_style: 'lora' });
  expect(variable(after, 'page')).toBe(variable(before, 'page'));
  expect(buttons(after)).toBe(buttons(before));
  // A different theme has to give another background, which shows that the equality above doesn't
  // hold for just any theme.
  expect(variable(await change({ colourway: 'snow' }), 'page')).not.toBe(variable(before, 'page'));
});
