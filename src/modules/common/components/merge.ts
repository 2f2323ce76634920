/** The update rule for state kept as one record: `useReducer(merge<State>(), initial)` takes parts of it. */
export function merge<State extends object>() {
  return (state: State, change: Partial<State>): State => ({ ...state, ...change });
}
