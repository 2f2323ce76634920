/*
 * Follows a new link through the two steps that prepare it: the URL lookup that may retype it, and
 * the default context built from the link app's definition. The definitions come from the test
 * service.
 */
import { startSignedIn } from '@test/renderSignedIn';
import { LinkAppSettingsStore } from './LinkAppSettingsStore';
import { addDefaultLinkAppContext, addURLInsights } from './newLinkApp';

// The store is shared by the tests in this file. A definition left over from an earlier case would
// be found there, and the refused request below would never be sent.
beforeEach(() => LinkAppSettingsStore.getState().setAllSettings(new Map()));

const firstContext = async (linkTypeId: string) =>
  (await addDefaultLinkAppContext({ type: 'EXTENSION', input: { linkTypeId } })).input?.extensionLinkContext;

// The typeform link is valid because a link that only links off skips the check of its values.
test.each([
  ['text', { data: '{}', isValid: false, embedOption: 'EMBED_EVERYTHING', hasUrl: false }],
  [
    'reddit',
    {
      data: '{"embedOption":"EMBED_EVERYTHING","sort":"new"}',
      isValid: true,
      embedOption: 'EMBED_EVERYTHING',
      hasUrl: true,
    },
  ],
  ['typeform', { data: '{"embedOption":"LINK_OFF"}', isValid: true, embedOption: 'LINK_OFF', hasUrl: true }],
])('a new "%s" link app starts from the defaults of its definition', async (linkTypeId, context) => {
  await startSignedIn();
  expect(await firstContext(linkTypeId)).toEqual({ ...context, linkTypeId });
});

test('a link app whose definition can’t be fetched keeps its id and is invalid', async () => {
  const { service } = await startSignedIn();
  // The failed request makes the id evaluate as a classic link, so the context has to restore the
  // id from the input.
  service.controls.refuse({ operation: 'GET /link-types/reddit/settings.json' });
  expect(await firstContext('reddit')).toMatchObject({ linkTypeId: 'reddit', data: '{}', isValid: false });
});

test('a URL that a link app handles retypes the new link, and any other leaves it alone', async () => {
  await startSignedIn();
  const input = { url: 'https://www.reddit.com/r/pottery?sort=new', title: 'Pottery' };
  expect(await addURLInsights({ type: 'CLASSIC', input })).toEqual({
    type: 'EXTENSION',
    input: { ...input, linkTypeId: 'reddit' },
  });
  const plain = { type: 'CLASSIC', input: { url: 'https://example.com' } } as const;
  // Checks identity: without an insight the arguments are returned as they are, not copied.
  expect(await addURLInsights(plain)).toBe(plain);
});
