/*
 * Maps the names of queries, mutations, type fields and routes to resolvers for the signed-in user
 * and their accounts. Resolvers take the user and the world from the call and change the user
 * object in place. Account fields that belong to the public page are read through pageField, which
 * fetches the settings with pageOf whenever such a field is resolved. A verification mail is sent
 * by createAccount, by changeEmail and on a REST request; its link is settled by confirmEmail,
 * reached through the verifyEmail mutation or the browser page.
 */
import { createHmac } from 'node:crypto';
import type { Area } from '../../base/area.ts';
import type { Call } from '../../base/call.ts';
import type { Account, User } from '../../base/people.ts';
import { forbidden, invalid, notFound } from '../../base/refusal.ts';
import { archiveInactiveLinks } from '../links/counted.ts';
import { sendMail } from '../mail/outbox.ts';
import { updateAccount } from './accountUpdate.ts';
import { confirmEmail, sendVerificationEmail, verificationPage } from './emailVerification.ts';
import { pageOf, type Page } from './page.ts';
import { checkValue, isEmailAddress } from './siteChecks.ts';

/** Users who signed up through a third-party provider have no password here and can't change their e-mail address. */
const hasPasswordLogIn = ({ signupMethod }: User) => signupMethod === 'Username-Password-Authentication';
/**
 * Not the opposite of hasPasswordLogIn: a user from a third-party provider has neither kind of
 * log-in, so code that handles one kind must still decide about the remaining two.
 */
const hasPhoneLogIn = ({ signupMethod }: User) => signupMethod === 'sms';

/** Creates a resolver for an Account field that is stored in the page settings. */
const pageField =
  (read: (page: Page) => unknown) =>
  (account: Account, _args: object, call: Call): unknown =>
    read(pageOf(call, account));

