/*
 * Builds the request bodies for the service's event ingress. A free-form event carries its context
 * inside its payload, whereas a schema event gets it as a separate block, along with the version
 * its payload follows. Both take the time of the event, not of sending, as `createdAt`.
 */
import type { EventContext } from './EventContext';
import { schemaVersions, type SchemaEvents, type SchemaEventType } from './schemaEvents';

const EVENT_LIB_VERSION = '3.3.0';
const NATIVE_APP = 'native-app';

/** The ingress request body for a free-form event. */
export const serviceEnvelope = (eventType: string, eventPayload: object, time: Date) => ({
  eventType,
  eventPayload,
  createdAt: time.toISOString(),
  tags: [],
  corvessa: {},
});

/** The ingress request body for a schema event. */
export const schemaEnvelope = <Type extends SchemaEventType>(
  eventType: Type,
  eventPayload: SchemaEvents[Type],
  time: Date,
  context: EventContext,
) => ({
  eventType,
  eventPayload,
  clientType: NATIVE_APP,
  version: schemaVersions[eventType],
  corvessa: { eventSource: NATIVE_APP },
  createdAt: time.toISOString(),
  eventLibVersion: EVENT_LIB_VERSION,
  context: schemaContext(context),
});

/**
 * When nobody is signed in, both uuids are undefined and vanish from the JSON, leaving empty
 * `profile` and `user` objects.
 */
const schemaContext = (context: EventContext) => ({
  geo: context.geo,
  utm: {},
  device: {
    id: context.deviceId,
    type: 'mobile',
    vendor: context.devicePlatform,
    model: context.deviceModel,
  },
  clientSession: { start: context.sessionStart, id: context.sessionId },
  profile: { uuid: context.accountUuid },
  user: { uuid: context.userUuid },
  ip: context.ipAddress,
});
