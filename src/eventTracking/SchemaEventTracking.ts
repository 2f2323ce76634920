/*
 * Turns a typed event into a versioned envelope with its context and hands it to its own
 * publisher, in the background and without queueing while offline.
 */
import { Environment } from '@/core/settings/Environment';
import { createAppPublisher } from './AppPublisher';
import { schemaEnvelope } from './envelopes';
import type { SchemaEvents, SchemaEventType } from './schemaEvents';
import { trackSafely } from './trackSafely';

const publisher = createAppPublisher(() => Environment.AMPLITUDE_GOLDEN_API_KEY);

/** Only the analytics events whose schema the service has defined (`schemaEvents.ts`). Tracking is fire-and-forget. */
export const SchemaEventTracking = {
  trackEvent<Type extends SchemaEventType>(eventType: Type, eventPayload: SchemaEvents[Type]): void {
    // `time` is taken when tracking starts, so waiting for the context doesn't shift the event.
    trackSafely(eventType, (context, time) => {
      const envelope = schemaEnvelope(eventType, eventPayload, time, context);
      publisher.publish({ eventType, eventPayload, time, context, envelope });
    });
  },
};
