/*
 * Pins down when a form validates, what it sends, and what it shows while saves are open, accepted
 * or refused. `renderForm` returns the steps of a user, with `respond` to settle held saves and
 * `setRecord` to play the record changing. Most cases interleave these three, so their order is
 * the point of the test. Two differences run through it: typed text is kept when a save fails
 * whereas a committed choice rolls back, and saves go one after another unless the form says that
 * the save has a queue of its own.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { heldSave } from '@test/heldSave';
import { reconnect } from '@test/reconnect';
import type { FormOptions, SaveResult } from './formOptions';
import type { FormMessages } from './messages';
import { useForm } from './useForm';

type Profile = { title: string; bio: string | null; rows: { label: string }[] };

const unsaved = 'Your changes haven’t been saved.';

const stored: Profile = { title: 'old', bio: null, rows: [{ label: 'first' }] };

/**
 * Messages are keyed by path: rows labelled 'first' and '' give 'required' under `rows.1.label`.
 * Titles may have five characters, so 'newer' just passes.
 */
const validate = ({ title, rows }: Profile): FormMessages<Profile> => ({
  title: title.length > 5 ? 'too long' : undefined,
  ...Object.fromEntries(rows.flatMap(({ label }, at) => (label ? [] : [[`rows.${at}.label`, 'required']]))),
});

async function renderForm(options: Partial<FormOptions<Profile>> = {}) {
  // The arguments of a save are all values, the changes among them, and a flag that is true when a
  // failed change is sent again by itself.
  const { save, respond } = heldSave<[Profile, Partial<Profile>, boolean], SaveResult<Profile>>();
  const { result, rerender, unmount } = await renderHook(
    (saved: Profile) => useForm({ saved, validate, save, ...options }),
    { initialProps: stored },
  );
  const form = () => result.current;
  const type = (name: 'title' | 'bio', text: string) => act(() => form().text(name).onChange(text));
  const blur = (name: 'title' | 'bio') => act(() => form().text(name).onBlur());
  // Typing and then leaving is what makes a text ready to be saved; `type` alone leaves it under
  // edit.
  const enter = async (name: 'title' | 'bio', text: string) => {
    await type(name, text);
    await blur(name);
  };
  const choose = (name: 'title' | 'bio', text: string) => act(() => form().commit(name, text));
  const submits: Promise<boolean>[] = [];
  // The promise is stored and not returned, because `act` would wait for it, and it may end only
  // after a later `respond`.
  const submit = () => act(() => void submits.push(form().submit()));
  // Starts from `stored` each time, so `setRecord({})` puts the old record back.
  const setRecord = (changes: Partial<Profile>) => rerender({ ...stored, ...changes });
  const sent = () => save.mock.calls.map(([, changes]) => changes);
  return { form, type, blur, enter, choose, submit, submits, setRecord, unmount, save, respond, sent };
}

describe('validation', () => {
  it('runs on blur, not at each keystroke', async () => {
    const counted = jest.fn(validate);
    const { form, type, blur } = await renderForm({ validate: counted });
    await type('title', 'far too long');
    expect(counted).not.toHaveBeenCalled();
    await blur('title');
    expect(form().text('title')).toMatchObject({ value: 'far too long', isInvalid: true, invalidMessage: 'too long' });
  });

  it('follows the typing where a form asks for that', async () => {
    const { form, type } = await renderForm({ validateOnChange: true });
    await type('title', 'far too long');
    expect(form().message('title')).toBe('too long');
    await type('title', 'fine');
    expect(form().message('title')).toBeUndefined();
  });

  it('holds back only the invalid one of fields that stand alone', async () => {
    const { enter, sent, save, unmount } = await renderForm({ autosave: 'field' });
    await enter('title', 'far too long');
    await enter('bio', 'hello');
    await unmount();
    expect(sent()).toEqual([{ bio: 'hello' }]);
    // The save of one field gets the stored title among its values, not the invalid text on the
    // screen.
    expect(save.mock.calls[0]?.[0].title).toBe('old');
  });

  it('shows what holds a whole form back, and saves all of it once that is fixed', async () => {
    const { form, enter, sent } = await renderForm({ autosave: 'form' });
    // `set` changes the value without saving, as typing does; `commit` below also saves.
    await act(() => form().set('rows', [{ label: '' }]));
    await enter('bio', 'hello');
    expect([sent(), form().message('rows.0.label')]).toEqual([[], 'required']);
    await act(() => form().commit('rows', []));
    expect(sent()).toEqual([{ bio: 'hello', rows: [] }]);
  });

  it('keeps a message with its row when rows go or move', async () => {
    const { form } = await renderForm();
    // Both `visited` and `fresh` lack a label, but only the row that was left may show it. The
    // message goes with that row from place 1 to place 0, and isn't passed on to `fresh` when that
    // takes place 0.
    const [kept, visited, fresh] = [{ label: 'kept' }, { label: '' }, { label: '' }];
    const messages = () => [0, 1, 2].map((at) => form().message(`rows.${at}.label`));
    await act(() => form().set('rows', [kept, visited, fresh]));
    await act(() => form().field('rows.1.label').onBlur());
    await act(() => form().set('rows', [visited, kept, fresh]));
    expect(messages()).toEqual(['required', undefined, undefined]);
    await act(() => form().set('rows', [fresh, kept]));
    expect(messages()).toEqual([undefined, undefined, undefined]);
  });
});

