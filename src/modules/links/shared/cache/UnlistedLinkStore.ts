import { createAccountStore, hookFor } from '@/core/stores';
import type { Placement } from './placement';

type State = {
  placements: ReadonlyMap<number, Placement>;
  /** Forgets the link if `placement` is undefined. */
  setPlacement: (id: number, placement: Placement | undefined) => void;
};

/**
 * The placements of links that are cached individually, because they belong to the list that isn't cached. A link's
 * record doesn't name its collection.
 */
export const UnlistedLinkStore = createAccountStore<State>((set, get) => ({
  placements: new Map(),
  setPlacement(id, placement) {
    const placements = new Map(get().placements);
    if (placement) placements.set(id, placement);
    else placements.delete(id);
    set({ placements });
  },
}));

export const useUnlistedLinkStore = hookFor(UnlistedLinkStore);

/** The top-level links that these links are, or are members of. */
export const unlistedTopLevelIds = (): number[] => [
  ...new Set([...UnlistedLinkStore.getState().placements].map(([id, { parent }]) => parent ?? id)),
];

export const unlistedPlacementOf = (id: number): Placement | undefined =>
  UnlistedLinkStore.getState().placements.get(id);
