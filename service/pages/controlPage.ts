/*
 * Renders the state of a `World` as one HTML page of cards, each with buttons that change that
 * state. One render function per card reads the world when the page is requested, so the
 * highlighted options show the values of that moment. A button carries the name of a control and
 * its input, and nothing here changes the world itself. Where a card covers every account, the
 * first account of the first user stands for all when the current option is looked up.
 */
import { isDeepStrictEqual } from 'node:util';
import { scenarioOf } from '../areas/audience/scenarios.ts';
import { readFlags } from '../areas/flags/area.ts';
import { KNOWN_VALUES } from '../areas/flags/values.ts';
import type { ShopScenario } from '../areas/shop/scenarios.ts';
import { settingsOf } from '../areas/shop/settingsArea.ts';
import { walletStateOf, type WalletScenario } from '../areas/wallet/connection.ts';
import type { Sent } from '../base/journal.ts';
import { keyOf } from '../base/people.ts';
import type { World } from '../base/world.ts';
import { HOUR } from '../story/days.ts';
import { button, choice, panelScript, panelStyle, row, section, toggle } from './controlParts.ts';
import { markup, type Markup } from './markup.ts';
import { page } from './page.ts';

/** The service's controls as a page of buttons. */
export function controlPage(world: World): string {
  // The order of this list is the order of the cards on the page.
  const sections = [network, signIn, timeAndData, lastRequests, experiments, audience, shopTab, wallet, features].map(
    (render) => render(world),
  );
  // `panelScript` replaces the element with the id `panel` after each press. The style and the
  // script stay outside it, so the submit listener is registered once and survives the
  // replacement.
  const content = markup`${panelStyle}<div id="panel">${sections}</div>${panelScript}`;
  return page('en', 'Controls', 'Simulate network faults, move the clock and change feature flags.', content);
}

const CONDITIONS = { normal: 'Normal', slow: 'Slow (3 s)', failing: 'Failing', offline: 'Offline' };

function network(world: World): Markup {
  const { condition: current, planned } = world.faults;
  const conditions = Object.entries(CONDITIONS).map(([condition, label]) =>
    choice(label, 'setNetwork', { condition }, condition === current),
  );
  // Suggests the operations that the journal already holds, without duplicates and in alphabetical
  // order. The list only helps with typing: the field also takes a name that was not seen yet.
  const seen = [...new Set(apiRequests(world).map(({ operation }) => operation))].sort();
  // The field shares a form with the fault buttons below, so its value is submitted as `operation`
  // next to the pressed button's own input. `required` makes the browser block those buttons while
  // it is empty.
  const field = markup`<label>The next request for
    <input name="operation" list="seen" required autocomplete="off" placeholder="an operation, such as getLinks"></label>
    <datalist id="seen">${seen.map((name) => markup`<option value="${name}">`)}</datalist>`;
  // An empty string when no fault is planned, which drops the whole row below. “Clear” sits in a
  // row of its own, so the required field above does not block it.
  const waiting = planned.map(({ kind, fault }) => `${fault.operation} (${kind})`).join(', ');
  return section('Network', 'Delay or fail the app’s requests.', [
    row('Every request', ...conditions),
    row(
      field,
      button('is delayed 5 s', 'delay', { milliseconds: 5000 }),
      button('is refused', 'refuse'),
      button('gets an empty response', 'refuse', { status: 200, body: { data: {} } }),
      button('gets a network error', 'refuse', { network: true }),
      button('loses its response', 'loseResponse'),
    ),
    ...(waiting ? [row(`Pending: ${waiting}`, button('Clear', 'clearFaults'))] : []),
  ]);
}

/**
 * A refusal with status 200: the request succeeds as HTTP, and only the body says that nothing was
 * deleted.
 */
const NOT_DELETED = { status: 200, body: { data: { deleteUser: { success: false } } } };
/**
 * In seconds, so “15 min” sends 900.
 */
const LIFETIMES = { '10 s': 10, '15 min': 15 * 60 };

function signIn({ people, sessions }: World): Markup {
  // `rulesFor()` is called without a user here, so the highlight shows the general rule and not
  // one set for a single user. With a lifetime other than 10 or 900 seconds, neither choice is
  // highlighted.
  const lifetimes = Object.entries(LIFETIMES).map(([label, accessTokenSeconds]) =>
    choice(
      label,
      'setTokenRules',
      { accessTokenSeconds },
      accessTokenSeconds === sessions.rulesFor().accessTokenSeconds,
    ),
  );
  return section(
    'Sign-in',
    '“Expire” refuses a user’s next request, “Revoke” the next refresh. Both end the session. “Delete page” deletes the selected one, as on the web.',
    [
      row('New access tokens last', ...lifetimes),
      row(
        'The next deletion of a user',
        button('answers false', 'refuse', { operation: 'deleteUser', ...NOT_DELETED }),
      ),
      ...people.users
        .map(keyOf)
        .map((user) =>
          row(
            user,
            button('Expire', 'expireAccessTokens', { user }),
            button('Revoke', 'revokeRefreshTokens', { user }),
            button('Delete page', 'deleteAccount', { user }),
          ),
        ),
    ],
  );
}

