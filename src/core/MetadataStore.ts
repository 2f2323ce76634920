import { createStore } from 'zustand/vanilla';
import { getCurrentIp } from './getCurrentIp';

type Metadata = {
  ip?: string;
  initialise: () => Promise<void>;
  /** Looks the address up when it isn't known yet; one look-up serves everybody who waits. */
  getIp: () => Promise<string | undefined>;
};

let lookup: Promise<string | undefined> | undefined;

/** The device's public address, kept for the run. */
export const MetadataStore = createStore<Metadata>((set, get) => ({
  initialise: async () => {
    await get().getIp();
  },
  async getIp() {
    const { ip } = get();
    if (ip) return ip;
    lookup ??= getCurrentIp().finally(() => {
      lookup = undefined;
    });
    const found = await lookup;
    set({ ip: found });
    return found;
  },
}));
