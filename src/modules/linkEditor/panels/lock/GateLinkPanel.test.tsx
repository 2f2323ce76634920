/*
 * Drives the lock tab of a rendered editor and compares what the screen shows with what reaches
 * the service. `stored` is the service's side of the link: tests read saved locks from it, or
 * replace its gate to play a change made on the web. `controls` makes requests fail, wait or lose
 * their response, and has to be set up before the action that sends them. There is no save button,
 * so writes follow from leaving the code, collapsing a row, pressing a checkbox or closing the
 * editor.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { LinkConfig } from '@/modules/links/shared/constants';
import { goBack } from '@test/renderApp';
import { musician, openEditor, type EditorOptions } from '@test/renderEditor';
import { returnToApp } from '@test/returnToApp';
import { enter, press } from '@test/userActions';

const operation = 'setLinkGatingRule';
const UNLOCKED = 'How a mug is made';
const LOCKED = 'Price list for shops';
const UNSAVED = 'Your changes haven’t been saved.';

async function openLocks(options: EditorOptions) {
  const editor = await openEditor({ ...options, tab: LinkConfig.gatedLink });
  await screen.findByText('Link locked with:');
  const { controls } = editor.service;
  // A function, so that a call sees what has been sent up to then. The bodies are searched as
  // text, wherever the event name sits in them, and those without one add nothing.
  const events = () =>
    controls
      .sent({ operation: 'POST /sink/ingress' })
      .flatMap(({ body }) => JSON.stringify(body).match(/Lock - \w+/) ?? []);
  return { ...editor, controls, events, writes: () => controls.sent({ operation }) };
}

const checkbox = (name: string) => screen.getByRole('checkbox', { name: new RegExp(`^${name}`) });
/**
 * Matches the beginning only, since the header's name gains the state once the lock is checked, as
 * in "Code, Active".
 */
const pressCodeHeader = () => press(/^Code/);
/**
 * The index counts from 0 and the label from 1: box(0) is "Code, digit 1".
 */
const box = (index: number) => screen.getByLabelText(`Code, digit ${index + 1}`);
const shownCode = () => [0, 1, 2, 3].map((index) => box(index).props.value).join('');

/** Each digit moves the focus to the next box, and the last one is left, as with the keyboard’s "done". */
async function typeCode(code: string) {
  for (const [index, digit] of code.split('').entries()) {
    await fireEvent.changeText(box(index), digit);
    // Blur and focus share one act, so the timer started by the blur can't fire before the next
    // box's focus cancels it. After the fourth digit no focus follows, and the code counts as
    // left.
    await act(() => {
      box(index).props.onBlur();
      if (index < 3) box(index + 1).props.onFocus();
    });
  }
}

test('a first code is saved once it is complete, with the explanation typed before it', async () => {
  const { controls, stored, toasts, events, writes } = await openLocks({ title: UNLOCKED });
  await pressCodeHeader();
  await enter('Description', 'For friends');
  // The "-" is no digit, so the third box stays empty: the boxes read "124" together, and an
  // incomplete code isn't sent.
  await typeCode('12-4');
  expect([shownCode(), writes()]).toEqual(['124', []]);

  controls.refuse({ operation, message: 'No' });
  // The fourth box still holds the 4, so these three digits complete 1234. The focus ends in that
  // box, which is why it takes a separate blur to send the code.
  await typeCode('123');
  await fireEvent(box(3), 'blur');
  expect(await screen.findByText(UNSAVED)).toBeTruthy();
  expect([toasts.length, shownCode()]).toEqual([1, '1234']);
  // The state text in the header is hidden from screen readers, so the query has to include hidden
  // elements.
  expect(screen.getByText('Set up', { includeHiddenElements: true })).toBeTruthy();

  // The refused code is still in the boxes, and leaving them again sends it a second time. That
  // makes two writes but one event, since the event belongs to a lock that was saved.
  await fireEvent(box(3), 'blur');
  await waitFor(() => expect(events()).toEqual(['Lock - Passcode']));
  expect(stored.gate).toMatchObject({ activeOrder: ['passcode'], passcode: { code: '1234', message: 'For friends' } });
  expect(writes()).toHaveLength(2);
});

