import { withoutUrlQueries } from '@/core/urls';

/** The body of an event's request. URLs lose their queries, wherever they are in the payload. */
export const eventBody = (event: object): string =>
  JSON.stringify(event, (_name, value: unknown) => (typeof value === 'string' ? withoutUrlQueries(value) : value));