/**
 * The first 22 characters of a UTC string end after the minutes: “Thu, 01 Jan 1970 00:00:00 GMT”
 * becomes “Thu, 01 Jan 1970 00:00”.
 */
const timeAndData = ({ clock }: World) =>
  section('Time and data', 'Everything lives in this process’s memory.', [
    row(
      `${clock.now().toUTCString().slice(0, 22)} UTC`,
      button('+1 hour', 'setClock', { advance: HOUR }),
      button('+1 day', 'setClock', { advance: 24 * HOUR }),
    ),
    row('Mail that would have been sent', markup`<a href="/mail">Open</a>`),
    row('Reset all data and sessions', button('Reset', 'reset')),
  ]);

const FLAGS_HINT = 'The app refetches flags when it returns to the foreground.';

function features(world: World): Markup {
  // Flattens the gates of all projects into one list. The project is not kept, and the button
  // sends the gate's name alone.
  const gates = Object.values(readFlags(world)).flatMap((project) => Object.entries(project.gates));
  const rows = gates.map(([name, isOn]) => row(name, toggle(name, 'setFlags', { gates: { [name]: !isOn } }, isOn)));
  return section('Feature flags', FLAGS_HINT, rows);
}

function experiments(world: World): Markup {
  // Configs are looked up by name across projects, so if two projects serve the same name, the
  // later one wins. A known config that is not served yields undefined, which `configRow` turns
  // into an empty object.
  const served = new Map(Object.values(readFlags(world)).flatMap((project) => Object.entries(project.configs)));
  const rows = Object.entries(KNOWN_VALUES).map(([name, values]) => configRow(name, values, served.get(name)));
  return section('Experiments and configs', FLAGS_HINT, rows);
}

type Config = Record<string, unknown>;

/** Whether the current values include all those of `option`. */
const isCurrent = (option: Config, current: Config) =>
  Object.entries(option).every(([key, part]) => isDeepStrictEqual(current[key], part));

/**
 * Each option is laid over the served values, so the input holds the complete config. With `{ a:
 * 1, b: 2 }` served, the option `{ b: 3 }` sends `{ a: 1, b: 3 }`. The highlight compares only the
 * option's own keys, so several options can be highlighted at once if their keys do not conflict.
 */
function configRow(name: string, values: Record<string, Config>, served: Config = {}): Markup {
  const choices = Object.entries(values).map(([label, value]) =>
    choice(label, 'setFlags', { configs: { [name]: { ...served, ...value } } }, isCurrent(value, served)),
  );
  return row(name, ...choices);
}

const SUBSCRIBERS = {
  seeded: 'As seeded',
  off: 'Switched off',
  none: 'None',
  oneByEmail: 'One by email',
  oneBySms: 'One by SMS',
};
const LIMITS = { counted: 'As counted', daily: 'Daily reached', weekly: 'Weekly reached' };

function audience(world: World): Markup {
  // Undefined when there is no user or the first one has no account. The card still renders then,
  // with no option highlighted.
  const account = world.people.users[0]?.accounts[0];
  const scenario = account && scenarioOf({ world, account });
  // The keys of `labels` are the values sent, and `field` is both the input's key and the property
  // of the scenario to compare with.
  const choices = (field: 'visitors' | 'subscribers' | 'limit', labels: Record<string, string>) =>
    Object.entries(labels).map(([value, label]) =>
      choice(label, 'setAudience', { [field]: value }, scenario?.[field] === value),
    );
  return section('Visitors and subscribers', 'For every account. Shows after a reload.', [
    row('Visitors', ...choices('visitors', { seeded: 'As seeded', none: 'None' })),
    row('Subscribers', ...choices('subscribers', SUBSCRIBERS)),
    row('Limit', ...choices('limit', LIMITS)),
  ]);
}

/**
 * Rows by label, then options by label. An option is both the input of `setShop` and the pattern
 * that `isCurrent` looks for in the settings, so it should name only the keys that its row is
 * about. Lists are compared by content, so `bannerUserGroups: []` matches another empty list.
 */
