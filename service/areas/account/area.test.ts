/*
 * Tests accounts through the service's public surface: REST and GraphQL calls made as a certain
 * user, with results read back by query instead of from internal state. Each test creates its own
 * service, and callers that must see each other's data are made from the same one. The cases cover
 * updates and their refusal, the pixel token, access to accounts, the creation of a first account
 * and the verification of an email address.
 */
import { createService } from '../../service.ts';
import { callerOf } from '../../testing/caller.ts';

/**
 * Reads back what an update writes, under the names of the GraphQL schema. The refusal test
 * compares two results of it, so a field left out here could change unnoticed.
 */
const PAGE = `{
  currentUser { selectedAccount {
    pageTitle description profilePictureUrl avatarMode isLogoVisible theme { key } causeBanner donationsActive contentWarning
    facebookPixelId googleAnalyticsId utmParameter { isActive medium source } pageMeta { title description }
  } }
  appearanceSettings { backgroundStyle backgroundColor luminance buttonStyle fontStyle }
}`;

it('updates the given fields, and the next query returns them', async () => {
  const maya = callerOf(createService(), 'maya@example.com');
  const { id } = await maya.account();
  // Some values come back in another form: the empty `custom_avatar` as `null`, and `white_label:
  // 0` as a visible logo. The pixel id `0123` keeps its leading zero, because ids are strings.
  const fields = {
    meta_title: 'Pots',
    meta_description: 'Only pots',
    page_title: 'Maya',
    description: 'Clay',
    custom_avatar: '',
    donations_active: true,
    cause_banner: 'BLM',
    content_warning: 'eighteenPlus',
    white_label: 0,
    avatar_mode: 'HERO',
    facebook_pixel_id: '0123',
    google_analytics_id: 'UA-1234-1',
    utm_active: true,
    utm_medium: 'social',
    utm_source: 'me',
    colourway: 'custom',
    background_style: 'colorup',
    background_color: '#101010',
    luminance: 'dark',
    button_style: 'vector',
    font_style: 'lora',
  };
  expect(await maya.rest('PUT', `/account/${id}`, { account: fields })).toBe(200);
  expect(await maya.graphql(PAGE)).toEqual({
    currentUser: {
      selectedAccount: {
        pageTitle: 'Maya',
        description: 'Clay',
        profilePictureUrl: null,
        avatarMode: 'HERO',
        isLogoVisible: true,
        theme: { key: 'custom' },
        causeBanner: 'BLM',
        donationsActive: true,
        contentWarning: 'eighteenPlus',
        facebookPixelId: '0123',
        googleAnalyticsId: 'UA-1234-1',
        utmParameter: { isActive: true, medium: 'social', source: 'me' },
        pageMeta: { title: 'Pots', description: 'Only pots' },
      },
    },
    appearanceSettings: {
      backgroundStyle: 'colorup',
      backgroundColor: '#101010',
      luminance: 'dark',
      buttonStyle: 'vector',
      fontStyle: 'lora',
    },
  });
});

// Most rows pair one invalid field with a valid new description, so an update that applied only
// the valid part would show in the comparison. The lengths are one above the limits of 30, 80 and
// 255. The unknown field `pageTitle` is the query's name for what a request calls `page_title`.
it.each([
  ['a title of 31 characters', { account: { description: 'New', page_title: 'x'.repeat(31) } }],
  ['a bio of 81 characters', { account: { description: 'x'.repeat(81) } }],
  ['a meta title of 256 characters', { account: { description: 'New', meta_title: 'x'.repeat(256) } }],
  ['a pixel id with letters', { account: { description: 'New', facebook_pixel_id: '12a' } }],
  ['an unknown theme', { account: { description: 'New', colourway: 'no-such-theme' } }],
  ['an unknown field', { account: { description: 'New', pageTitle: 'Maya' } }],
])('refuses %s, and then changes nothing', async (_what, body) => {
  const maya = callerOf(createService(), 'maya@example.com');
  const { id } = await maya.account();
  const before = await maya.graphql(PAGE);
  expect(await maya.rest('PUT', `/account/${id}`, body)).toBe(422);
  expect(await maya.graphql(PAGE)).toEqual(before);
});