test('a code under edit is neither saved nor called active, until its row is collapsed', async () => {
  const { stored, writes } = await openLocks({ title: LOCKED });
  await pressCodeHeader();
  // Turns the stored 2846 into 9546, which is complete, but the focus has moved on to the third
  // box, so the code isn't left and nothing is sent.
  await typeCode('95');
  // Coming back to the app must not replace the digits under edit with the stored ones.
  await returnToApp();
  await fireEvent.changeText(box(3), '');
  await fireEvent(box(3), 'blur');
  expect(screen.getByText('Please supply a 4 digit code')).toBeTruthy();
  await fireEvent(box(3), 'focus');
  await fireEvent.changeText(box(3), '9');
  // The boxes now hold 9549, while the text still names the stored code.
  expect([screen.getByText('Code 2846 active'), writes()]).toEqual([expect.anything(), []]);

  await pressCodeHeader();
  await waitFor(() => expect(stored.gate.passcode).toEqual({ code: '9549', message: 'Ask me for the code' }));
});

test('leaving the tab with half a code says that it is incomplete, and the stored one stays', async () => {
  const { stored, toasts, writes } = await openLocks({ title: LOCKED });
  await pressCodeHeader();
  // No blur is fired after this, so the message has to come from leaving the tab.
  await fireEvent.changeText(box(3), '');
  await press('Thumbnail', 'tab');
  expect(toasts).toMatchObject([{ type: 'error', message: 'Please supply a 4 digit code' }]);
  expect([stored.gate.passcode?.code, writes()]).toEqual(['2846', []]);
});

test('a lock that fails while the editor closes is sent again, with its explanation', async () => {
  const { controls, stored, toasts, events, writes } = await openLocks({ title: UNLOCKED });
  await pressCodeHeader();
  // The first write hangs until it is released and then fails. The explanation is typed and the
  // editor closed in between, so the second attempt has to carry the explanation as well as the
  // code.
  controls.hold({ operation });
  controls.refuse({ operation, status: 503 });
  await typeCode('4711');
  await waitFor(() => expect(writes()).toHaveLength(1));
  await enter('Description', 'For friends');
  await goBack();
  await act(async () => controls.release());
  await waitFor(() => expect(events()).toEqual(['Lock - Passcode']));
  expect(stored.gate.passcode).toEqual({ code: '4711', message: 'For friends' });
  expect(toasts).not.toContainEqual(expect.objectContaining({ title: UNSAVED }));
});

test('a lock that can’t be saved, though it is complete, is reported when the editor closes', async () => {
  const { controls, toasts, writes } = await openLocks({ title: UNLOCKED });
  await pressCodeHeader();
  // Two refusals cover the write for the finished code and the one made on closing.
  controls.refuse({ operation, status: 503, times: 2 });
  await typeCode('4711');
  await waitFor(() => expect(toasts).toHaveLength(1));
  await enter('Description', 'For friends');
  await goBack();
  const losses = () => toasts.filter(({ title }) => title === UNSAVED);
  // The code is complete, so there is no missing digit to name as the reason.
  await waitFor(() => expect(losses()).toMatchObject([{ message: undefined }]));
  expect(writes()).toHaveLength(2);
});

