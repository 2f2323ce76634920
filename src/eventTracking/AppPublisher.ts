import { getLogger } from '@/core/monitoring/Logger';
import { Environment } from '@/core/settings/Environment';
import { sendToAmplitude } from './AmplitudePublisher';
import type { EventContext } from './EventContext';

export type PublishedEvent = {
  eventType: string;
  eventPayload: object;
  time: Date;
  context: EventContext;
  /** The request body for the service's event ingress. */
  envelope: object;
};

/** Sends each event to the service and to Amplitude, independently and without blocking the caller. */
export const createAppPublisher = (amplitudeKey: () => string | undefined) => ({
  publish(event: PublishedEvent): void {
    const report = (destination: string) => (error: unknown) =>
      getLogger().error(`Failed to publish event to ${destination}: ${event.eventType}`, error);
    sendToService(event.envelope).catch(report('Corvessa'));
    sendToAmplitude(amplitudeKey() ?? '', event).catch(report('Amplitude'));
  },
});

/** No retry: an event that fails here is logged and lost. */
async function sendToService(envelope: object): Promise<void> {
  try {
    const response = await fetch(Environment.INGRESS_API_ENDPOINT ?? '', {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(envelope),
      cache: 'no-cache',
    });
    if (!response.ok) throw new Error(`The service responded with status ${response.status}`);
  } catch (error) {
    getLogger().error('Error sending event:', error);
    throw new Error('Response from server not ok.', { cause: error });
  }
}
