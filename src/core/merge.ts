/** A reducer for state that is one record. Its `dispatch` takes only the fields that change. */
export const merge =
  <State extends object>() =>
  (state: State, change: Partial<State>): State => ({ ...state, ...change });
