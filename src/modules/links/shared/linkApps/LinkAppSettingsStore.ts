import { createStore } from 'zustand';
import { hookFor } from '@/core/stores';
import type { LinkAppSettings } from './LinkAppSettings';

type Settings = ReadonlyMap<string, LinkAppSettings>;

type LinkAppSettingsState = {
  /** Keyed by the link app's id. */
  settings: Settings;
  getSettings: (linkTypeId: string) => LinkAppSettings | undefined;
  addNewSettings: (settings: Settings) => void;
  setAllSettings: (settings: Settings) => void;
};

/** The link apps' definitions. They are the same for every user, so signing out doesn't clear them. */
export const LinkAppSettingsStore = createStore<LinkAppSettingsState>((set, get) => ({
  settings: new Map(),
  getSettings: (linkTypeId) => get().settings.get(linkTypeId),
  addNewSettings: (added) => set(({ settings }) => ({ settings: new Map([...settings, ...added]) })),
  setAllSettings: (settings) => set({ settings }),
}));

export const useLinkAppSettingsStore = hookFor(LinkAppSettingsStore);
