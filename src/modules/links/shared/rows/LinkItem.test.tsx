/*
 * Checks that a notification's mark, arriving after the row has rendered, is placed on the URL's
 * line.
 */
import { act, render, screen } from '@testing-library/react-native';
import { SignedIn, startSignedIn } from '@test/renderSignedIn';
import type { Link } from '../Link';
import { LinkStore } from '../store/LinkStore';
import { LinkItem } from './LinkItem';

test('the mark of a notification, which loads late, adds no line to the row', async () => {
  await startSignedIn();
  const link = { id: 1, type: 'CLASSIC', url: 'https://example.com', modifiers: { layoutOption: 'stack' } } as Link;
  LinkStore.getState().setLinks([link]);
  await render(<LinkItem item={link} onOpen={jest.fn()} />, { wrapper: SignedIn });
  // Set only after the first render, to imitate data that loads late.
  await act(async () =>
    LinkStore.getState().setAllLinksNotificationData([{ linkId: link.id, createdAt: '2026-12-01' }]),
  );
  const mark = await screen.findByRole('button', { name: /Notify Subscribers/ });
  // The URL text's parent is the line itself, so a mark on a separate line would not be found in
  // it.
  expect(screen.getByText('example.com').parent).toContainElement(mark);
});
