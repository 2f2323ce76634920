/*
 * Pins down the limits of the colour calculations, a few resolved tokens, and how a picture's
 * luminance becomes 'light' or 'dark'. The luminance tests replace `fetch`, so no request leaves
 * the machine.
 */
import { ColorTokens, getColor, ThemedColors } from './ColorTokens';
import { ColorUtils } from './ColorUtils';

test('brightness, checks and conversions handle edge cases', () => {
  // The limit lies between 127 and 128 per channel for greys, and an unreadable colour counts as
  // dark.
  expect(['#000000', '#7f7f7f', '#808080', '#fff', '#nonsense'].map(ColorUtils.isDark)).toEqual([
    true,
    true,
    false,
    false,
    true,
  ]);
  // Valid means a hash and exactly three or six hex digits, in either case, with nothing after
  // them.
  expect(['#ABC', '#a1b2c3', 'abc', '#abcd', '#ggg', '#abcdef1', '#abc\n'].map(ColorUtils.validateHexColor)).toEqual([
    true,
    true,
    false,
    false,
    false,
    false,
    false,
  ]);
  // Each channel moves by itself and stops at zero: 5 becomes 0, 255 becomes 235 (eb) and 47
  // becomes 27 (1b).
  expect(ColorUtils.adjustHexBrightness('#05fF2F', -20)).toBe('#00eb1b');
  // Half of 255 is 127.5, which is cut to 127 (7f), not rounded up.
  expect(ColorUtils.getHexFromHsl(0, 0, 50)).toBe('#7f7f7f');
  expect(ColorUtils.getHexFromHsl(120, 100, 50)).toBe('#00ff00');
  expect(ColorUtils.getHslFromHex('#ff0000')).toEqual([0, 100, 50]);
  expect(ColorUtils.getHslFromHex('#ff00ff')).toEqual([300, 100, 50]);
});

test('tokens use the right palette, and the pressed error colour is darker', () => {
  expect(Object.keys(ThemedColors)).toHaveLength(99);
  expect(getColor(ThemedColors.background, 'light')).toBe('#F3F3F1');
  expect(ColorTokens.buttonErrorFillPressed).toEqual({ light: '#ab0000', dark: '#eb1b1b' });
});

describe('the luminance of a picture', () => {
  const requestLuminance = (respond: () => Promise<unknown>) => {
    const fetch = jest.spyOn(globalThis, 'fetch').mockImplementation(respond as typeof globalThis.fetch);
    return ColorUtils.getLuminance('https://pictures.test/a.png?size=1&name=b c').then((luminance) => ({
      luminance,
      fetch,
    }));
  };
  const json = (status: number, body: object) => async () => ({ status, json: async () => body });

  // Only a value above 50 is light. The server error's 10 would be dark, so its body is ignored.
  test.each([
    ['above the middle', json(200, { luminance: 51 }), 'light'],
    ['in the middle', json(200, { luminance: 50 }), 'dark'],
    ['missing from the response', json(200, {}), 'dark'],
    ['server error', json(500, { luminance: 10 }), 'light'],
    ['network error', () => Promise.reject(new Error('offline')), 'light'],
  ])('%s', async (_, respond, expected) => {
    expect((await requestLuminance(respond)).luminance).toBe(expected);
  });

  test('is light if no response comes', async () => {
    jest.useFakeTimers();
    // Started under fake timers, so that the timeout it waits for is one the next line can
    // trigger.
    const request = requestLuminance(() => new Promise(() => undefined));
    await jest.advanceTimersByTimeAsync(10_000);
    jest.useRealTimers();
    expect((await request).luminance).toBe('light');
  });

  test('is requested with the picture URL fully encoded', async () => {
    const { fetch } = await requestLuminance(json(200, { luminance: 1 }));
    const url = new URL(String(fetch.mock.lastCall?.[0]));
    // Without encoding, `&name=` would begin a parameter of its own and cut the picture's URL
    // short.
    expect(url.searchParams.get('url')).toBe('https://pictures.test/a.png?size=1&name=b c');
  });
});
