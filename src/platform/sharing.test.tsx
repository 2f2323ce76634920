/*
 * Checks which status the clipboard and the share sheet report for each outcome, on phones and in
 * a browser. The phone tests mock the native modules and expect different results by `platform`.
 * The browser tests import the web modules directly and replace `location` and `navigator` before
 * each case.
 */
import * as ExpoClipboard from 'expo-clipboard';
import { Share } from 'react-native';
import { clipboard } from './clipboard';
import { clipboard as browserClipboard } from './clipboard.web';
import { platform } from './device';
import { shareSheet } from './shareSheet';
import { shareSheet as browserShareSheet } from './shareSheet.web';

jest.mock('expo-clipboard', () => ({
  getStringAsync: jest.fn(),
  hasStringAsync: jest.fn(),
  setStringAsync: jest.fn(),
}));

const content = { title: '@maya', url: 'https://example.com/maya' };

describe('on a phone', () => {
  const native = jest.mocked(ExpoClipboard);

  it('distinguishes an empty clipboard from a paste that iOS refused', async () => {
    native.getStringAsync.mockResolvedValue('');
    // The first read finds no string, so the empty text is real. The second is told that there is
    // one and still gets empty text, which counts as refused on iOS only.
    native.hasStringAsync.mockResolvedValueOnce(false).mockResolvedValueOnce(true);
    expect(await clipboard.read()).toEqual({ status: 'read', text: '' });
    expect((await clipboard.read()).status).toBe(platform === 'ios' ? 'refused' : 'read');
  });

  it('reports a copy that fails', async () => {
    // The same call succeeds once and then rejects, which has to come back as a status and not as
    // an exception.
    native.setStringAsync.mockResolvedValueOnce(true).mockRejectedValueOnce(new Error('No clipboard'));
    expect(await clipboard.write('a')).toEqual({ status: 'copied' });
    expect(await clipboard.write('a')).toEqual({ status: 'refused' });
  });

  it('shares the URL in the field that the system reads, and reports each outcome', async () => {
    const share = jest.spyOn(Share, 'share');
    share.mockResolvedValueOnce({ action: 'sharedAction', activityType: undefined });
    share.mockResolvedValueOnce({ action: 'dismissedAction', activityType: undefined });
    // A plain object, as iOS rejects with, so the message must be read without relying on `Error`.
    share.mockRejectedValueOnce({ message: 'No sheet' });
    expect(await shareSheet.share(content)).toEqual({ status: 'shared' });
    expect(await shareSheet.share(content)).toEqual({ status: 'cancelled' });
    expect(await shareSheet.share(content)).toEqual({ status: 'failed', message: 'No sheet' });
    // Looks at the first argument of the last call only; the options with the subject or dialog
    // title aren't compared.
    expect(share.mock.lastCall?.[0]).toEqual(
      platform === 'ios' ? { url: content.url } : { title: content.title, message: content.url },
    );
  });
});

describe('in a browser', () => {
  // Sets `name` on the error because the share sheet tells a cancelled share from a failed one by
  // it.
  const rejects = (name: string) => (): Promise<never> => Promise.reject(Object.assign(new Error('No'), { name }));
  const working = { clipboard: { readText: async () => 'text', writeText: async () => {} } };
  const refusing = { clipboard: { readText: rejects('NotAllowedError'), writeText: rejects('NotAllowedError') } };

  function setBrowser(search: string, navigator: object) {
    // Configurable, or the next case couldn't define the same properties again.
    Object.defineProperties(globalThis, {
      location: { value: { search }, configurable: true },
      navigator: { value: navigator, configurable: true },
    });
  }

  // The third row has no clipboard at all. The last has a working one, but the page's URL
  // simulates a refusal.
  it.each([
    ['', working, ['read', 'copied']],
    ['', refusing, ['refused', 'refused']],
    ['', {}, ['refused', 'refused']],
    ['?blocked=camera,clipboard', working, ['refused', 'refused']],
  ])('the clipboard with "%s" and %j returns %j', async (search, navigator, expected) => {
    setBrowser(search, navigator);
    const results = [await browserClipboard.read(), await browserClipboard.write('text')];
    expect(results.map(({ status }) => status)).toEqual(expected);
  });

  // The second and third rows have a working clipboard, so copying after a rejected share would
  // show up as `copied`. In the last two, the simulated status must win over the copy that would
  // otherwise succeed.
  it.each<[string, string, object]>([
    ['shared', '', { share: async () => {} }],
    ['cancelled', '', { ...working, share: rejects('AbortError') }],
    ['failed', '', { ...working, share: rejects('DataError') }],
    ['copied', '', working],
    ['failed', '', refusing],
    ['cancelled', '?share=cancelled', working],
    ['failed', '?share=failed', working],
  ])('a share ends as %s (%#)', async (expected, search, navigator) => {
    setBrowser(search, navigator);
    expect((await browserShareSheet.share(content)).status).toBe(expected);
  });
});
