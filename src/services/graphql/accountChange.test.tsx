/*
 * Checks what becomes of queries and changes that are under way when the account or the session
 * changes. The first two tests hold a response of the simulated service until the switch or
 * log-out is over. The others drive the write queue without the service.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { SetNotificationsSettingsDocument, useGetSettingsQuery } from '@/api/generated/operations';
import { SignedIn, startSignedIn } from '@test/renderSignedIn';
import { signIn } from '@test/service';
import { selectedAccount, switchAccount } from '@test/switchAccount';
import { Authentication } from '../authentication/Authentication';
import { ApolloClientInstance as client } from './ApolloClient';
import { createQueue, prepareChange, runBetweenWrites } from './queue';
import { saveChange } from './saveChange';

test('a query that is loading when the user switches accounts shows neither an error nor the previous account', async () => {
  const { service } = await startSignedIn('theo@example.com');
  const respond = service.controls.hold({ operation: 'GetSettings' });
  const shown = new Set<unknown>();
  await renderHook(
    () => {
      const { data, error } = useGetSettingsQuery();
      // The set keeps each distinct value that was rendered, so an error or the previous account's
      // id would stay in it and fail the comparison below, however briefly it was shown.
      shown.add(error ?? data?.settings?.selectedAccount?.id);
    },
    { wrapper: SignedIn },
  );
  await waitFor(() => expect(selectedAccount()).toBeDefined());
  await switchAccount();
  respond();
  await waitFor(() => expect(shown).toEqual(new Set([undefined, selectedAccount()?.id])));
});

test('a change that waits for an earlier one is not sent after a log-out, even if the same user returns', async () => {
  const { service } = await startSignedIn();
  const { controls } = service;
  const operation = 'setNotificationsSettings';
  const change = () =>
    saveChange(client, { mutation: SetNotificationsSettingsDocument, variables: { uuid: '', enabled: true } });
  const respond = controls.hold({ operation });
  const changes = [change(), change()];
  // The first change is now held at the service, so the second is still waiting when the log-out
  // comes.
  await waitFor(() => expect(controls.sent({ operation })).toHaveLength(1));
  await Authentication.logout();
  await signIn(service);
  respond();
  // Both promises must resolve, so the change that is dropped may not reject.
  await Promise.all(changes);
  expect(controls.sent({ operation })).toHaveLength(1);
});

test('a change that is the first of its queue also waits for the switch', async () => {
  const order: string[] = [];
  const running = runBetweenWrites(async () => {
    // Gives a change that did not wait the chance to overtake the switch.
    await new Promise(setImmediate);
    order.push('switch');
  }, 0);
  await createQueue().write(async () => order.push('change'));
  await running;
  expect(order).toEqual(['switch', 'change']);
});

test('a switch waits for an upload, and for the change that it leads to', async () => {
  const order: string[] = [];
  const step = (name: string) => async () => {
    await new Promise(setImmediate);
    order.push(name);
  };
  // The change is queued only after the upload, so no write exists yet when the switch is
  // requested.
  void prepareChange(step('upload')).then(() => createQueue().write(step('change')));
  await runBetweenWrites(step('switch'), 1000);
  expect(order).toEqual(['upload', 'change', 'switch']);
});

test('a change that never ends gives up the switch', async () => {
  const { write } = createQueue();
  // This write never settles, so the limit of 100 ms runs out and the switch is rejected without
  // having started.
  void write(() => new Promise(() => undefined));
  const task = jest.fn();
  await expect(runBetweenWrites(task, 100)).rejects.toThrow('pending after 100 ms');
  expect(task).not.toHaveBeenCalled();
});
