/*
 * Runs the card against a test service, once with the profile lookup answering and once with it
 * refused. The feed under test comes from the real query through the shared Apollo client, so the
 * card gets the shape that the app gets.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import { GetSocialFeedsForUserDocument } from '@/api/generated/operations';
import { registerToastLayer } from '@/core/handles/toast';
import { ApolloClientInstance } from '@/services/graphql/ApolloClient';
import { signIn, startService } from '@test/service';
import SocialFeedCard from './SocialFeedCard';

const lookup = { operation: 'GET /api/instagram-business/instagram-profile' };

/**
 * Signs in before querying, because the feed hangs off the current user. Throws when there is
 * none, so that a test fails here and not in the card.
 */
async function feedOf(service: ReturnType<typeof startService>) {
  await signIn(service);
  const { data } = await ApolloClientInstance.query({ query: GetSocialFeedsForUserDocument });
  const feed = data?.currentUser?.selectedAccount?.socialFeeds?.[0];
  if (!feed) throw new Error('The creator has no feed');
  return feed;
}

test('shows the feed’s username, fetched with the user’s token', async () => {
  const service = startService();
  await render(<SocialFeedCard socialFeed={await feedOf(service)} />);
  expect(await screen.findByText(/^@\w/)).toBeOnTheScreen();
  expect(service.controls.sent(lookup)).toMatchObject([{ user: 'maya@example.com' }]);
});

test('shows the feed without a username or a toast when the profile request fails', async () => {
  const service = startService();
  const show = jest.fn();
  registerToastLayer({ show, hide: () => undefined });
  service.controls.refuse({ ...lookup, status: 500 });
  await render(<SocialFeedCard socialFeed={{ ...(await feedOf(service)), title: '' }} />);
  // The username is also absent before the lookup, so the checks below count only once the request
  // was sent.
  await waitFor(() => expect(service.controls.sent(lookup)).toHaveLength(1));
  expect(await screen.findByText('Add a title')).toBeOnTheScreen();
  expect(screen.queryByText(/^@/)).toBeNull();
  expect(show).not.toHaveBeenCalled();
});
