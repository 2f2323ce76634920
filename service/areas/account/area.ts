import { createHmac } from 'node:crypto';
import type { Area } from '../../base/area.ts';
import type { Call } from '../../base/call.ts';
import type { Account, User } from '../../base/people.ts';
import { forbidden, invalid, notFound, Refusal } from '../../base/refusal.ts';
import { archiveInactiveLinks } from '../links/counted.ts';
import { sendMail } from '../mail/outbox.ts';
import { updateAccount } from './accountUpdate.ts';
import { confirmEmail, sendVerificationEmail, verificationPage } from './emailVerification.ts';
import { pageOf, type Page } from './page.ts';
import { checkValue, isEmailAddress } from './siteChecks.ts';

/** Users who came through another company have neither a password nor an address of their own choice here. */
const hasOwnLogIn = ({ signupMethod }: User) => signupMethod === 'Username-Password-Authentication';
const hasPhoneLogIn = ({ signupMethod }: User) => signupMethod === 'sms';

/** A field of the account that its page holds. */
const ofPage =
  (read: (page: Page) => unknown) =>
  (account: Account, _args: object, call: Call): unknown =>
    read(pageOf(call, account));

/** The signed-in user with the accounts and their page settings. */
export const account: Area = {
  queries: {
    currentUser: (_args, { user }) => user,
    checkFacebookPixelId: ({ pixelId }: { pixelId: string }, call) => {
      const { facebookPixelId, hasFacebookToken } = pageOf(call);
      return { isTokenValid: hasFacebookToken && pixelId === facebookPixelId };
    },
  },
  mutations: {
    createAccount,
    switchAccount: ({ id }: { id: number }, call) => {
      const chosen = call.ownAccount(id);
      if (chosen.status === 'disabled') throw forbidden('This account is not available');
      call.user.selectedAccount = chosen;
      return chosen;
    },
    updateUser,
    deleteUser: ({ uuid }: { uuid: string }, { user, world }) => {
      if (user.uuid !== uuid) throw notFound('User');
      world.people.removeUser(user);
      return { uuid, success: true };
    },
    verifyEmail: (link: { assertion: string; username: string }, { world }) => ({ success: confirmEmail(world, link) }),
    requestPasswordReset,
    archiveAllInactiveLinks: ({ accountId }: { accountId?: number | null }, call) => {
      archiveInactiveLinks(call, accountId ? call.ownAccount(accountId) : call.account);
      return true;
    },
  },
  types: {
    User: {
      isAccountOwner: () => true,
      canChangeEmail: hasOwnLogIn,
      canResetPassword: (user: User) => hasOwnLogIn(user) || hasPhoneLogIn(user),
    },
    Account: {
      profilePictureUrl: ofPage(({ picture }) => picture || null),
      avatarMode: ofPage(({ avatarMode }) => avatarMode),
      avatarModes: () => ['CIRCLE_SMALL', 'HERO'],
      isStoreTabEnabled: ofPage(({ isStoreTabEnabled }) => isStoreTabEnabled),
      defaultProfilePage: ofPage(({ defaultProfilePage }) => defaultProfilePage),
      isLogoVisible: ofPage(({ isLogoVisible }) => isLogoVisible),
      theme: ofPage(({ theme }) => ({ key: theme })),
      causeBanner: ofPage(({ causeBanner }) => causeBanner),
      donationsActive: ofPage(({ donationsActive }) => donationsActive),
      contentWarning: ofPage(({ contentWarning }) => contentWarning),
      facebookPixelId: ofPage(({ facebookPixelId }) => facebookPixelId),
      googleAnalyticsId: ofPage(({ googleAnalyticsId }) => googleAnalyticsId),
      utmParameter: ofPage(({ utmActive, utmMedium, utmSource }) => ({
        isActive: utmActive,
        medium: utmMedium,
        source: utmSource,
      })),
      pageMeta: ofPage(({ metaTitle, metaDescription }) => ({ title: metaTitle, description: metaDescription })),
      intercomHash: ({ uuid }: Account, { platform = 'web' }: { platform?: string }) =>
        createHmac('sha256', `local help centre, ${platform}`).update(uuid).digest('hex'),
    },
  },
  routes: {
    'PUT /rest/account/:id': updateAccount,
    'POST /rest/request-verification-email': ({ world, user }) => {
      sendVerificationEmail(world, user);
      return { result: 'SUCCESS' };
    },
    'POST /site/validate/*': checkValue,
    'GET /site/verify-email': verificationPage,
  },
};

type NewAccount = { email?: string; username?: string; verticals?: string[] };

function createAccount(
  { account: { email, username, verticals = [] } }: { account: NewAccount },
  { user, world }: Call,
) {
  if (user.accounts.length > 0) throw forbidden('This user has an account already');
  if (username !== user.username) throw invalid({ username: 'Not the name that this user signed up with' });
  if (email !== user.email) throw invalid({ email: 'Not the address that this user signed up with' });
  if (!verticals[0]) throw invalid({ verticals: 'Choose a category' });
  world.people.addAccount(user, { username, story: 'empty' });
  if (!user.isEmailVerified) sendVerificationEmail(world, user);
  return { user };
}

function updateUser({ input: { name, email } }: { input: { name?: string; email?: string } }, { user, world }: Call) {
  if ((name === undefined) === (email === undefined)) throw invalid({ input: 'Either a name or an email address' });
  if (name !== undefined) {
    if (!name.trim()) throw invalid({ name: 'Please enter your name' });
    user.realName = name;
  }
  if (email !== undefined && email !== user.email) changeEmail(world, user, email);
  return { success: true };
}

function changeEmail(world: Call['world'], user: User, email: string): void {
  if (!hasOwnLogIn(user)) throw forbidden('This address comes from another company');
  if (!isEmailAddress(email)) throw invalid({ email: 'Please enter a valid email address' });
  if (![undefined, user].includes(world.people.userByEmail(email)))
    throw invalid({ email: 'This email address is taken' });
  user.email = email;
  user.isEmailVerified = false;
  sendVerificationEmail(world, user);
}

function requestPasswordReset(
  { requestPasswordReset: { username } }: { requestPasswordReset: { username: string } },
  { user, world }: Call,
) {
  if (username !== user.username) throw notFound('User');
  if (hasPhoneLogIn(user)) throw new Refusal(403, 'OTP_USER_CANT_RESET_PASSWORD_REQUEST', 'This user has no password');
  if (!hasOwnLogIn(user)) return { result: 'ERROR' };
  sendMail(world, user, { subject: 'Reset your password', text: 'Somebody, hopefully you, asked for a new password.' });
  return { result: 'SUCCESS' };
}