describe('autosave', () => {
  it('shows null as empty, and takes neither that nor an equal list for a change', async () => {
    const { form, type, enter, sent } = await renderForm({ autosave: 'field' });
    expect(form().text('bio').value).toBe('');
    // Back to empty by way of 'x': the field then holds '' where the record holds null.
    await type('bio', 'x');
    await enter('bio', '');
    await act(() => form().commit('rows', [{ label: 'first' }]));
    expect([form().isChanged, sent()]).toEqual([false, []]);
  });

  it('saves in turn, skips a replaced value, and leaves out what is still being typed', async () => {
    const { form, enter, type, respond, sent } = await renderForm({ autosave: 'field' });
    await enter('title', 'one');
    await enter('title', 'two');
    // Equal to the record, yet it must be sent, since 'one' is on its way and would otherwise
    // stay. 'two' is replaced while it waits and isn't sent at all.
    await enter('title', 'old');
    await type('bio', 'half a sent');
    expect(sent()).toEqual([{ title: 'one' }]);
    expect([form().isSaving('title'), form().isSaving('bio')]).toEqual([true, false]);
    await respond(true);
    await respond(true);
    expect([sent(), form().isSaving()]).toEqual([[{ title: 'one' }, { title: 'old' }], false]);
  });

  it('sends the waiting changes of a whole form together', async () => {
    const { enter, respond, sent } = await renderForm({ autosave: 'form' });
    await enter('title', 'one');
    await enter('title', 'two');
    await enter('bio', 'hello');
    await respond(true);
    // Two requests for three entries: 'two' and 'hello' both waited behind 'one'.
    expect(sent()).toEqual([{ title: 'one' }, { title: 'two', bio: 'hello' }]);
  });

  it('never overwrites text under edit', async () => {
    const { form, enter, type, respond, setRecord } = await renderForm({ autosave: 'field' });
    await enter('title', 'one');
    // The text equals the record's first value, so a form that merely compared the two would take
    // it for untouched and show 'one'.
    await type('title', 'old');
    await setRecord({ title: 'one', bio: 'from elsewhere' });
    await respond(true);
    expect(form().values).toMatchObject({ title: 'old', bio: 'from elsewhere' });
  });

  it('saves on unmount what no blur has saved, and nothing twice', async () => {
    const { enter, type, unmount, respond, sent } = await renderForm({ autosave: 'field' });
    await enter('title', 'new');
    await type('bio', 'hello');
    // The title's save is still open here. 'hello' follows it, and 'new' isn't sent a second time.
    await unmount();
    await respond(true);
    await respond(true);
    expect(sent()).toEqual([{ title: 'new' }, { bio: 'hello' }]);
  });

  it('rolls a refused choice back, and keeps it out of the save that waited behind it', async () => {
    const { form, choose, respond, setRecord, save } = await renderForm({ autosave: 'form' });
    await choose('title', 'new');
    // The record already shows the choice before the service has answered, as an optimistic update
    // does.
    await setRecord({ title: 'new' });
    await choose('bio', 'hello');
    await respond(false);
    // The record still says 'new' at this moment, so the form can't take the title from there; it
    // has to know that this value was refused.
    expect(save.mock.lastCall?.[0]).toMatchObject({ title: 'old', bio: 'hello' });
    await setRecord({ title: 'old' });
    expect(form().values).toMatchObject({ title: 'old', bio: 'hello' });
  });

  it('holds back a waiting change that a refusal has made invalid', async () => {
    // A bio needs a title other than 'old'. 'hello' is valid while 'new' is on its way, and no
    // longer once that has been refused. So the check must be repeated just before a waiting
    // change is sent.
    const needsTitle = ({ title, bio }: Profile) => (bio && title === 'old' ? { title: 'needed' } : {});
    const { form, choose, respond, sent } = await renderForm({ autosave: 'form', validate: needsTitle });
    await choose('title', 'new');
    await choose('bio', 'hello');
    await respond(false);
    expect([sent(), form().values.bio, form().message('title')]).toEqual([[{ title: 'new' }], 'hello', 'needed']);
  });

  // Uses `set`, so the label counts as typed text and stays after a failure. A `commit` would make
  // it a choice.
  const typeRow = (form: () => { set: (name: 'rows', rows: Profile['rows']) => void }, label: string) =>
    act(() => form().set('rows', [{ label: 'first' }, { label }]));

  it('keeps a refused text with a message, and sends it again when its field is left', async () => {
    const { form, enter, blur, respond, sent } = await renderForm({ autosave: 'form' });
    await typeRow(form, 'second');
    await act(() => form().field('rows.1.label').onBlur());
    await respond(false);
    expect(form().values.rows).toHaveLength(2);
    // The whole list was refused, but just the row whose text had changed gets the message.
    expect([0, 1].map((at) => form().message(`rows.${at}.label`))).toEqual([undefined, unsaved]);

    // It may be what the service refuses, so it doesn't hold up the others.
    await enter('bio', 'hello');
    await respond(true);
    await act(() => form().field('rows.1.label').onBlur());
    await respond(true);
    // The bio is stored by now, so this blur sends nothing more.
    await blur('bio');
    const rows = [{ label: 'first' }, { label: 'second' }];
    expect([sent(), form().message('rows.1.label')]).toEqual([[{ rows }, { bio: 'hello' }, { rows }], undefined]);
  });

  it('sends an unanswered text again when the connection returns and on unmount, and then says that it is lost', async () => {
    const onInputLost = jest.fn();
    const { enter, respond, setRecord, unmount, save } = await renderForm({ autosave: 'field', onInputLost });
    await enter('title', 'new');
    // The optimistic value and its rollback are no news from elsewhere.
    await setRecord({ title: 'new' });
    await respond(false);
    // The rollback brings the old title back into the record. Taken for a newer one, it would end
    // the retries and discard the text.
    await setRecord({});
    await reconnect();
    await waitFor(() => expect(save).toHaveBeenCalledTimes(2));
    await respond(false);
    await unmount();
    // The unmount has started one more try, so the text isn't lost until that fails too.
    expect(onInputLost).not.toHaveBeenCalled();
    await respond(false);
    // Drops the values and keeps the changes and the flag, which is false for the first try alone.
    expect(save.mock.calls.map(([, ...request]) => request)).toEqual([
      [{ title: 'new' }, false],
      [{ title: 'new' }, true],
      [{ title: 'new' }, true],
    ]);
    expect(onInputLost.mock.calls).toEqual([[undefined]]);
  });

  it('lets a failed text go, and says so, once its record holds a newer one', async () => {
    const onInputLost = jest.fn();
    const { form, enter, respond, setRecord, unmount, sent } = await renderForm({ autosave: 'field', onInputLost });
    await enter('title', 'new');
    await respond(false);
    await setRecord({ title: 'newer' });
    // The callback gets undefined, as the service gave no reason. It comes once: neither the
    // reconnection nor the unmount below tries or reports again.
    expect([form().text('title').value, onInputLost.mock.calls]).toEqual(['newer', [[undefined]]]);
    await reconnect();
    await unmount();
    expect([sent().length, onInputLost.mock.calls.length]).toEqual([1, 1]);
  });

  it('lets a text go if a newer one was stored elsewhere while it was being saved', async () => {
    const onInputLost = jest.fn();
    const { form, enter, respond, setRecord } = await renderForm({ autosave: 'field', onInputLost });
    await enter('title', 'new');
    // Neither the old title nor the one being saved, so it must come from elsewhere. Whether the
    // typed text is lost is decided when its save fails.
    await setRecord({ title: 'newer' });
    await respond(false);
    expect([form().text('title').value, onInputLost.mock.calls]).toEqual(['newer', [[undefined]]]);
  });

  it.each([
    [false, [{ title: 'new' }, { bio: 'typed' }], [['taken']]],
    [true, [{ title: 'new' }], []],
  ])('after unmount saves what was typed and says what is lost, unless the record is gone (%s)', async (...row) => {
    const [isObsolete, changes, losses] = row;
    const onInputLost = jest.fn();
    const options = { autosave: 'field', hasOwnQueue: true, isObsolete: () => isObsolete, onInputLost } as const;
    const { enter, type, respond, unmount, sent } = await renderForm(options);
    await enter('title', 'new');
    await type('bio', 'typed');
    await unmount();
    await respond({ messages: { title: 'taken' } });
    // With an obsolete record there is no second save to settle.
    if (!isObsolete) await respond(true);
    expect([sent(), onInputLost.mock.calls]).toEqual([changes, losses]);
  });

  it('keeps the text in a row when another one is removed meanwhile, and both saves fail', async () => {
    const { form, respond } = await renderForm({ autosave: 'form', hasOwnQueue: true });
    await typeRow(form, 'typed');
    await act(() => form().field('rows.1.label').onBlur());
    // Both saves are open now, one with two rows and one with the second row alone. The text has
    // moved from place 1 to place 0, and its message has to follow.
    await act(() => form().commit('rows', [{ label: 'typed' }]));
    await respond(false);
    await respond(false);
    expect([form().values.rows, form().message('rows.0.label')]).toEqual([[{ label: 'typed' }], unsaved]);
  });

  it('keeps a text with what the service objects to, and doesn’t try it again by itself', async () => {
    const { form, enter, respond, sent } = await renderForm({ autosave: 'field' });
    await enter('title', 'new');
    await respond({ messages: { title: 'taken' } });
    await enter('bio', 'hello');
    await respond(false);
    await reconnect();
    // The reconnection sends the bio again, whose save failed without a reason. The title has an
    // objection, and sending the same text again wouldn't answer it.
    await waitFor(() => expect(sent()).toEqual([{ title: 'new' }, { bio: 'hello' }, { bio: 'hello' }]));
    expect(form().text('title')).toMatchObject({ value: 'new', invalidMessage: 'taken' });
  });

  it('shows no objection to a text that a later save has replaced', async () => {
    const { form, enter, respond } = await renderForm({ autosave: 'field', hasOwnQueue: true });
    await enter('title', 'new');
    await enter('title', 'newer');
    await respond({ messages: { title: 'taken' } });
    await respond(true);
    // The objection was to 'new', which the field no longer shows.
    expect(form().text('title')).toMatchObject({ value: 'newer', invalidMessage: undefined });
  });

  it('counts a refused save as no failure if a later one has stored its fields', async () => {
    const { choose, enter, submit, submits, respond } = await renderForm({ autosave: 'form', hasOwnQueue: true });
    await enter('title', 'new');
    await choose('bio', 'hello');
    await submit();
    // Refuses the save of the title. The one after it covers the whole form, title included, so
    // nothing is missing in the end and the submit succeeds.
    await respond(false);
    await respond(true);
    expect(await submits[0]).toBe(true);
  });
});

