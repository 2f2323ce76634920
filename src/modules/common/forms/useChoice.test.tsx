/*
 * Checks how a single self-saving choice is shown, queued and rolled back. Saves stay open until
 * `respond` settles them, so choices can pile up behind one on its way, and `rerender` plays the
 * record changing underneath.
 */
import { act, renderHook } from '@testing-library/react-native';
import { heldSave } from '@test/heldSave';
import { useChoice } from './useChoice';

async function renderChoice(hasOwnQueue = false) {
  const { save, respond } = heldSave<[number, string], boolean>();
  const { result, rerender } = await renderHook(
    ({ id, saved }: { id: number; saved: string }) =>
      useChoice({ recordId: id, saved, hasOwnQueue, save: (value) => save(id, value) }),
    { initialProps: { id: 1, saved: 'a' } },
  );
  const choose = async (...values: string[]) => {
    for (const value of values) await act(() => result.current.choose(value));
  };
  // Joins record and value: '1b' is choice 'b' saved for record 1.
  const sent = () => save.mock.calls.map((call) => call.join(''));
  return { shown: () => result.current.value, choose, respond, rerender, sent };
}

it('shows each choice at once, stores the last, and skips what is stored already', async () => {
  const { shown, choose, respond, sent } = await renderChoice();
  // 'a' is stored already, 'b' goes out, and 'c' gives way to 'a' while waiting. That 'a' is sent
  // after all, because the service holds 'b' by then.
  await choose('a', 'b', 'c', 'a');
  expect([shown(), sent()]).toEqual(['a', ['1b']]);
  await respond(true);
  await choose('c', 'a');
  await respond(true);
  expect([shown(), sent()]).toEqual(['a', ['1b', '1a']]);
});

it('returns to the last accepted choice, but not while a newer one is on its way', async () => {
  const { shown, choose, respond } = await renderChoice();
  await choose('b');
  await respond(true);
  await choose('c', 'd');
  await respond(false);
  expect(shown()).toBe('d');
  await respond(false);
  // Not 'a', although the record still says so: 'b' was accepted.
  expect(shown()).toBe('b');
});

it('sends a return to the old value after a failure, which may have been only a lost response', async () => {
  const { choose, respond, rerender, sent } = await renderChoice();
  await choose('b', 'a');
  // The record shows 'b' while its save is open. After the failure 'a' must still go out, as the
  // service may hold 'b'.
  await rerender({ id: 1, saved: 'b' });
  await respond(false);
  expect(sent()).toEqual(['1b', '1a']);
});

it('leaves a recycled cell’s choices with the record that they were made for', async () => {
  const { shown, choose, respond, rerender, sent } = await renderChoice();
  await choose('b', 'c');
  await rerender({ id: 2, saved: 'a' });
  expect(shown()).toBe('a');
  await respond(true);
  await respond(true);
  expect([shown(), sent()]).toEqual(['a', ['1b', '1c']]);
});

it('hands every choice at once to a save with its own queue, also after a refusal', async () => {
  const { shown, choose, respond, rerender, sent } = await renderChoice(true);
  await choose('b', 'a', 'b');
  await rerender({ id: 1, saved: 'b' });
  await respond(false);
  await choose('a');
  expect([shown(), sent()]).toEqual(['a', ['1b', '1a', '1b', '1a']]);
});
