/*
 * Gathers the context of a schema event, wraps both in the schema envelope and publishes the
 * result at once; unlike `EventTracking`, it has no offline queue.
 */
import { Environment } from '@/core/settings/Environment';
import { createAppPublisher } from './AppPublisher';
import { schemaEnvelope } from './envelopes';
import type { SchemaEvents, SchemaEventType } from './schemaEvents';
import { trackSafely } from './trackSafely';

const publisher = createAppPublisher(() => Environment.AMPLITUDE_GOLDEN_API_KEY);

/** Product events whose names and payloads the service has fixed. Nobody waits for them. */
export const GoldenEventTracking = {
  // `Type` ties the payload to the event name, so a mismatched pair doesn't compile.
  trackEventWithNewPublisher<Type extends SchemaEventType>(eventType: Type, eventPayload: SchemaEvents[Type]): void {
    trackSafely(eventType, (context, time) => {
      const envelope = schemaEnvelope(eventType, eventPayload, time, context);
      publisher.publish({ eventType, eventPayload, time, context, envelope });
    });
  },
};