it('drops a pixel’s token when it has expired, and when the pixel id changes', async () => {
  const maya = callerOf(createService(), 'maya@example.com');
  const { id } = await maya.account();
  // Asks about pixel `77` throughout, whichever id the page has at the time.
  const check = async () =>
    (await maya.graphql('{ checkFacebookPixelId(pixelId: "77") { isTokenValid } }')).checkFacebookPixelId.isTokenValid;
  // Id and token arrive in one request. The new id alone would clear the flag, so true shows that
  // the token is handled after it.
  await maya.rest('PUT', `/account/${id}`, { account: { facebook_pixel_id: '77' }, facebook_pixel_token: 'secret' });
  expect(await check()).toBe(true);
  await maya.rest('PUT', `/account/${id}`, { account: {}, facebook_pixel_token: 'expired' });
  expect(await check()).toBe(false);
  // Makes the token valid again, so that the last check can fail only because of the two id
  // changes that follow.
  await maya.rest('PUT', `/account/${id}`, { account: {}, facebook_pixel_token: 'secret' });
  await maya.rest('PUT', `/account/${id}`, { account: { facebook_pixel_id: '78' } });
  // Going back to the old id doesn't bring its token back.
  await maya.rest('PUT', `/account/${id}`, { account: { facebook_pixel_id: '77' } });
  expect(await check()).toBe(false);
});

it('denies access to other users’ accounts and to disabled ones', async () => {
  const service = createService();
  // Both callers share one service; otherwise Maya's account id would mean nothing to Theo's
  // requests.
  const [maya, theo] = [callerOf(service, 'maya@example.com'), callerOf(service, 'theo@example.com')];
  const foreign = await maya.account();
  const { accounts } = (await theo.graphql('{ currentUser { accounts { id username status } } }')).currentUser;
  const choose = (id: number) => theo.graphql('mutation ($id: Int!) { switchAccount(id: $id) { username } }', { id });

  // A foreign account is reported as not found, through GraphQL and REST alike, whereas a disabled
  // account of one's own is forbidden.
  await expect(choose(foreign.id)).rejects.toThrow('NOT_FOUND');
  expect(await theo.rest('PUT', `/account/${foreign.id}`, { account: { page_title: 'Mine' } })).toBe(404);
  await expect(choose(accounts.find(({ status }: { status: string }) => status === 'disabled').id)).rejects.toThrow(
    'FORBIDDEN',
  );

  await choose(accounts[1].id);
  // `account()` follows the selection, so it now returns the second account.
  expect((await theo.account()).username).toBe(accounts[1].username);
});

it.each(['email', 'phone'] as const)('a sign-up by %s may create a first account, but not a second', async (signUp) => {
  const service = createService();
  // The `empty` story gives a user without any account, which the `null` below confirms before one
  // is created.
  const { user, email, username } = service.controls.addCreator({ story: 'empty', signUp });
  const creator = callerOf(service, user);
  expect(await creator.account()).toBeNull();
  const create = (verticals: string[]) =>
    creator.graphql(
      'mutation ($account: CreateAccountInput!) { createAccount(account: $account) { user { selectedAccount { username } } } }',
      {
        account: { email, username, verticals, verticalsVersion: 2, verticalsOther: '' },
      },
    );
  // Two blank verticals are refused, but one filled in next to a blank is enough.
  await expect(create(['', ''])).rejects.toThrow('BAD_USER_INPUT');
  expect((await create(['creative', ''])).createAccount.user.selectedAccount).toEqual({ username });
  // Repeats the input that has just succeeded, so the refusal is due to the existing account and
  // not to the data.
  await expect(create(['creative', ''])).rejects.toThrow('FORBIDDEN');
});

it('verifies an email address only through the link that was sent to it', async () => {
  const service = createService();
  const ines = callerOf(service, 'ines@example.com');
  const isVerified = async () =>
    (await ines.graphql('{ currentUser { isEmailVerified } }')).currentUser.isEmailVerified;
  // Takes the first verification link on the inbox page, so the test relies on the newest mail
  // being listed first. The address stands in an HTML attribute, where `&` is escaped, and has to
  // be unescaped before its parameters can be read. If there is no link, `new URL` throws on the
  // empty string.
  const linkInMail = async () => {
    const inbox = await (await service.fetch('http://127.0.0.1:4300/mail')).text();
    return new URL((/href="([^"]+verify-email[^"]+)"/.exec(inbox)?.[1] ?? '').replaceAll('&#38;', '&'));
  };
  const follow = async ({ searchParams }: URL) =>
    (
      await ines.graphql(
        'mutation ($assertion: String!, $username: String!) { verifyEmail(assertion: $assertion, username: $username) { success } }',
        {
          assertion: searchParams.get('assertion'),
          username: searchParams.get('username'),
        },
      )
    ).verifyEmail.success;

  expect(await ines.rest('POST', '/request-verification-email')).toBe(200);
  const first = await linkInMail();
  // Changing the address makes the earlier link worthless and sends a new one by itself: the link
  // followed last was never requested separately.
  await ines.graphql('mutation { updateUser(input: { email: "ines@new.example" }) { success } }');
  expect(await follow(first)).toBe(false);
  // Checks the stored state as well as the answer, since a refused link must not verify the new
  // address.
  expect(await isVerified()).toBe(false);
  expect(await follow(await linkInMail())).toBe(true);
  expect(await isVerified()).toBe(true);
});
