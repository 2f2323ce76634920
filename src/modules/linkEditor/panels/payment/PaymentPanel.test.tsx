/*
 * Runs the payment panel inside the whole link editor, against a service that the tests control.
 * openPanel opens one link and returns `sent`, the request bodies of an operation so far, along
 * with `stored`, the link as the service holds it. Comparing the two with the fields shows what
 * was typed, what went out and what was kept. service.controls can hold, delay, refuse or lose an
 * answer, which fixes the order of edits and responses.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { LinkConfig } from '@/modules/links/shared/constants';
import { platform } from '@/platform/device';
import { musician, openEditor, type EditorOptions } from '@test/renderEditor';
import { returnToApp } from '@test/returnToApp';
import { serviceIntegrationsOf, type ServiceIntegration } from '../../../../../service/areas/integrations/services';

/**
 * This link starts with 2500, 6000 and 24000 in minor units, shown as 25, 60 and 240 while Square
 * is its provider. The tests below count on these numbers.
 */
const REQUEST = { title: 'A song just for you', tab: LinkConfig.request };
const TIP_IN_YEN = { title: 'Get us to Tokyo', tab: LinkConfig.commercePay };
const operation = 'setRequestLinkContext';

const AMOUNT = /^Amount \d/;
/**
 * The first row can't be removed, so these matches start at the second row: index 0 deletes
 * "Amount 2".
 */
const DELETE = /^Delete Amount/;

/**
 * The panel counts as open once an amount field is there. `sent` reads the requests anew at each
 * call, so a test can compare before and after a step.
 */
async function openPanel(options: EditorOptions) {
  const editor = await openEditor({ user: musician, ...options });
  await screen.findAllByLabelText(AMOUNT);
  const sent = (name = operation) => editor.service.controls.sent({ operation: name }).map(({ body }) => body);
  return { ...editor, sent };
}

/**
 * The texts in the fields, in display units, whereas `stored` and `sent` hold minor units.
 */
const amounts = () => screen.getAllByLabelText(AMOUNT).map(({ props }) => props.value);
const checkbox = (name: RegExp) => screen.findByRole('checkbox', { name });
const addButton = () => screen.findByRole('button', { name: /^Add Another/ });
const provider = (name: string) => screen.findByRole('button', { name: `Payment provider, ${name}` });

/**
 * Searches again at each call, because an index can mean another row after a removal. A missing
 * element throws with its label and index.
 */
function nth(label: string | RegExp, index: number) {
  const element = screen.getAllByLabelText(label)[index];
  if (!element) throw new Error(`No "${label}" at ${index}`);
  return element;
}

/**
 * Types a text and leaves the field, which is what saves it. Tests that need a field still under
 * edit fire changeText alone.
 */
async function enter(label: string | RegExp, index: number, text: string) {
  await fireEvent.changeText(nth(label, index), text);
  await fireEvent(nth(label, index), 'blur');
}

/** `actionName` is the step on the wheel of iOS. */
async function pickProvider(from: string, name: string, actionName: 'increment' | 'decrement') {
  await fireEvent.press(await provider(from));
  // On Android a press on the radio button is the whole choice. The wheel of iOS moves by one step
  // and then needs Save.
  if (platform === 'android') return fireEvent.press(screen.getByRole('radio', { name }));
  await fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', { nativeEvent: { actionName } });
  return fireEvent.press(screen.getByText('Save'));
}

test('a new request link sends its defaults once a field is left, and nothing more while it is unchanged', async () => {
  const { sent, stored } = await openPanel({ ...REQUEST, title: 'Feedback on your demo' });
  await provider('Select payment integration');
  expect([amounts(), sent()]).toEqual([['10', '50', '100'], []]);
  // The same number as the default, so it is leaving the field, and not a changed value, that
  // sends the defaults.
  await enter(AMOUNT, 0, '10');
  await waitFor(() => expect(stored.context?.options).toHaveLength(3));
  // Read with a decimal comma as 50, which is held as 5000. That equals the default, so no second
  // request may follow.
  await enter(AMOUNT, 1, '50,00');
  const options = [
    { amount: 1000, title: 'A personalised message video (1 min)' },
    { amount: 5000, title: 'A cover of your favourite song (3 mins)' },
    { amount: 10_000, title: 'An original song (3 mins)' },
  ];
  const texts = { descriptionMessage: '', successMessage: '' };
  const context = { options, ...texts, requireDetails: false, requireTax: false, taxRate: 0 };
  expect(sent()).toEqual([{ id: stored.id, context }]);
});

