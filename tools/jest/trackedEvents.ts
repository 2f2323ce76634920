import * as v from 'valibot';
import type { Service } from '../../service/service';

const Envelope = v.object({
  eventType: v.string(),
  eventPayload: v.looseObject({ data: v.optional(v.looseObject({})) }),
});

/** The analytics events that have reached the service, each as its `eventType` and the fields that the app gave it. */
export const trackedEvents = ({ controls }: Service) =>
  controls.sent({ operation: 'POST /sink/ingress' }).map(({ body }) => {
    const { eventType, eventPayload } = v.parse(Envelope, body);
    return { eventType, ...(eventPayload.data ?? eventPayload) };
  });