/** The signed-in user, their accounts and the accounts' page settings. */
export const account: Area = {
  queries: {
    currentUser: (_args, { user }) => user,
    // Decides from the stored page settings alone, without asking Facebook. A page as seeded has
    // no token, so the answer is false there whichever id is passed.
    checkFacebookPixelId: ({ pixelId }: { pixelId: string }, call) => {
      const { facebookPixelId, hasFacebookToken } = pageOf(call);
      return { isTokenValid: hasFacebookToken && pixelId === facebookPixelId };
    },
  },
  mutations: {
    createAccount,
    switchAccount: ({ id }: { id: number }, call) => {
      const chosen = call.ownAccount(id);
      // Checked before the assignment, so a refused switch leaves the previous selection in place.
      if (chosen.status === 'disabled') throw forbidden('This account is not available');
      call.user.selectedAccount = chosen;
      return chosen;
    },
    updateUser,
    deleteUser: ({ uuid }: { uuid: string }, { user, world }) => {
      // The uuid works as a confirmation, not as a choice of user: the signed-in user is the one
      // removed, and a different uuid is answered as not found.
      if (user.uuid !== uuid) throw notFound('User');
      world.people.removeUser(user);
      return { uuid, success: true };
    },
    verifyEmail: (link: { assertion: string; username: string }, { world }) => ({ success: confirmEmail(world, link) }),
    requestPasswordReset,
    archiveAllInactiveLinks: ({ accountId }: { accountId?: number | null }, call) => {
      // A missing id, null and 0 all fall back to the current account.
      archiveInactiveLinks(call, accountId ? call.ownAccount(accountId) : call.account);
      return true;
    },
  },
  types: {
    User: {
      // An empty string becomes null, so clients have a single form of "no address" to handle.
      email: ({ email }: User) => email || null,
      username: ({ username }: User) => username || null,
      canChangeEmail: hasPasswordLogIn,
      canResetPassword: (user: User) => hasPasswordLogIn(user) || hasPhoneLogIn(user),
    },
    Account: {
      profilePictureUrl: pageField(({ picture }) => picture || null),
      avatarMode: pageField(({ avatarMode }) => avatarMode),
      avatarModes: () => ['CIRCLE_SMALL', 'HERO'],
      isStoreTabEnabled: pageField(({ isStoreTabEnabled }) => isStoreTabEnabled),
      defaultProfilePage: pageField(({ defaultProfilePage }) => defaultProfilePage),
      isLogoVisible: pageField(({ isLogoVisible }) => isLogoVisible),
      theme: pageField(({ theme }) => ({ key: theme })),
      causeBanner: pageField(({ causeBanner }) => causeBanner),
      donationsActive: pageField(({ donationsActive }) => donationsActive),
      contentWarning: pageField(({ contentWarning }) => contentWarning),
      facebookPixelId: pageField(({ facebookPixelId }) => facebookPixelId),
      googleAnalyticsId: pageField(({ googleAnalyticsId }) => googleAnalyticsId),
      utmParameter: pageField(({ utmActive, utmMedium, utmSource }) => ({
        isActive: utmActive,
        medium: utmMedium,
        source: utmSource,
      })),
      pageMeta: pageField(({ metaTitle, metaDescription }) => ({ title: metaTitle, description: metaDescription })),
      // The platform is part of the HMAC key, so one account gets a different hash on each
      // platform.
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
  if (!username || username !== user.username)
    throw invalid({ username: 'Not the name that this user signed up with' });
  if (email !== user.email) throw invalid({ email: 'Not the address that this user signed up with' });
  // An omitted list defaults to an empty one, so both are refused here.
  if (!verticals[0]) throw invalid({ verticals: 'Choose a category' });
  world.people.addAccount(user, { username, story: 'empty' });
  // Users without an address, or with one that is verified already, get no mail.
  if (user.email && !user.isEmailVerified) sendVerificationEmail(world, user);
  return { user };
}

function updateUser({ input: { name, email } }: { input: { name?: string; email?: string } }, { user, world }: Call) {
  // The comparison is true when both fields are given or both are missing. {} gives true === true
  // and is refused; a name alone gives false === true and passes. With exactly one field present,
  // an update can't be half applied.
  if ((name === undefined) === (email === undefined)) throw invalid({ input: 'Either a name or an email address' });
  if (name !== undefined) {
    if (!name.trim()) throw invalid({ name: 'Please enter your name' });
    user.realName = name;
  }
  // Sending the current address again succeeds without effect; otherwise it would lose its
  // verified state and cause another mail.
  if (email !== undefined && email !== user.email) changeEmail(world, user, email);
  return { success: true };
}

function changeEmail(world: Call['world'], user: User, email: string): void {
  if (!hasPasswordLogIn(user)) throw forbidden('This address comes from another company');
  if (!isEmailAddress(email)) throw invalid({ email: 'Please enter a valid email address' });
  // The address may belong to nobody or to this same user; any other holder blocks the change.
  if (![undefined, user].includes(world.people.userByEmail(email)))
    throw invalid({ email: 'This email address is taken' });
  // The new address must be set before the mail is sent, because sendVerificationEmail records
  // user.email beside the assertion. confirmEmail compares the two later, which is also why links
  // mailed to the previous address stop working after this line.
  user.email = email;
  user.isEmailVerified = false;
  sendVerificationEmail(world, user);
}

function requestPasswordReset(
  { requestPasswordReset: { username } }: { requestPasswordReset: { username: string } },
  { user, world }: Call,
) {
  if (username !== user.username) throw notFound('User');
  if (hasPhoneLogIn(user)) throw forbidden('This user has no password', 'OTP_USER_CANT_RESET_PASSWORD_REQUEST');
  // Users of third-party providers are the ones left here. They get a result in the answer instead
  // of an exception.
  if (!hasPasswordLogIn(user)) return { result: 'ERROR' };
  sendMail(world, user, { subject: 'Reset your password', text: 'Somebody, hopefully you, asked for a new password.' });
  return { result: 'SUCCESS' };
}