const SHOP_SETTINGS: Record<string, Record<string, ShopScenario>> = {
  Terms: { Accepted: { termsAccepted: true }, Open: { termsAccepted: false } },
  'Concierge state': {
    None: { conciergeShopState: null },
    'TYPE_1 (importing)': { conciergeShopState: 'TYPE_1' },
    'TYPE_2 (importing)': { conciergeShopState: 'TYPE_2' },
    'TYPE_3 (ready)': { conciergeShopState: 'TYPE_3' },
  },
  'Opting in to the concierge': {
    'Answers yes': { conciergeAvailable: true },
    'Answers no': { conciergeAvailable: false },
  },
  'Onboarding, while the shop is empty and its terms are open': {
    None: { onboardingFlowStyle: null },
    Short: { onboardingFlowStyle: 'SHORT' },
    Medium: { onboardingFlowStyle: 'MEDIUM' },
    Full: { onboardingFlowStyle: 'FULL' },
  },
  Application: {
    'Not started': { storeApplicationStatus: 'NOT_STARTED' },
    Pending: { storeApplicationStatus: 'PENDING' },
    Accepted: { storeApplicationStatus: 'ACCEPTED' },
    Rejected: { storeApplicationStatus: 'REJECTED' },
  },
  'Offer to switch links': {
    None: { bannerUserGroups: [] },
    'With earnings': { bannerUserGroups: ['AFFILIATE_LINK_MONETIZATION'] },
    'Without earnings': { bannerUserGroups: ['NON_AFFILIATE_LINK_MONETIZATION'] },
  },
  Amazon: { Enrolled: { amazonEnrolled: true }, 'Not enrolled': { amazonEnrolled: false } },
  'Badge, until the tab is first pressed on a device': {
    None: { onboardingTabBadge: null },
    'Create your shop': { onboardingTabBadge: 'CREATE_YOUR_SHOP' },
    'Claim shop': { onboardingTabBadge: 'CLAIM_SHOP' },
    'Apply to shops': { onboardingTabBadge: 'APPLY_TO_SHOPS' },
    'Shop ready': { onboardingTabBadge: 'SHOP_READY' },
  },
};
/**
 * Kept apart from the settings above because these are plain buttons: the page does not show which
 * storefront is current.
 */
const STOREFRONTS: Record<string, ShopScenario> = {
  'As seeded': { items: 'seeded' },
  Empty: { items: 'none' },
  '500 items': { items: 500 },
};

function shopTab(world: World): Markup {
  const account = world.people.users[0]?.accounts[0];
  // Without an account nothing is highlighted, not even the options that are null, because a
  // missing key is undefined and strict comparison tells the two apart.
  const settings = account ? settingsOf({ world, account }) : {};
  const rows = Object.entries(SHOP_SETTINGS).map(([name, options]) =>
    row(
      name,
      ...Object.entries(options).map(([label, option]) =>
        choice(label, 'setShop', option, isCurrent(option, settings)),
      ),
    ),
  );
  const storefronts = Object.entries(STOREFRONTS).map(([label, input]) => button(label, 'setShop', input));
  return section('Shop tab', 'For every account. Shows after a reload.', [row('Storefront', ...storefronts), ...rows]);
}

/**
 * The `Record` type makes the compiler demand a label for each wallet state, so a new state cannot
 * be left off the page.
 */
const WALLETS: Record<WalletScenario['state'], string> = {
  missing: 'Missing',
  unconnected: 'Without connection',
  pending: 'Pending',
  active: 'Active',
  withoutDashboard: 'Active, without dashboard',
  disabled: 'Disabled',
  restricted: 'Restricted',
};

function wallet(world: World): Markup {
  const account = world.people.users[0]?.accounts[0];
  const current = account && walletStateOf({ world, account }).state;
  const choices = Object.entries(WALLETS).map(([state, label]) =>
    choice(label, 'setWallet', { state }, state === current),
  );
  return section('Earnings', 'For every account. Shows after a reload.', [row('Wallet', ...choices)]);
}

function lastRequests(world: World): Markup {
  // The last twelve entries of the filtered journal, starting from its end. Filtering comes first,
  // so excluded requests do not use up any of the twelve.
  const rows = apiRequests(world).slice(-12).reverse().map(sentRow);
  return section('Last requests', rows.length > 0 ? 'Excludes events, flags and images.' : 'None yet.', rows);
}

/**
 * The `\b` ends the match at a whole word: `/ip` and `/flags/v1/initialize` are left out, while a
 * path such as `/ipsum` would stay.
 */
const apiRequests = ({ journal }: World): Sent[] =>
  journal.read().filter(({ path }) => !/^\/(sink|flags|ip|pictures|drawings)\b/.test(path));

/**
 * A null status means that no response was sent: it reads “no response” and gets no error colour.
 * Status 404 gets the class `problem`, 200 an empty class. The slice takes the time from an ISO
 * timestamp, so `1970-01-01T12:34:56.000Z` shows as 12:34:56.
 */
const sentRow = ({ operation, status, at }: Sent) =>
  markup`<p class="row sent"><span>${operation}</span>
    <small class="${status !== null && status >= 400 && 'problem'}">${String(status ?? 'no response')} · ${at.slice(11, 19)}</small></p>`;
