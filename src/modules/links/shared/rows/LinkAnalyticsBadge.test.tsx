/*
 * Renders the analytics badges against a started test service and checks both what they show and
 * which requests they send. Each test first loads the link list to obtain a link of the wanted
 * type, and then looks only at operations with "Trend" in their name, so that loading the list
 * doesn't count.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { GetLinksDocument } from '@/api/generated/operations';
import { UserStore } from '@/core/user/UserStore';
import { ListBusyContext } from '@/modules/common';
import { ApolloClientInstance, ApolloProvider } from '@/services/graphql/ApolloClient';
import { signedInUser, startService } from '@test/service';
import { LinkType } from '../constants';
import { LinkAnalyticsBadge, LinkAnalyticsBadgeDeprecated } from './LinkAnalyticsBadge';

let service: ReturnType<typeof startService>;

// The Apollo client is shared by the tests, so its store is cleared first; a trend left in the
// cache would otherwise replace the request that a test expects. The service must be started
// before a user can sign in to it.
beforeEach(async () => {
  await ApolloClientInstance.clearStore();
  service = startService();
  UserStore.setState({ user: await signedInUser(service) });
});

/**
 * Throws if the type is absent from the list, so that a change in the test data fails here with a
 * clear reason.
 */
async function linkOf(type: LinkType) {
  const { data } = await ApolloClientInstance.query({ query: GetLinksDocument, variables: { numberOfLinks: 50 } });
  const link = data?.getLinks?.items.find((item) => item.type === type);
  if (!link) throw new Error(`The creator has no link of type ${type}`);
  return link;
}

const trendRequests = () => service.controls.sent().filter(({ operation }) => /Trend/.test(operation));

// The patterns accept values such as 950 or 1.2k, and for payments they require the euro sign in
// front.
test.each([
  ['clicks from the analytics service', LinkAnalyticsBadge, LinkType.Classic, 'GetTrendByLink', /^[\d.]+k?$/],
  [
    'clicks from the main endpoint',
    LinkAnalyticsBadgeDeprecated,
    LinkType.Classic,
    'getClicksTrendByLink',
    /^[\d.]+k?$/,
  ],
  ['payments in their currency', LinkAnalyticsBadge, LinkType.CommercePay, 'getPaymentsTrendByLink', /^€[\d.]+k?$/],
])('shows %s, with a single request', async (_, Badge, type, operation, value) => {
  const link = await linkOf(type);
  await render(<Badge link={link} onPress={jest.fn()} />, { wrapper: ApolloProvider });
  expect(await screen.findByText(value)).toBeOnTheScreen();
  // `toMatchObject` also compares the length of an array, so a second trend request would fail the
  // test.
  expect(trendRequests()).toMatchObject([{ operation }]);
});

test('renders nothing when the request fails', async () => {
  const link = await linkOf(LinkType.Classic);
  service.controls.refuse({ operation: 'GetTrendByLink' });
  await render(<LinkAnalyticsBadge link={link} onPress={jest.fn()} />, { wrapper: ApolloProvider });
  // Without this wait the absence of a button would prove nothing, as it is also absent before the
  // request goes out. The empty `act` then lets the refusal reach the component.
  await waitFor(() => expect(service.controls.sent({ operation: 'GetTrendByLink' })).toHaveLength(1));
  await act(async () => undefined);
  expect(screen.queryByRole('button')).toBeNull();
});

test('during a fling a row sends no request, but shows a cached value', async () => {
  // `passed` is only ever rendered during the fling, while `shown` is also rendered after it has
  // stopped.
  const [passed, shown] = [await linkOf(LinkType.CommercePay), await linkOf(LinkType.Classic)];
  const badgeOf = (link: typeof shown, isFlung: boolean) => (
    <ListBusyContext value={isFlung}>
      <LinkAnalyticsBadge link={link} onPress={jest.fn()} />
    </ListBusyContext>
  );
  // The rerenders give one mounted badge another link, as a recycled row does. The request is due
  // only in the third step, when the list is no longer busy.
  await render(badgeOf(passed, true), { wrapper: ApolloProvider });
  await screen.rerender(badgeOf(shown, true));
  await screen.rerender(badgeOf(shown, false));
  await screen.findByRole('button');

  // Nothing is cached for this link, so the badge must be empty and not keep the previous link's
  // value.
  await screen.rerender(badgeOf(passed, true));
  expect(screen.queryByRole('button')).toBeNull();
  await screen.rerender(badgeOf(shown, true));
  // A synchronous query, because the cached value has to be there at once.
  expect(screen.getByRole('button')).toBeOnTheScreen();
  expect(trendRequests()).toMatchObject([{ operation: 'GetTrendByLink' }]);
});
