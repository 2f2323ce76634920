import { createAccountStore, hookFor } from '@/core/stores';

export const UNDO_WINDOW_MS = 3000;

type PendingSend = { phase: 'undoable' | 'sending' };

type PendingSends = {
  /** By link id. */
  sends: ReadonlyMap<number, PendingSend>;
  /** Calls `send` once the undo window has passed. Does nothing while the link has a pending send. */
  schedule: (linkId: number, send: () => Promise<unknown>) => void;
  undo: (linkId: number) => void;
};

/** Notifications that are on their way. They belong to their link, so closing the screen doesn't cancel them. */
export const PendingSendStore = createAccountStore<PendingSends>((set, get) => {
  const put = (linkId: number, send: PendingSend) => set(({ sends }) => ({ sends: new Map(sends).set(linkId, send) }));
  const remove = (linkId: number) =>
    set(({ sends }) => ({ sends: new Map([...sends].filter(([id]) => id !== linkId)) }));

  return {
    sends: new Map(),

    schedule(linkId, send) {
      if (get().sends.has(linkId)) return;
      const scheduled: PendingSend = { phase: 'undoable' };
      put(linkId, scheduled);
      setTimeout(() => {
        // Undo removes the entry, and so does the store's reset at sign-out or an account switch.
        if (get().sends.get(linkId) !== scheduled) return;
        put(linkId, { phase: 'sending' });
        void send().finally(() => remove(linkId));
      }, UNDO_WINDOW_MS);
    },

    undo(linkId) {
      if (get().sends.get(linkId)?.phase === 'undoable') remove(linkId);
    },
  };
});

export const usePendingSendStore = hookFor(PendingSendStore);
