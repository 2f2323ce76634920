/*
 * Checks the pattern of each tracking field with texts it must accept and texts it must reject,
 * along with the message for the rejected ones.
 */
import { validateTracking } from './trackingValues';

/**
 * Exactly 20 characters, as the TikTok pattern demands: adding 'A' makes 21 and `slice(1)` leaves
 * 19.
 */
const letters = 'ABCDEFGHIJ0123456789';

test.each([
  ['facebookPixelId', ['0123'], ['', '12 3', '12a', '-1', '12\n'], 'Invalid Facebook ID'],
  ['facebookAccessToken', [' '], [''], /^Your Facebook Pixel setup couldn’t be updated/],
  [
    'googleAnalyticsId',
    ['', 'UA-1234-1', 'ua-123456789-1234'],
    ['Ua-1234-1', 'UA-123-1', 'UA-1234-12345', 'G-1234567', ' UA-1234-1'],
    'Invalid Google Analytics ID',
  ],
  ['tiktokPixelId', ['', letters], [letters.toLowerCase(), `${letters}A`, letters.slice(1)], 'Invalid TikTok Pixel ID'],
  ['utmMedium', ['social'], [''], 'UTM Medium cannot be empty'],
  ['utmSource', ['corvessa'], [''], 'UTM Source cannot be empty'],
] as const)('%s', (field, valid, invalid, message) => {
  for (const text of valid) expect(validateTracking(field, text)).toBeUndefined();
  // `toMatch` fails on undefined, so a text accepted by mistake doesn't slip through.
  for (const text of invalid) expect(validateTracking(field, text)).toMatch(message);
});
