/*
 * Tests the integrations from the outside, with GraphQL calls made as a particular creator and a
 * plain fetch of the connect page. Each test creates its own service, so that none depends on what
 * another has changed. The expectations rest on the creators' seed data, such as a creator with
 * two Instagram accounts.
 */
import { createService } from '../../service.ts';
import { DEFAULT_ORIGIN, settingsFor } from '../../settings.ts';
import { callerOf } from '../../testing/caller.ts';

const { PROFILE_ENDPOINT } = settingsFor(DEFAULT_ORIGIN);

it('connects an account with a single-use code, and reconnecting adds no duplicate', async () => {
  const service = createService();
  const ines = callerOf(service, 'ines@example.com');
  const newCode = async () => {
    const connectPage = await (await service.fetch(`${PROFILE_ENDPOINT}/api/instagram/redirectAuth`)).text();
    // The code consists of letters, digits, hyphens and underscores, so the match ends at the
    // ampersand that follows it in the link.
    return /code=([\w-]+)/.exec(connectPage)?.[1];
  };
  const connect = (code: string | undefined) =>
    ines.graphql('mutation ($input: CreateSocialIntegrationInput!) { createSocialIntegration(input: $input) }', {
      input: { code, type: 'INSTAGRAM' },
    });
  const code = await newCode();
  await connect(code);
  // The first call has used up the code, so the same one is refused.
  await expect(connect(code)).rejects.toThrow('BAD_USER_INPUT');
  // A fresh code is accepted, but it leads to the same type and handle as before. The existing
  // entry is therefore renewed, and the list below still has one item.
  await connect(await newCode());
  const { selectedAccount } = (
    await ines.graphql('{ currentUser { selectedAccount { socialIntegrations { type status } } } }')
  ).currentUser;
  expect(selectedAccount.socialIntegrations).toEqual([{ type: 'INSTAGRAM', status: 'HEALTHY' }]);
});

it('pages through the posts of a connected account, each once, and knows no cursor of another account', async () => {
  const maya = callerOf(createService(), 'maya@example.com');
  const ids: string[] = [];
  let after: string | null = null;
  // The first round sends a null cursor, and the loop ends when the service returns null as the
  // next one.
  do {
    const { currentUser } = await maya.graphql(
      `query ($after: String) { currentUser { selectedAccount { socialIntegrations { context {
        ... on InstagramSocialIntegrationContext { posts(after: $after, limit: 24) { after items { id } } }
      } } } } }`,
      { after },
    );
    const [{ context }, other] = currentUser.selectedAccount.socialIntegrations;
    // From the second round on, the cursor comes from the first account, yet the query hands it to
    // both. The second account has to answer with an empty page and not start again from its own
    // beginning.
    if (after) expect(other.context.posts).toEqual({ after: null, items: [] });
    ids.push(...context.posts.items.map(({ id }: { id: string }) => id));
    after = context.posts.after;
  } while (after);
  // A page holds at most 24 posts, so a larger total proves that the cursor was followed at least
  // once.
  expect(ids.length).toBeGreaterThan(24);
  expect(new Set(ids).size).toBe(ids.length);
});

it('keeps a mailing list’s key when a change leaves it out', async () => {
  const maya = callerOf(createService(), 'maya@example.com');
  const read = async () =>
    (
      await maya.graphql(
        '{ getMailingListIntegrations { id context { ... on MailchimpIntegrationContext { title accessToken } } } }',
      )
    ).getMailingListIntegrations[0];
  const { id, context } = await read();
  // Only the title is sent. The stored token has to survive because the service merges the context
  // and doesn't replace it.
  await maya.graphql(
    'mutation ($integration: IntegrationInput!) { updateMailingListIntegration(integration: $integration) }',
    {
      integration: { id, context: { title: 'Letters' } },
    },
  );
  expect((await read()).context).toEqual({ title: 'Letters', accessToken: context.accessToken });
});
