import { createAccountStore, hookFor } from '@/core/stores';
import type { NewGroup } from '../shared/NewGroup';
import type { ShopProduct } from '../shared/ShopProduct';

/** The collections and posts that don't exist yet, by the key of their editor's route: one can open above another. */
export const NewGroupStore = createAccountStore<Readonly<Record<string, NewGroup>>>(() => ({}));

const useNewGroupStore = hookFor(NewGroupStore);

export const emptyGroup: NewGroup = { products: [], media: [] };

/** Stands for the editor of the next post while its media are chosen. */
const nextEditor = '';

export const readNewGroup = (editorKey = nextEditor): NewGroup => NewGroupStore.getState()[editorKey] ?? emptyGroup;

/** The `initial` contents are for the first render of the editor, which then puts them into the store. */
export const useNewGroup = (editorKey = nextEditor, initial = emptyGroup): NewGroup =>
  useNewGroupStore((groups) => groups[editorKey]) ?? initial;

export const changeNewGroup = (editorKey: string | undefined, changes: Partial<NewGroup>): void =>
  NewGroupStore.setState({ [editorKey ?? nextEditor]: { ...readNewGroup(editorKey), ...changes } });

/** Those that it contains already keep their place. */
export function addToNewGroup(editorKey: string | undefined, added: readonly ShopProduct[]): void {
  const { products } = readNewGroup(editorKey);
  const known = new Set(products.map(({ accountProductId }) => accountProductId));
  const others = added.filter(({ accountProductId }) => !known.has(accountProductId));
  changeNewGroup(editorKey, { products: [...products, ...others] });
}

export const forgetNewGroup = (editorKey = nextEditor): void =>
  NewGroupStore.setState(
    (groups) => Object.fromEntries(Object.entries(groups).filter(([key]) => key !== editorKey)),
    true,
  );
