/** For the `default` of an exhaustive switch: a missing case becomes a type error. */
export function assertUnreachable(value: never): never {
  throw new Error(`Unreachable point, with case ${String(value)}`);
}