describe('after a success', () => {
  type Step = SaveResult<Profile> | { record: string };

  // Each row lists steps, which are answers or new records, and the title shown after each. In the
  // third the record turns to 'new' first, but 'New ' stays until the answer confirms the save;
  // only then is 'new' known to be its stored form.
  it.each<[string, Step[], string[]]>([
    ['the record follows late', [true, { record: 'New ' }, { record: 'other' }], ['New ', 'New ', 'other']],
    ['the service normalises it', [true, { record: 'new' }], ['New ', 'new']],
    ['it is normalised before the response', [{ record: 'new' }, true], ['New ', 'new']],
    ['it is normalised back to the old value', [{ record: 'New ' }, { record: 'old' }, true], ['New ', 'New ', 'old']],
    ['the record never changes', [true, { record: 'old' }], ['New ', 'New ']],
    ['only the save knows what was stored', [{ stored: { title: 'old' } }, { record: 'other' }], ['old', 'other']],
  ])('shows the right value when %s', async (_, steps, expected) => {
    const { form, enter, blur, respond, setRecord, sent } = await renderForm({ autosave: 'field' });
    await enter('title', 'New ');
    const shown = [];
    for (const step of steps) {
      // An object with `stored` is an answer too, so the key decides and not the type.
      await (typeof step === 'object' && 'record' in step ? setRecord({ title: step.record }) : respond(step));
      shown.push(form().values.title);
    }
    // The shown value counts as stored, however it was normalised, so another blur must not send
    // it again.
    await blur('title');
    expect([shown, sent().length]).toEqual([expected, 1]);
  });

  it('isn’t set back by the late refetch of an earlier save', async () => {
    const { form, enter, respond, setRecord } = await renderForm({ autosave: 'field' });
    await enter('title', 'one');
    await respond(true);
    await enter('title', 'two');
    await respond(true);
    // The refetch belongs to the first save and arrives after the second has succeeded. 'one' is
    // thus older than what is shown.
    await setRecord({ title: 'one' });
    expect(form().values.title).toBe('two');
  });
});

