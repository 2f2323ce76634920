/*
 * Checks when a link app's definition is requested: once for simultaneous callers, again after a
 * failure, and not at all once the store has it.
 */
import { startSignedIn } from '@test/renderSignedIn';
import type { Link } from '../Link';
import { LinkAppSettingsStore } from './LinkAppSettingsStore';
import { updateLinkAppSettingsStore } from './updateLinkAppSettingsStore';

const text = { type: 'EXTENSION', context: { __typename: 'ExtensionLinkContext', linkTypeId: 'text' } } as Link;

test('a link app’s settings are requested again after a failure, but not after a success', async () => {
  const { service } = await startSignedIn();
  const request = { operation: 'GET /link-types/text/settings.json' };
  const { getSettings } = LinkAppSettingsStore.getState();

  service.controls.refuse(request);
  // The two equal links share one request, and the classic link asks for none.
  await updateLinkAppSettingsStore([text, text, { type: 'CLASSIC' } as Link]);
  expect(getSettings('text')).toBeUndefined();

  // The link app is now only a member, so the search must reach into collections.
  const collection = { type: 'GROUP', children: [text] } as unknown as Link;
  await updateLinkAppSettingsStore([collection]);
  await updateLinkAppSettingsStore([text]);
  expect(getSettings('text')?.title).toBeTruthy();
  // One refused and one successful request; the third call is answered from the store.
  expect(service.controls.sent(request)).toHaveLength(2);
});
