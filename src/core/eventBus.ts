import { createListeners, type Listeners } from '@/platform/listeners';
import { CrashReporting } from './monitoring/CrashReporting';

/** In-app events, for features that must react to each other without importing each other. */
export const Events = {
  LinkCreated: 'LinkCreated',
  CorvessaProfileShared: 'CorvessaProfileShared',
  CorvessaProfilePreviewed: 'CorvessaProfilePreviewed',
  AppearanceUpdated: 'AppearanceUpdated',
} as const;

type Payloads = {
  LinkCreated: [link: { linkId?: number; url?: string }];
  CorvessaProfileShared: [];
  CorvessaProfilePreviewed: [];
  AppearanceUpdated: [];
};
type EventName = keyof Payloads;

const channels: { [Name in EventName]: Listeners<Payloads[Name]> } = {
  LinkCreated: createListeners(),
  CorvessaProfileShared: createListeners(),
  CorvessaProfilePreviewed: createListeners(),
  AppearanceUpdated: createListeners(),
};

export const EventBus = {
  /** An error in a handler is reported, and reaches neither the publisher nor the other handlers. */
  subscribe<Name extends EventName>(
    event: Name,
    handler: (...payload: Payloads[Name]) => void,
  ): { unsubscribe: () => void } {
    const unsubscribe = channels[event].add((...payload) => {
      try {
        handler(...payload);
      } catch (error) {
        CrashReporting.captureError(error);
      }
    });
    return { unsubscribe };
  },

  publish<Name extends EventName>(event: Name, ...payload: Payloads[Name]): void {
    channels[event].emit(...payload);
  },
};
