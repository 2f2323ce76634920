import { createStore, useStore, type StateCreator, type StoreApi } from 'zustand';
import { accountChanged, sessionEnded } from './session/events';

type StoreHook<State> = {
  (): State;
  <Selected>(selector: (state: State) => Selected): Selected;
};

/**
 * The hook through which components read a store: `const useUserStore = hookFor(UserStore)`. The store itself isn't
 * callable, so every read in a component has a `use…` name and the rules of hooks see it.
 */
export function hookFor<State>(store: StoreApi<State>): StoreHook<State>;
export function hookFor<State>(store: StoreApi<State>) {
  return function useSelection(selector = (state: State): unknown => state) {
    return useStore(store, selector);
  };
}

/** A store for data of the selected account. It returns to its initial state at sign-out and at an account switch. */
export function createAccountStore<State>(initializer: StateCreator<State>): StoreApi<State> {
  const store = createStore(initializer);
  const reset = () => store.setState(store.getInitialState(), true);
  sessionEnded.register(reset);
  accountChanged.register(reset);
  return store;
}