describe('submit', () => {
  it('saves once and succeeds once when it is tapped twice', async () => {
    const { enter, submit, submits, respond, sent } = await renderForm();
    await enter('title', 'new');
    await submit();
    await submit();
    await respond(true);
    // Both taps share one request, and the first resolves to false. A screen that closes on true
    // therefore closes once.
    expect([await Promise.all(submits), sent()]).toEqual([[false, true], [{ title: 'new' }]]);
  });

  it('doesn’t let a screen close over what was typed during the request', async () => {
    const { type, submit, submits, respond } = await renderForm();
    await type('title', 'new');
    await submit();
    await type('bio', 'hello');
    await respond(true);
    // The save itself worked, but 'hello' isn't stored. True would let the screen close and drop
    // it.
    expect(await submits[0]).toBe(false);
  });

  it('waits for the save that a blur has just started', async () => {
    const { enter, submit, submits, respond, sent } = await renderForm({ autosave: 'field' });
    await enter('title', 'new');
    await submit();
    await respond(false);
    // The submit takes over the result of the open save, failure included, and doesn't send the
    // title again.
    expect([await submits[0], sent().length]).toEqual([false, 1]);
  });

  it('shows every message of an invalid form, and sends nothing, not even on unmount', async () => {
    const { form, type, submit, submits, unmount, sent } = await renderForm();
    await type('title', 'far too long');
    await submit();
    expect([await submits[0], form().message('title'), form().isValid]).toEqual([false, 'too long', false]);
    // Valid again, so it isn't the message that keeps the unmount from saving: without autosave
    // only a submit sends.
    await type('title', 'new');
    await unmount();
    expect(sent()).toEqual([]);
  });

  it('keeps what was entered after a refusal, for another try, whatever the record holds by then', async () => {
    const { form, type, submit, respond, setRecord, sent } = await renderForm();
    await type('title', 'new');
    await submit();
    await respond(false);
    await setRecord({ title: 'newer' });
    // With autosave a newer record replaces a failed text. Here the entry stays until the user
    // submits again.
    expect([form().values.title, form().isChanged]).toEqual(['new', true]);
    await submit();
    expect(sent()).toEqual([{ title: 'new' }, { title: 'new' }]);
  });

  it.each([
    [false, 0],
    [true, 1],
  ])('of an unchanged form with isNew %s saves %i times', async (isNew, count) => {
    const save = jest.fn(async () => true);
    const { submit, submits } = await renderForm({ isNew, save });
    await submit();
    await submit();
    // A new form has to be stored even if nothing was changed, but once: the second submit finds
    // it saved and succeeds without a request.
    expect([await Promise.all(submits), save.mock.calls.length]).toEqual([[true, true], count]);
  });

  it('of an unchanged new form fails with its save', async () => {
    const { submit, submits } = await renderForm({ isNew: true, save: async () => false });
    await submit();
    expect(await submits[0]).toBe(false);
  });
});

