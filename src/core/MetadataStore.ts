import { createStore } from 'zustand/vanilla';
import { getCurrentIp } from './getCurrentIp';

type Metadata = {
  ip?: string;
  initialise: () => Promise<void>;
  /** Looks the IP address up if it isn't cached yet. Concurrent callers share one lookup. */
  getIp: () => Promise<string | undefined>;
};

let lookup: Promise<string | undefined> | undefined;

/** Caches the device's public IP address for the life of the process. */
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
