/*
 * Renders the HTML for signing in, signing up, errors and signing out. The sign-in page offers up
 * to three ways in: a ready-made creator, a typed form or a newcomer, each in a form of its own,
 * so a button submits only its own choice. All of them post back to the address they came from
 * with the full query, from which the server reads the authorization request again. Wording
 * follows the request's language, except on the error and signed-out pages.
 */
import { markup, type Markup } from '../../pages/markup.ts';
import { page } from '../../pages/page.ts';
import { SEED_CREATORS, SIGN_UPS } from '../../story/creators.ts';
import type { AuthorizeRequest } from './authorizeRequest.ts';
import { texts, type Texts } from './texts.ts';
import type { Form, Problem } from './visitors.ts';

/**
 * A failed submission: what went wrong and what had been entered.
 */
type Attempt = { problem: Problem; form: Form };

/** The log-in or sign-up page. Its forms and links pass `query` on, to keep the authorization request. */
export function signInPage(request: AuthorizeRequest, query: string, attempt?: Attempt): string {
  const words = texts[request.language];
  const isSignUp = request.view === 'signUp';
  // After a failure the entered values return. On a first visit the request's `username` fills the
  // e-mail field for log-in, but only the username field for sign-up.
  const form = attempt?.form ?? {
    email: isSignUp ? '' : request.username,
    username: request.username,
    password: '',
    creator: '',
    newcomer: '',
  };
  const problem = attempt ? markup`<p class="problem" role="alert">${words.problems[attempt.problem]}</p>` : null;
  return page(
    request.language,
    isSignUp ? words.signUpTitle : words.logInTitle,
    isSignUp ? words.signUpHint : words.logInHint,
    markup`
      ${isSignUp ? null : seedCreatorList(words, query)}
      ${isSignUp ? signUpForm(words, query, form, problem) : logInForm(words, query, form, problem)}
      ${isSignUp ? null : newcomerList(words, query)}
      <footer>
        <p>${isSignUp ? words.toLogIn : words.toSignUp} ${otherView(words, query, isSignUp)}</p>
        <small>${words.local}</small>
      </footer>`,
  );
}

/**
 * In English, because a request that couldn't be read has no language to go by.
 */
export const errorPage = (reason: string) => page('en', 'This page can’t be opened', reason, markup``);

export const signedOutPage = () => page('en', 'Signed out', 'You can close this page.', markup``);

/**
 * Start and end colours of the avatar, by the creator's e-mail address. A creator who isn't listed
 * gets two greys.
 */
const AVATAR_COLOURS: Record<string, [string, string]> = {
  'maya@example.com': ['#c0562f', '#e9a15b'],
  'theo@example.com': ['#1f3f8f', '#5b8def'],
  'ines@example.com': ['#1f7a4d', '#7cc48a'],
  'lena@example.com': ['#6a3d9a', '#b58bdc'],
};

const arrow = markup`<svg width="20" height="20" viewBox="0 0 20 20" fill="none" stroke="currentColor" stroke-width="1.8"
  stroke-linecap="round" stroke-linejoin="round" aria-hidden="true"><path d="m8 5 5 5-5 5"/></svg>`;

/**
 * The button's value is the e-mail address, which arrives as the form's `creator` field. No
 * password is involved.
 */
function seedCreatorList({ stories, or }: Texts, query: string): Markup {
  const rows = Object.values(SEED_CREATORS).map(({ email, realName }) => {
    const [from, to] = AVATAR_COLOURS[email] ?? ['#555', '#999'];
    // Searching the entries allows any string as the address. A creator without a story gets an
    // empty line.
    const story = Object.entries(stories).find(([known]) => known === email)?.[1] ?? '';
    return markup`<button name="creator" value="${email}">
      <span class="face" style="--from: ${from}; --to: ${to}" aria-hidden="true">${realName.slice(0, 1)}</span>
      <span><strong>${realName}</strong><small>${story}</small></span>${arrow}
    </button>`;
  });
  // `query` begins with a question mark, so as a relative address it keeps the current path and
  // replaces only the query.
  return markup`<form class="card creators" method="post" action="${query}">${rows}</form><p class="or">${or}</p>`;
}

/** New users who go straight to the app's onboarding. */
function newcomerList({ newcomers, asNewcomer }: Texts, query: string): Markup {
  // Each sign-up kind needs a name and a hint in the texts of every language, as both are looked
  // up by that kind.
  const rows = SIGN_UPS.map(
    (signUp) => markup`<button name="newcomer" value="${signUp}">
      <span><strong>${newcomers[signUp].name}</strong><small>${newcomers[signUp].hint}</small></span>${arrow}
    </button>`,
  );
  return markup`<p class="or">${asNewcomer}</p><form class="card creators" method="post" action="${query}">${rows}</form>`;
}

/**
 * After a failed attempt the cursor goes to the password, since the e-mail address is filled in
 * again. The password itself is never written back into the page.
 */
const logInForm = (words: Texts, query: string, { email }: Form, problem: Markup | null) => markup`
  <form class="card" method="post" action="${query}">
    <label>${words.email}<input name="email" type="email" required autocomplete="username" value="${email}"></label>
    <label>${words.password}<input name="password" type="password" required autocomplete="current-password"
      ${problem && markup`autofocus`}></label>
    ${problem}
    <button class="submit">${words.logIn}</button>
  </form>`;

/**
 * `minlength` makes the browser hold back a new password of under 8 characters. Log-in has no such
 * limit.
 */
const signUpForm = (words: Texts, query: string, { email, username }: Form, problem: Markup | null) => markup`
  <form class="card" method="post" action="${query}">
    <label>${words.username}<input name="username" required autocapitalize="none" autocomplete="nickname" value="${username}">
      <span class="hint">${words.usernameHint}</span></label>
    <label>${words.email}<input name="email" type="email" required autocomplete="username" value="${email}"></label>
    <label>${words.password}<input name="password" type="password" required minlength="8" autocomplete="new-password">
      <span class="hint">${words.passwordHint}</span></label>
    ${problem}
    <button class="submit">${words.signUp}</button>
  </form>`;

/**
 * Links to the same authorization request in the other view, so callback, state and challenge
 * survive the switch.
 */
function otherView(words: Texts, query: string, isSignUp: boolean): Markup {
  const parameters = new URLSearchParams(query);
  // Log-in is the default view, so removing the parameter is enough: `?state=a&defaultView=signUp`
  // becomes `?state=a`.
  if (isSignUp) parameters.delete('defaultView');
  else parameters.set('defaultView', 'signUp');
  // `URLSearchParams` drops the leading question mark when it parses, so it is added again here.
  return markup`<a href="?${parameters.toString()}">${isSignUp ? words.toLogInLink : words.toSignUpLink}</a>`;
}
