/** A reducer that shallow-merges partial updates: `useReducer(merge<State>(), initial)`. */
export function merge<State extends object>() {
  return (state: State, change: Partial<State>): State => ({ ...state, ...change });
}