test('an empty row holds back every change until it is removed', async () => {
  const { sent, stored } = await openPanel(REQUEST);
  await fireEvent.press(await addButton());
  await fireEvent.press(await addButton());
  // Three rows and two new ones make five, which is MAX_AMOUNTS.
  expect(await addButton()).toBeDisabled();
  await fireEvent.press(await checkbox(/^Ask payer/));
  // Index 0 removes the second row, 6000. Four rows are left with three buttons, so index 2
  // removes the last, empty one. What remains is 2500, 24000 and one empty row, whose missing
  // amount and title give the two messages.
  await fireEvent.press(nth(DELETE, 0));
  await fireEvent.press(nth(DELETE, 2));
  expect(screen.getAllByText(/Please set an amount|Please include a request/)).toHaveLength(2);
  expect(sent()).toEqual([]);
  // Index 1 is now the third row, the empty one. Without it the form is valid, and the tick from
  // before goes out together with the removal.
  await fireEvent.press(nth(DELETE, 1));
  await waitFor(() =>
    expect(stored.context).toMatchObject({ requireDetails: false, options: [{ amount: 2500 }, { amount: 24_000 }] }),
  );
});

test('an amount is read with its currency, and a text that can’t be read stays unsaved, with a message', async () => {
  const { sent, stored } = await openPanel(REQUEST);
  // Held as 3500. After the blur the field shows the formatted number, so "EUR" is gone.
  await enter(AMOUNT, 0, '35EUR');
  await waitFor(() => expect(stored.context?.options).toMatchObject([{ amount: 3500 }, {}, {}]));
  expect(amounts()).toEqual(['35', '60', '240']);

  // This can't be read as one number, so the form holds the text itself. The field still shows it
  // after the blur, and the count of requests stays at 1.
  await enter(AMOUNT, 1, '10-20');
  expect([amounts(), sent().length]).toEqual([['35', '10-20', '240'], 1]);
  expect(screen.getByText('Please enter the amount as a number.')).toBeOnTheScreen();
  // Deletes the second row, the one with the unreadable text, so the rest can be saved.
  await fireEvent.press(nth(DELETE, 0));
  await waitFor(() => expect(stored.context?.options).toMatchObject([{ amount: 3500 }, { amount: 24_000 }]));
});

test.each([
  ['adds an empty row', addButton, /^Please include a request/],
  ['asks for a tax rate', () => checkbox(/sales tax/), /^Please set a tax rate/],
])(
  'an amount still under edit is saved before a press that %s, which is lost with a word',
  async (_, find, message) => {
    const { sent, toasts } = await openPanel(REQUEST);
    // There is no blur here. The 3000 has to be sent by the press that follows, before the empty
    // row or the missing tax rate makes the form invalid.
    await fireEvent.changeText(nth(AMOUNT, 0), '30');
    await fireEvent.press(await find());
    await fireEvent.press(screen.getByRole('tab', { name: 'Layout' }));
    const options = [{ amount: 3000 }, { amount: 6000 }, { amount: 24_000 }];
    await waitFor(() => expect(sent()).toMatchObject([{ context: { options, requireTax: false } }]));
    // The invalid part was not sent, and after the change of tab a toast tells which rule held it
    // back.
    expect(toasts).toMatchObject([{ type: 'error', message: expect.stringMatching(message) }]);
  },
);

test('a price that was set on the web stays when something else is changed here', async () => {
  const { service, stored } = await openPanel(REQUEST);
  // Written straight into the service, past the app, as another client would do it. The form was
  // opened with three other options, and sending those along with the checkbox would overwrite the
  // 7700.
  const options = [{ __typename: 'RequestLinkOption', title: 'Set on the web', amount: 7700 }];
  stored.context = { ...stored.context, __typename: 'RequestLinkContext', options };
  service.controls.delay({ operation: 'getLinks', milliseconds: 300 });
  await returnToApp();
  await fireEvent.press(await checkbox(/^Ask payer/));
  await waitFor(() => expect(stored.context).toMatchObject({ requireDetails: false }));
  expect(stored.context).toMatchObject({ options: [{ title: 'Set on the web', amount: 7700 }] });
});

test('tax waits for its rate, and covering fees stays ticked although the service never returns it', async () => {
  const { sent, stored } = await openPanel(REQUEST);
  await fireEvent.press(await checkbox(/sales tax/));
  // Ticking the box while the rate is 0 shows the message and sends nothing, not even the tick.
  expect([screen.queryByText('Please set a tax rate.'), sent()]).toEqual([expect.anything(), []]);
  await fireEvent.changeText(screen.getByLabelText('Tax rate (inclusive)'), '8,');
  expect(screen.getByLabelText('Tax rate (inclusive)')).toHaveDisplayValue('8,');
  await enter('Tax rate (inclusive)', 0, '8,25');
  await fireEvent.press(await screen.findByText(/^Payer can help .* 3\.5% to their total/));
  await waitFor(() => expect(stored.context).toMatchObject({ requireTax: true, taxRate: 8.25, helpCoverFees: true }));
  await fireEvent.press(await checkbox(/sales tax/));
  // The answer to the save before had no helpCoverFees, so the form must keep its own value to
  // send true once more.
  await waitFor(() => expect(sent().at(-1)).toMatchObject({ context: { requireTax: false, helpCoverFees: true } }));
  expect(await checkbox(/transaction fees/)).toBeChecked();
});

