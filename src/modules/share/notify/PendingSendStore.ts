import { createAccountStore, hookFor } from '@/core/stores';
import { waitWhileOpen } from '@/platform/waitWhileOpen';
import { prepareChange } from '@/services/graphql/queue';

export const UNDO_WINDOW_MS = 3000;

type PendingSend = { phase: 'undoable' | 'sending' };

type PendingSends = {
  /** By link id. */
  sends: ReadonlyMap<number, PendingSend>;
  /** Calls `send` once the undo window has passed, or the user leaves the app. Does nothing while the link is in `sends`. */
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
      const undoWindow = waitWhileOpen(UNDO_WINDOW_MS);
      void prepareChange(() => undoWindow).then(() => {
        // Undo removes the entry, as does the end of the session or an account switch on the web.
        if (get().sends.get(linkId) !== scheduled) return;
        put(linkId, { phase: 'sending' });
        void send().finally(() => remove(linkId));
      });
    },

    undo(linkId) {
      if (get().sends.get(linkId)?.phase === 'undoable') remove(linkId);
    },
  };
});

export const usePendingSendStore = hookFor(PendingSendStore);
