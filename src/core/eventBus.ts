import { createListeners, type Listeners } from '@/platform/listeners';
import { CrashReporting } from './monitoring/CrashReporting';

/** What happens in one part of the app and matters to others that it doesn't know. */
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
  /** A handler that fails is reported, and disturbs neither the publisher nor the others. */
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
    channels[event].tell(...payload);
  },
};
