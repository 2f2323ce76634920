import { getLogger } from '@/core/monitoring/Logger';
import { Environment } from '@/core/settings/Environment';
import { sendToAmplitude } from './AmplitudePublisher';
import type { EventContext } from './EventContext';

export type PublishedEvent = {
  eventType: string;
  eventPayload: object;
  time: Date;
  context: EventContext;
  /** What the service's own ingress takes. */
  envelope: object;
};

/** Sends each event to the service and to the product analytics. Neither holds up the other, and nobody waits. */
export const createAppPublisher = (amplitudeKey: () => string | undefined) => ({
  publish(event: PublishedEvent): void {
    const report = (destination: string) => (error: unknown) =>
      getLogger().error(`Failed to publish event to ${destination}: ${event.eventType}`, error);
    sendToService(event.envelope).catch(report('Corvessa'));
    sendToAmplitude(amplitudeKey() ?? '', event).catch(report('Amplitude'));
  },
});

/** Not tried again: what the log says is all that is left of an event that the service didn't take. */
async function sendToService(envelope: object): Promise<void> {
  try {
    const response = await fetch(Environment.INGRESS_API_ENDPOINT ?? '', {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(envelope),
      cache: 'no-cache',
    });
    if (!response.ok) throw new Error(`The service answered with status ${response.status}`);
  } catch (error) {
    getLogger().error('Error sending event:', error);
    throw new Error('Response from server not ok.', { cause: error });
  }
}
