/*
 * Renders the editor's context around link 7 for a signed-in user, then checks which link id
 * reaches the service with saved modifiers and whether a second metadata request is answered from
 * memory.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { SignedIn, startSignedIn } from '@test/renderSignedIn';
import { LinkEditorProvider, useLinkEditorContext, type EditedLink } from './LinkEditorProvider';

const Editor = ({ children }: PropsWithChildren) => (
  <SignedIn>
    <LinkEditorProvider id={7} link={{ id: 7 } as EditedLink}>
      {children}
    </LinkEditorProvider>
  </SignedIn>
);

test('modifiers are saved to the open link unless an id is passed, and metadata is fetched once per URL', async () => {
  const { service } = await startSignedIn();
  const { result } = await renderHook(useLinkEditorContext, { wrapper: Editor });
  const { setLinkModifiers, getLinkMetadata } = result.current;

  // An id of 0 falls back to the open link just as undefined does, so the saves arrive for links
  // 7, 7 and 9.
  for (const id of [undefined, 0, 9]) await act(() => setLinkModifiers({ id, modifiers: { animation: null } }));
  const saved = service.controls.sent({ operation: 'setLinkModifiers' });
  expect(saved).toMatchObject([7, 7, 9].map((id) => ({ body: { id } })));

  // `toBe` compares identity, so a second fetch would fail the test even with equal content.
  const page = { url: 'https://example.com/mugs' };
  expect(await getLinkMetadata(page)).toBe(await getLinkMetadata(page));
});
