import { ColorTokens, getColor, ThemedColors } from './ColorTokens';
import { ColorUtils } from './ColorUtils';

test('brightness, checks and conversions at their edges', () => {
  expect(['#000000', '#7f7f7f', '#808080', '#fff', '#nonsense'].map(ColorUtils.isDark)).toEqual([
    true,
    true,
    false,
    false,
    true,
  ]);
  expect(['#ABC', '#a1b2c3', 'abc', '#abcd', '#ggg', '#abcdef1', '#abc\n'].map(ColorUtils.validateHexColor)).toEqual([
    true,
    true,
    false,
    false,
    false,
    false,
    false,
  ]);
  expect(ColorUtils.adjustHexBrightness('#05fF2F', -20)).toBe('#00eb1b');
  expect(ColorUtils.getHexFromHsl(0, 0, 50)).toBe('#7f7f7f');
  expect(ColorUtils.getHexFromHsl(120, 100, 50)).toBe('#00ff00');
  expect(ColorUtils.getHslFromHex('#ff0000')).toEqual([0, 100, 50]);
  expect(ColorUtils.getHslFromHex('#ff00ff')).toEqual([300, 100, 50]);
});

test('tokens keep the palettes apart and darken the pressed error', () => {
  expect(Object.keys(ThemedColors)).toHaveLength(98);
  expect(getColor(ThemedColors.background, 'light')).toBe('#F3F3F1');
  expect(ColorTokens.buttonErrorFillPressed).toEqual({ light: '#ab0000', dark: '#eb1b1b' });
});

describe('the luminance of a picture', () => {
  const ask = (answer: () => Promise<unknown>) => {
    const fetch = jest.spyOn(globalThis, 'fetch').mockImplementation(answer as typeof globalThis.fetch);
    return ColorUtils.getLuminance('https://pictures.test/a.png?size=1&name=b c').then((luminance) => ({
      luminance,
      fetch,
    }));
  };
  const json = (status: number, body: object) => async () => ({ status, json: async () => body });

  test.each([
    ['above the middle', json(200, { luminance: 51 }), 'light'],
    ['in the middle', json(200, { luminance: 50 }), 'dark'],
    ['not told', json(200, {}), 'dark'],
    ['refused', json(500, { luminance: 10 }), 'light'],
    ['out of reach', () => Promise.reject(new Error('offline')), 'light'],
  ])('%s', async (_, answer, expected) => {
    expect((await ask(answer)).luminance).toBe(expected);
  });

  test('is asked with the whole address, whatever stands in it', async () => {
    const { fetch } = await ask(json(200, { luminance: 1 }));
    const address = new URL(String(fetch.mock.lastCall?.[0]));
    expect(address.searchParams.get('url')).toBe('https://pictures.test/a.png?size=1&name=b c');
  });
});
