/*
 * Publishes free-form events to both destinations, or holds them in memory while the device is
 * offline. An event gets its context and envelope before the network check, so a queued one keeps
 * its original time and user when it's flushed. Until `initialise` has run, nothing empties the
 * queue.
 */
import { onAppForegrounded } from '@/core/appState';
import { Environment } from '@/core/settings/Environment';
import { onConnected, readNetworkState } from '@/platform/networkState';
import { createAppPublisher, type PublishedEvent } from './AppPublisher';
import { serviceEnvelope } from './envelopes';
import { trackSafely } from './trackSafely';

const publisher = createAppPublisher(() => Environment.AMPLITUDE_API_KEY);

/** Events tracked while offline, oldest first. */
const eventQueue: PublishedEvent[] = [];
let hasInitialised = false;

/** Free-form analytics events. New events go here. Tracking is fire-and-forget. */
export const EventTracking = {
  /** Starts flushing the queue whenever the connection returns or the app comes to the foreground. */
  initialise(): void {
    // A second call would register both listeners again.
    if (hasInitialised) return;
    hasInitialised = true;
    onConnected(() => void flushEventQueue());
    onAppForegrounded(() => void flushEventQueue());
  },

  trackEvent(eventType: string, data: Record<string, unknown> = {}): void {
    trackSafely(eventType, async (context, time) => {
      const account = { id: context.accountId, uuid: context.accountUuid };
      const eventPayload = { context, account, eventType, data };
      const envelope = serviceEnvelope(eventType, eventPayload, time);
      const event = { eventType, eventPayload, time, context, envelope };
      if (await isOffline()) eventQueue.push(event);
      else publisher.publish(event);
    });
  },
};

async function flushEventQueue(): Promise<void> {
  // `splice(0)` empties the queue in the same step that reads it, so overlapping flushes can't
  // send an event twice.
  if (eventQueue.length > 0 && !(await isOffline())) eventQueue.splice(0).forEach(publisher.publish);
}

/**
 * Only an explicit false counts as offline; with an unknown state such as null, events are
 * published at once.
 */
const isOffline = async (): Promise<boolean> => (await readNetworkState()).isConnected === false;
