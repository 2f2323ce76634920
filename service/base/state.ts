import type { Call } from './call.ts';
import type { Account } from './people.ts';
import type { World } from './world.ts';

/**
 * State that is created on first access and lives as long as its owner. Owners belong to one service instance, so
 * instances share nothing and a reset discards it all.
 */
function lazyState<Owner extends object, Value>(create: (owner: Owner, world: World) => Value) {
  const values = new WeakMap<Owner, { value: Value }>();
  return (owner: Owner, world: World): Value => {
    const known = values.get(owner) ?? { value: create(owner, world) };
    values.set(owner, known);
    return known.value;
  };
}

/** `const linksOf = accountState(seedLinks)`, then `linksOf(call)`, or `linksOf(call, anotherAccount)`. */
export function accountState<Value>(create: (account: Account, world: World) => Value) {
  const stateOf = lazyState(create);
  return (call: Pick<Call, 'account' | 'world'>, account: Account = call.account): Value =>
    stateOf(account, call.world);
}

/** State of the whole instance, such as a catalogue or the flags. */
export function worldState<Value>(create: (world: World) => Value) {
  const stateOf = lazyState(create);
  return (world: World): Value => stateOf(world, world);
}
