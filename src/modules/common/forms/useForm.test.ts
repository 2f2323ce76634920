/*
 * Runs through the basic life of a form with two text fields: judging on blur, saving changes,
 * retrying on unmount and submitting. Saves stay open until `answer` settles them, so a test can
 * type or change the record in between. Whatever should be sent is read from the second argument
 * of `save`, the changes.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useForm } from './useForm';

type Profile = { title: string; bio: string };

/** A service that answers when told to. */
async function profileForm({ autosave = true } = {}) {
  const answers: ((worked: boolean) => void)[] = [];
  const save = jest.fn(
    (_values: Profile, _changes: Partial<Profile>) => new Promise<boolean>((answer) => answers.push(answer)),
  );
  const validate = ({ title }: Profile) => (title.length > 5 ? { title: 'too long' } : {});
  const hook = await renderHook((saved: Profile) => useForm({ saved, validate, save, autosave }), {
    initialProps: { title: 'old', bio: '' },
  });
  const type = (name: keyof Profile, text: string) => act(() => hook.result.current.text(name).onChange(text));
  const leave = (name: keyof Profile) => act(() => hook.result.current.text(name).onBlur());
  // Settles the oldest open save, and does nothing if none is open.
  const answer = (worked: boolean) => act(async () => answers.shift()?.(worked));
  const sent = () => save.mock.calls.map(([, changes]) => changes);
  return { ...hook, type, leave, answer, sent };
}

it('judges a field when it is left, and sends only valid changes', async () => {
  const { result, type, leave, sent } = await profileForm();
  await type('title', 'far too long');
  expect(result.current.text('title').isInvalid).toBe(false);
  await leave('title');
  expect(result.current.text('title')).toMatchObject({ value: 'far too long', invalidMessage: 'too long' });
  await type('title', 'new');
  await leave('title');
  // Leaving an untouched field adds no save.
  await leave('bio');
  expect(sent()).toEqual([{ title: 'new' }]);
});

it('keeps what is being typed while the service answers and other fields change', async () => {
  const { result, type, leave, answer, rerender, sent } = await profileForm();
  await type('title', 'one');
  await leave('title');
  // This is the record's first value again, but a change all the same, since 'one' is being
  // stored. Taking it for unchanged would lose it to the rerender below.
  await type('title', 'old');
  await rerender({ title: 'one', bio: 'from elsewhere' });
  await answer(true);
  expect(result.current.values).toEqual({ title: 'old', bio: 'from elsewhere' });
  await leave('title');
  expect(sent()).toEqual([{ title: 'one' }, { title: 'old' }]);
});

it('tries a failed change again when the form goes away', async () => {
  const { type, leave, answer, unmount, sent } = await profileForm();
  await type('title', 'new');
  await leave('title');
  await answer(false);
  // The failed change isn't waiting for a blur any more, so the unmount itself has to send it
  // again.
  await unmount();
  expect(sent()).toEqual([{ title: 'new' }, { title: 'new' }]);
});

it('shows every message after a refused submit', async () => {
  const { result, type, sent } = await profileForm({ autosave: false });
  await type('title', 'far too long');
  await act(() => result.current.submit());
  expect(result.current.message('title')).toBe('too long');
  expect(sent()).toEqual([]);
});
