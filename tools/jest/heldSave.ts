import { act } from '@testing-library/react-native';

/** A `save` whose calls stay open until the test responds to them, oldest first. */
export function heldSave<Arguments extends unknown[], Result>() {
  const open: ((result: Result) => void)[] = [];
  const save = jest.fn((..._arguments: Arguments) => new Promise<Result>((resolve) => open.push(resolve)));
  const respond = (result: Result) =>
    act(async () => {
      const resolve = open.shift();
      if (!resolve) throw new Error('No save is waiting for a response');
      resolve(result);
    });
  return { save, respond };
}
