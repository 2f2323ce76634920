/*
 * Runs a one-field autosaving form against a simulated account service and checks whether an
 * entered title is stored, kept, replaced or reported as lost. Tests begin with `openForm`, which
 * signs in, renders the field and hands back the controls over the service, the toasts and the
 * requests sent. Typing alone only makes a draft; the blur in `enter` is what hands it to a save.
 * The tests then refuse or hold requests, change the record, or end the session, and compare
 * field, requests and toasts.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { UpdateAccountDocument } from '@/api/generated/operations';
import { useUserStore } from '@/core/user/UserStore';
import { Authentication } from '@/services/authentication/Authentication';
import { ApolloClientInstance } from '@/services/graphql/ApolloClient';
import { useSaveChange } from '@/services/graphql/useSaveChange';
import { reconnect } from '@test/reconnect';
import { SignedIn, startSignedIn } from '@test/renderSignedIn';
import { refetchUser, selectedAccount, switchAccount } from '@test/switchAccount';
import { FloatingInput } from '../components/fields/FloatingInput';
import { showLostInput } from './showLostInput';
import { useForm } from './useForm';

const UPDATE = 'PUT /rest/account/';

function TitleForm() {
  const account = useUserStore((state) => state.user?.selectedAccount);
  const saveChange = useSaveChange();
  const form = useForm({
    saved: { title: account?.pageTitle },
    autosave: 'field',
    // It writes to whichever account is selected by then, as the operations that name no account do.
    save: ({ title }) =>
      saveChange({
        mutation: UpdateAccountDocument,
        variables: { accountId: selectedAccount()?.id ?? 0, input: { account: { page_title: title } } },
      }),
    onInputLost: showLostInput,
  });
  // The hooks have to run on every render, so the check for an account comes after them.
  return account && <FloatingInput label="Title" isLoading={form.isSaving()} {...form.text('title')} />;
}

async function openForm() {
  const { service, toasts } = await startSignedIn('theo@example.com');
  await render(<TitleForm />, { wrapper: SignedIn });
  await screen.findByLabelText('Title');
  // Matched by prefix, without an account id, so that a save sent to the wrong account is counted
  // too.
  const updates = () => service.controls.sent().filter((request) => request.operation.startsWith(UPDATE));
  // Fixed to the account selected at the start; it doesn't follow a later switch.
  const operation = `${UPDATE}${selectedAccount()?.id}`;
  return { controls: service.controls, toasts, updates, operation };
}

const input = () => screen.getByLabelText('Title');
/**
 * Gives an unwanted request or toast time to turn up, as there is nothing to wait for when none is
 * expected.
 */
const pause = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));

async function enter(text: string) {
  await fireEvent.changeText(input(), text);
  await fireEvent(input(), 'blur');
}

it('shows a saved title before the record is refetched, and keeps a refused one', async () => {
  const { controls, toasts, updates, operation } = await openForm();
  await enter('Saved');
  // The first save has to be out before the refusal is set up, or the refusal could hit it
  // instead.
  await waitFor(() => expect(updates()).toHaveLength(1));

  controls.refuse({ operation, status: 422 });
  await enter('Refused');
  expect(await screen.findByText('Your changes haven’t been saved.')).toBeTruthy();
  expect(toasts).toMatchObject([{ type: 'error' }]);

  // The refetched "Saved" is among the values this form has sent, so `giveWay` doesn't take it for
  // somebody else's and leaves the draft "Refused" alone.
  await refetchUser();
  await waitFor(() => expect(selectedAccount()?.pageTitle).toBe('Saved'));
  expect(input()).toHaveDisplayValue('Refused');
});

it('doesn’t send a refused title again once another device has stored a newer one', async () => {
  const { controls, toasts, updates, operation } = await openForm();
  controls.refuse({ operation, status: 500 });
  await enter('Refused');
  await screen.findByText('Your changes haven’t been saved.');
  const newer = { accountId: selectedAccount()?.id ?? 0, input: { account: { page_title: 'Newer' } } };
  // Stands in for the other device: "no-cache" keeps the response out of Apollo's cache.
  await ApolloClientInstance.mutate({ mutation: UpdateAccountDocument, variables: newer, fetchPolicy: 'no-cache' });
  await reconnect();
  await waitFor(() => expect(input()).toHaveDisplayValue('Newer'));
  // The refused save and the direct mutation make two; a third would be the refused title sent
  // again.
  expect(updates()).toHaveLength(2);
  expect(toasts.at(-1)).toMatchObject({ title: 'Your changes haven’t been saved.' });
});

it('neither shows nor sends the next account what was typed or queued for the former one, and says so', async () => {
  const { controls, toasts, updates, operation } = await openForm();
  const release = controls.hold({ operation });
  await enter('In flight');
  await waitFor(() => expect(updates()).toHaveLength(1));
  await enter('Queued');
  await fireEvent.changeText(input(), 'Typed');

  await switchAccount();
  expect(input()).toHaveDisplayValue(selectedAccount()?.pageTitle ?? '');
  release();
  await fireEvent(input(), 'blur');
  await screen.unmount();
  await pause();
  expect(updates()).toHaveLength(1);
  // The array has to match in length as well, so "Queued" and "Typed" together cause a single
  // toast.
  expect(toasts).toMatchObject([{ title: 'Your changes haven’t been saved.' }]);
});

it('keeps what is being typed when the user leaves the app, and doesn’t save it', async () => {
  // Has to precede `openForm`, so that the listeners added on mounting are recorded and can be
  // called below.
  const addListener = jest.spyOn(AppState, 'addEventListener');
  const { updates } = await openForm();
  await fireEvent.changeText(input(), 'Half ty');
  for (const state of ['background', 'active'] as const) {
    await act(() => addListener.mock.calls.forEach(([, listener]) => listener(state)));
  }
  await pause();
  expect([updates(), input().props.value]).toEqual([[], 'Half ty']);
});

it('doesn’t save when signing out unmounts the form, and says so', async () => {
  const { toasts, updates } = await openForm();
  await fireEvent.changeText(input(), 'Typed');
  await act(() => Authentication.logout());
  await pause();
  // With the account left, `close` skips `saveDrafts`; the draft remains unsent, which is what
  // makes it report a loss.
  expect(updates()).toEqual([]);
  expect(toasts).toMatchObject([{ title: 'Your changes haven’t been saved.' }]);
});