test('an unchecked lock is deleted, and set as it was if it is checked again', async () => {
  const { stored, events } = await openLocks({ user: musician, title: 'The after-hours session' });
  await pressCodeHeader();
  await typeCode('2846');
  await waitFor(() => expect(events()).toEqual(['Lock - Passcode']));
  // Kept from before the uncheck, which removes both rules from the stored gate.
  const { passcode, age } = stored.gate;
  expect([passcode, age]).toMatchObject([{ code: '2846' }, { minAge: 18, message: 'Rude words ahead' }]);

  for (const name of ['Code', 'Date of Birth']) await fireEvent.press(checkbox(name));
  await waitFor(() => expect([stored.gate.passcode, stored.gate.age]).toEqual([undefined, undefined]));
  // Checked in reverse, because a lock that is switched on goes to the end of the order: age first
  // and code second give ['age', 'passcode'].
  for (const name of ['Date of Birth', 'Code']) await fireEvent.press(checkbox(name));
  await waitFor(() => expect(stored.gate).toMatchObject({ activeOrder: ['age', 'passcode'], passcode, age }));
  expect(shownCode()).toBe('2846');
});

test('a change that builds on a refused one doesn’t save it after all', async () => {
  const { controls, stored, toasts } = await openLocks({ title: LOCKED });
  // Both presses happen while the first write is held, so the second change starts from a gate
  // without the code. Were it sent after the refusal, it would delete the code all the same, so it
  // has to be dropped too, with a single message for both.
  controls.hold({ operation });
  controls.refuse({ operation, message: 'No' });
  await fireEvent.press(checkbox('Code'));
  await fireEvent.press(checkbox('Sensitive Content'));
  await act(async () => controls.release());
  await waitFor(() => expect(checkbox('Code')).toBeChecked());
  expect(checkbox('Sensitive Content')).not.toBeChecked();
  expect([stored.gate.activeOrder, toasts.length]).toEqual([['passcode'], 1]);
});

test('a lock whose response is lost counts as saved', async () => {
  const { controls, toasts, events } = await openLocks({ title: UNLOCKED });
  // The lock is stored although no answer arrives, so the event is expected and an error is not.
  controls.loseResponse({ operation });
  await pressCodeHeader();
  await typeCode('1234');
  await waitFor(() => expect([events(), toasts]).toEqual([['Lock - Passcode'], []]));
});

test('a lock that was set on the web stays when another one is set here', async () => {
  const { stored, controls } = await openLocks({ title: UNLOCKED });
  const passcode = { code: '1234', message: null };
  stored.gate = { ...stored.gate, activeOrder: ['passcode'], passcode };
  // The fresh links arrive late, so the press meets a gate that doesn't have the code yet. As a
  // write replaces the whole gate, sending that old state would delete the lock set on the web.
  controls.delay({ operation: 'getLinks', milliseconds: 300 });
  await returnToApp();
  await fireEvent.press(checkbox('Sensitive Content'));
  await waitFor(() => expect(stored.gate).toMatchObject({ activeOrder: ['passcode', 'sensitiveContent'], passcode }));
  await waitFor(() => expect(checkbox('Code')).toBeChecked());
});

test('a lock that was unchecked here and set anew on the web shows its new code', async () => {
  const { stored } = await openLocks({ title: LOCKED });
  await fireEvent.press(checkbox('Code'));
  await waitFor(() => expect(stored.gate.passcode).toBeUndefined());
  // The row can bring back its former code 2846 when it is checked again, but a code that comes
  // from the service has to win over it.
  stored.gate = { ...stored.gate, activeOrder: ['passcode'], passcode: { code: '1111', message: null } };
  await returnToApp();
  await waitFor(() => expect(checkbox('Code')).toBeChecked());
  await pressCodeHeader();
  expect([shownCode(), stored.gate.passcode?.code]).toEqual(['1111', '1111']);
});

test('an enforced lock can be neither switched off nor opened', async () => {
  await openLocks({ user: musician, title: 'The uncut video' });
  // The checkbox and the header are separate controls, so both have to be disabled.
  expect(checkbox('Sensitive Content')).toBeDisabled();
  expect(screen.getByRole('button', { name: 'Sensitive Content, Active' })).toBeDisabled();
});
