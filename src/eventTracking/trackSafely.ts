import { getLogger } from '@/core/monitoring/Logger';
import { gatherEventContext, type EventContext } from './EventContext';

type HandOver = (context: EventContext, time: Date) => void | Promise<void>;

/** Gathers the event's context and hands it over. Whoever tracks neither waits nor hears of a failure. */
export function trackSafely(eventType: string, handOver: HandOver): void {
  const time = new Date();
  gatherEventContext(time)
    .then((context) => handOver(context, time))
    .catch((error) => getLogger().error(`Failed to track ${eventType}`, error));
}
