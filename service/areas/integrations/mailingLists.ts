/*
 * Keeps each account's sign-up forms together with the service that stores the sign-ups, and
 * answers the queries and mutations about them. The mutations change the stored form objects in
 * place, so a later query sees the result. `setForm` finds a form by its type and creates it if
 * needed, while the other mutations need the id of an existing form. Access to Mailchimp or Google
 * Sheets is judged from the token and storage key in the form's context.
 */
import type { Area } from '../../base/area.ts';
import type { Call } from '../../base/call.ts';
import type { Account } from '../../base/people.ts';
import { invalid, notFound } from '../../base/refusal.ts';
import { json } from '../../base/responses.ts';
import { accountState } from '../../base/state.ts';

/**
 * The fields differ by service, so the context is an open record. Null occurs once a Google token
 * has been deleted.
 */
type Context = Record<string, string | boolean | number | null | undefined>;
type SignUpForm = { id: string; active: boolean; service: string; type: string; context: Context };
/**
 * Every field is optional, so a change can name just what it alters.
 */
type FormInput = Partial<SignUpForm>;

const TYPE_NAMES: Record<string, string> = {
  GOOGLE_SHEETS: 'GoogleSheetsIntegrationContext',
  ZAPIER: 'ZapierIntegrationContext',
};

const formsOf = accountState(({ story }, world): SignUpForm[] => {
  // Accounts with any other story start with an empty list.
  if (story !== 'potter' && story !== 'musician') return [];
  const context = {
    title: 'Studio letter',
    message: 'Thank you! The next letter comes on the first Friday.',
    position: 'BOTTOM',
  };
  // The token has the shape that `getMailChimpLists` checks for, and the storage key is the id of
  // the first list it returns.
  const storage = { accessToken: '0123456789abcdef0123456789abcdef-us21', storageKey: 'list-1' };
  return [
    {
      id: String(world.people.nextId()),
      active: true,
      service: 'MAILCHIMP',
      type: 'EMAIL',
      context: { ...context, ...storage },
    },
  ];
});

function formOf(call: Call, id: string | undefined): SignUpForm {
  // The search covers just the forms of the call's account, so an id from another account is not
  // found.
  const form = formsOf(call).find((known) => known.id === id);
  if (!form) throw notFound('Integration');
  return form;
}

/**
 * The empty entry stands for a form with no service yet, which is how `setForm` creates one.
 */
const SERVICES = ['', 'MAILCHIMP', 'GOOGLE_SHEETS', 'ZAPIER'];

function check({ service }: FormInput): void {
  // An omitted service counts as the empty one and passes, so a change that doesn't mention the
  // service isn't refused.
  if (!SERVICES.includes(service ?? '')) throw invalid({ service: 'Sign-ups can’t be stored there' });
}

/** Omitted context fields are kept: the app sends the token only when the user enters one. */
function update(form: SignUpForm, { active, service, type, context }: FormInput): string {
  // `??` falls back only on null and undefined, so `active: false` does switch a form off. The id
  // is left out and can't be changed this way.
  Object.assign(form, { active: active ?? form.active, service: service ?? form.service, type: type ?? form.type });
  // Later keys win: a stored title and token merged with `{ title: 'Letters' }` give the new title
  // and the old token. A field sent as null does overwrite the stored value.
  form.context = { ...form.context, ...context };
  return form.id;
}

function setForm({ integration }: { integration: FormInput }, call: Call): string {
  // The type is the lookup key below, so it can't be left out. Both checks run before any form is
  // added or changed.
  if (!integration.type) throw invalid({ type: 'Which sign-up is this for?' });
  check(integration);
  const forms = formsOf(call);
  // Matching by type keeps one form for each type: setting 'EMAIL' twice changes the same form.
  const known = forms.find(({ type }) => type === integration.type);
  if (known) return update(known, integration);
  const form = {
    id: String(call.world.people.nextId()),
    active: false,
    service: '',
    type: integration.type,
    context: {},
  };
  forms.push(form);
  // The form is already in the list, and `update` fills in that same object. Without `active` in
  // the input it stays switched off.
  return update(form, integration);
}

/** The page's e-mail and SMS sign-up forms, and the services that store the sign-ups. */
export const mailingLists: Area = {
  queries: {
    getMailingListIntegrations: (_args, call) => formsOf(call),
    getMailChimpLists: ({ id }: { id: string }, call) => {
      const { accessToken } = formOf(call, id).context;
      // `String` turns a missing token into 'undefined', which fails the pattern and is refused
      // like a wrong key.
      if (!/^[\da-f]{32}-us\d{1,2}$/.test(String(accessToken)))
        throw invalid({ accessToken: 'Mailchimp doesn’t know this key' });
      // The key of a Mailchimp account that has no list yet.
      if (/^0{32}/.test(String(accessToken))) return [];
      return [
        { id: 'list-1', name: 'Studio letter' },
        { id: 'list-2', name: 'Workshop guests' },
        { id: 'list-3', name: 'Wholesale' },
      ];
    },
    getCanAccessGoogleSheets: ({ integrationId }: { integrationId: string }, call) => {
      const { accessToken, storageKey } = formOf(call, integrationId).context;
      if (!accessToken) throw invalid({ accessToken: 'Sign in to Google first' });
      // A storage key needs at least 20 letters, digits, underscores or hyphens. 'list-1' has 6
      // characters and gives false, and so does a missing key, read as 'undefined'.
      return { canAccessGoogleSheets: /^[\w-]{20,}$/.test(String(storageKey)) };
    },
  },
  mutations: {
    setMailingListIntegration: setForm,
    updateMailingListIntegration: ({ integration }: { integration: FormInput }, call) => {
      check(integration);
      return update(formOf(call, integration.id), integration);
    },
    setGoogleAuthToken: ({ integrationId, token }: { integrationId: string; token: string }, call) => {
      if (!token) throw invalid({ token: 'No authorisation was given' });
      const createdAt = call.now.toISOString();
      // The token fields are written into the existing context, so the form's title and message
      // stay.
      Object.assign(formOf(call, integrationId).context, { accessToken: 'granted', createdAt, expiresIn: 3600 });
      return { hasSetToken: true };
    },
    deleteGoogleAuthToken: ({ integrationId }: { integrationId: string }, call) => {
      // With the token emptied, `getCanAccessGoogleSheets` asks for a Google sign-in again. The
      // storage key is kept.
      Object.assign(formOf(call, integrationId).context, {
        accessToken: '',
        refreshToken: null,
        createdAt: null,
        expiresIn: null,
      });
      return { hasDeletedToken: true };
    },
  },
  routes: {
    // Stands in for Zapier, and answers with the status that the webhook is named after.
    'GET /hooks/:status': ({ params }) => json({}, Number(params.status)),
  },
  types: {
    Account: { integrations: (account: Account, _args, call) => formsOf(call, account) },
    MailingListIntegrationEntry: {
      // The type name tells GraphQL which context type to use, and it comes after the spread so
      // that no stored field can replace it. A form with no service yet is presented as a
      // Mailchimp one.
      context: ({ service, context }: SignUpForm) => ({
        ...context,
        __typename: TYPE_NAMES[service] ?? 'MailchimpIntegrationContext',
      }),
    },
  },
};
