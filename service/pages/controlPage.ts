import { readFlags } from '../areas/flags/area.ts';
import { KNOWN_VALUES } from '../areas/flags/values.ts';
import type { Sent } from '../base/journal.ts';
import type { World } from '../base/world.ts';
import { markup, type Markup } from './markup.ts';
import { page } from './page.ts';

const HOUR = 60 * 60 * 1000;
const MANY = 1000;

/** Everything that tests can do to the service, as buttons. */
export function controlPage(world: World): string {
  const documents = Object.values(readFlags(world));
  const gates: Record<string, boolean> = Object.assign({}, ...documents.map((document) => document.gates));
  const configs: Record<string, Record<string, unknown>> = Object.assign(
    {},
    ...documents.map((document) => document.configs),
  );
  return page(
    'en',
    'Controls',
    'What happens to the app next. Pull to refresh or reopen it to see a change of flags.',
    markup`
      ${section('Network', [
        row('Every answer', [
          button('2 s late', 'delay', { operation: '*', times: MANY, milliseconds: 2000 }),
          button('fails', 'refuse', { operation: '*', times: MANY, status: 500 }),
          button('is lost', 'refuse', { operation: '*', times: MANY, network: true }),
        ]),
        row('Back to normal', [button('Clear', 'clearFaults')]),
      ])}
      ${section('Sign-in', [
        ...world.people.users.map(({ email }) =>
          row(email, [
            button('Expire access', 'expireAccessTokens', { user: email }),
            button('Revoke refresh', 'revokeRefreshTokens', { user: email }),
          ]),
        ),
        row('New access tokens last', [
          button('10 s', 'setTokenRules', { accessTokenSeconds: 10 }, world.sessions.accessTokenSeconds === 10),
          button('15 min', 'setTokenRules', { accessTokenSeconds: 900 }, world.sessions.accessTokenSeconds === 900),
        ]),
      ])}
      ${section('Time and data', [
        row(world.clock.now().toUTCString(), [
          button('+1 hour', 'setClock', { advance: HOUR }),
          button('+1 day', 'setClock', { advance: 24 * HOUR }),
        ]),
        row('Forget every change and sign everybody out', [button('Reset', 'reset')]),
      ])}
      ${section(
        'Features',
        Object.entries(gates).map(([name, isOn]) => gateRow(name, isOn)),
      )}
      ${section(
        'Experiments and settings',
        Object.entries(KNOWN_VALUES).map(([name, values]) => configRow(name, values, configs[name])),
      )}
      ${section('Last requests', world.journal.read().slice(-30).reverse().map(sentRow))}`,
  );
}

const section = (title: string, rows: Markup[]) => markup`<section class="card"><h2>${title}</h2>${rows}</section>`;

const row = (label: string, buttons: Markup[]) =>
  markup`<form class="row" method="post" action="/_control"><span>${label}</span><span class="choices">${buttons}</span></form>`;

const button = (label: string, control: string, input: object = {}, isChosen = false) =>
  markup`<button name="do" value="${JSON.stringify({ control, input })}" aria-pressed="${String(isChosen)}">${label}</button>`;

const gateRow = (name: string, isOn: boolean) =>
  row(name, [
    button('on', 'setFlags', { gates: { [name]: true } }, isOn),
    button('off', 'setFlags', { gates: { [name]: false } }, !isOn),
  ]);

function configRow(name: string, values: Record<string, unknown>[], served: Record<string, unknown> = {}): Markup {
  const isServed = (value: Record<string, unknown>) =>
    Object.entries(value).every(([key, part]) => served[key] === part);
  const choices = values.map((value) =>
    button(
      Object.values(value).join(', '),
      'setFlags',
      { configs: { [name]: { ...served, ...value } } },
      isServed(value),
    ),
  );
  return row(name, choices);
}

const sentRow = ({ operation, status, at }: Sent) =>
  markup`<p class="row"><span>${operation}</span><small>${String(status ?? 'open')} · ${at.slice(11, 19)}</small></p>`;