test('quick edits all arrive, also across a change of tab, and no response touches the field under edit', async () => {
  const { service, stored } = await openPanel(REQUEST);
  // Keeps the first save unanswered, so the second amount, both changes of tab and the description
  // all happen while it is under way.
  const release = service.controls.hold({ operation });
  await enter(AMOUNT, 0, '30');
  await enter(AMOUNT, 1, '70');
  await fireEvent.press(screen.getByRole('tab', { name: 'Layout' }));
  await fireEvent.press(screen.getByRole('tab', { name: 'Request' }));
  await enter('Description for visitors (optional)', 0, '');
  // Without a blur this stays under edit. The stored third amount is therefore still 24000 at the
  // end, while the field keeps its "3" through all the responses.
  await fireEvent.changeText(nth(AMOUNT, 2), '3');
  await act(release);
  const options = [{ amount: 3000 }, { amount: 7000 }, { amount: 24_000 }];
  await waitFor(() => expect(stored.context).toMatchObject({ options, descriptionMessage: '' }));
  expect(amounts()).toEqual(['30', '70', '3']);
});

test('another provider brings its currency at once; refused, an amount being typed is saved as it shows', async () => {
  const { service, stored, toasts } = await openPanel(REQUEST);
  // The refusal arrives only on release. Until then the panel already shows the new provider and
  // its currency.
  const release = service.controls.hold({ operation });
  service.controls.refuse({ operation, message: 'No' });
  await pickProvider('Square', 'PayPal Japan', 'increment');
  // The stored numbers are the same as before. Yen have no minor unit, so 2500 now shows as 2500
  // and not as 25.
  await waitFor(() => expect(amounts()).toEqual(['2500', '6000', '24000']));
  expect(screen.queryByText(/cover transaction fees/)).toBeNull();
  // Under yen this text means 35. When the refusal brings Square back, the same text is parsed
  // again and means 3500, which the blur then saves.
  await fireEvent.changeText(nth(AMOUNT, 0), '35');
  await act(release);
  await provider('Square');
  expect([amounts(), toasts.length]).toEqual([['35', '60', '240'], 1]);
  await fireEvent(nth(AMOUNT, 0), 'blur');
  await waitFor(() => expect(stored.context?.options).toMatchObject([{ amount: 3500 }, {}, {}]));
});

test('Stripe has no tax, and its currency comes with the response, even a lost one', async () => {
  const { service, toasts } = await openPanel(REQUEST);
  // The answer to the save is lost, so the currency has to come from getLinks. That is held until
  // the disabled field has been seen.
  service.controls.loseResponse({ operation });
  const release = service.controls.hold({ operation: 'getLinks' });
  await pickProvider('Square', 'Stripe', 'decrement');
  await waitFor(() => expect(nth(AMOUNT, 0)).toBeDisabled());
  await act(release);
  expect(await screen.findAllByText('€')).toHaveLength(3);
  await screen.findByText(/3% to their total/);
  expect([screen.queryByRole('checkbox', { name: /sales tax/ }), toasts]).toEqual([null, []]);
});

test('without the list of providers yen are still yen, and the list can be loaded again', async () => {
  const { sent, stored } = await openPanel({
    ...TIP_IN_YEN,
    prepare: (service) => service.controls.refuse({ operation: 'getCommerceIntegrations', message: 'No' }),
  });
  const retry = await screen.findByRole('button', { name: 'Try Again' });
  // Goes out as 1234 and not as 123400, so the currency must be known without the provider list.
  await enter(AMOUNT, 1, '1234');
  // A tip link sends plain numbers as presetAmounts, where a request link sends options with
  // titles.
  const context = { presetAmounts: [750, 1234, 5000], allowCustomAmount: true, allowNote: true };
  await waitFor(() =>
    expect(sent('setCommercePayLinkContext')).toEqual([
      { id: stored.id, context: { ...context, descriptionMessage: '', successMessage: '' } },
    ]),
  );
  await fireEvent.press(retry);
  await provider('PayPal Japan');
});

test('an unhealthy provider is neither selected nor sent', async () => {
  const { stored } = await openPanel({ title: 'Fill up the van', tab: LinkConfig.commercePay });
  await provider('Select payment integration');
  // Changes something unrelated to the provider; this has to be saved although none is selected.
  await fireEvent.press(await checkbox(/include a message/));
  await waitFor(() => expect(stored.context?.allowNote).toBe(false));
});

test('the first provider, which was connected on the web, can be chosen after the return', async () => {
  let onWeb: ServiceIntegration[] = [];
  let connected: ServiceIntegration[] = [];
  await openPanel({
    ...REQUEST,
    prepare({ controls: { world } }) {
      const account = world.people.userByKey(musician)?.selectedAccount;
      if (account) onWeb = serviceIntegrationsOf({ world, account });
      // splice empties the service's own array in place and keeps the entries. Pushing them back
      // into that same array later is what connects the provider again; a new array would not
      // reach the service.
      connected = onWeb.splice(0);
    },
  });
  await screen.findByText(/^Add a payment provider on web/);
  onWeb.push(...connected);
  await returnToApp();
  expect(await provider('Square')).toBeOnTheScreen();
});
