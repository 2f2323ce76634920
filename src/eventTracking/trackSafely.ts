import { getLogger } from '@/core/monitoring/Logger';
import { gatherEventContext, type EventContext } from './EventContext';

type Publish = (context: EventContext, time: Date) => void | Promise<void>;

/** Gathers the event's context and publishes it in the background. Errors are logged, never thrown. */
export function trackSafely(eventType: string, publish: Publish): void {
  const time = new Date();
  gatherEventContext(time)
    .then((context) => publish(context, time))
    .catch((error) => getLogger().error(`Failed to track ${eventType}`, error));
}
