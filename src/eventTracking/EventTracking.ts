/** Free-form product events. Nobody waits for them. */
export const EventTracking = {
  trackEvent(_eventType: string, _data: Record<string, unknown> = {}): void {},
};