describe('a form that saves as a whole', () => {
  it('stores its defaults at the first blur, and only then', async () => {
    const { blur, respond, save } = await renderForm({ autosave: 'form', isNew: true });
    // Nothing was changed, but the record doesn't exist yet, so leaving a field is enough to store
    // the defaults. The later blurs, during that save and after it, add none.
    await blur('title');
    await blur('bio');
    await respond(true);
    await blur('title');
    expect(save.mock.calls.map(([values]) => values)).toEqual([stored]);

    // Opening and closing a new form without touching a field must not create anything.
    const untouched = await renderForm({ autosave: 'form', isNew: true });
    await untouched.unmount();
    expect(untouched.sent()).toEqual([]);
  });

  it('with a queue of its own, shows what the later save stored although the earlier one was refused', async () => {
    const { form, choose, respond, save } = await renderForm({ autosave: 'form', hasOwnQueue: true });
    await choose('title', 'new');
    await choose('bio', 'hello');
    await respond(false);
    // The first save has been refused, but the second is open and carries the same title, so 'new'
    // is still sent along with 'hi'.
    await choose('bio', 'hi');
    await respond(true);
    await respond(false);
    expect(save.mock.calls.map(([{ title, bio }]) => [title, bio])).toEqual([
      ['new', null],
      ['new', 'hello'],
      ['new', 'hi'],
    ]);
    // The second save stored 'new' and 'hello'. When the third is refused, the bio returns to that
    // 'hello' and not to the record's null.
    expect(form().values).toMatchObject({ title: 'new', bio: 'hello' });
  });
});
