/*
 * Posts one analytics event to Amplitude and resolves even if each attempt fails. An event becomes
 * a batch of two records, an identify record that carries the user's properties and the event
 * itself, both with the same user attributes. The batch is serialised once, and that same string
 * is posted until an attempt succeeds or the delays run out.
 */
import { getLogger } from '@/core/monitoring/Logger';
import { externalServices } from '@/core/settings/externalServices';
import type { EventContext } from './EventContext';

type AmplitudeEvent = { eventType: string; eventPayload: object; time: Date; context: EventContext };

/**
 * One post precedes each delay, so five entries mean five attempts.
 */
const RETRY_DELAYS_MS = [1000, 3000, 9000, 27_000, 81_000];

/** Retries with backoff. Failures are logged, never thrown. */
export async function sendToAmplitude(apiKey: string, event: AmplitudeEvent): Promise<void> {
  const body = JSON.stringify({ api_key: apiKey, events: [identifyRecord(event), eventRecord(event)] });
  for (const delay of RETRY_DELAYS_MS) {
    try {
      // The `await` matters: without it a rejected post would bypass this `catch` and never be
      // retried.
      return await post(body);
    } catch (error) {
      getLogger().error(`Error posting to Amplitude. Retrying in ${delay}ms.`, error);
    }
    await new Promise((resolve) => setTimeout(resolve, delay));
  }
  getLogger().error('Failed to publish event to Amplitude after retry attempts');
}

async function post(body: string): Promise<void> {
  const response = await fetch(externalServices.productAnalytics, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Accept: '*/*' },
    body,
  });
  // `fetch` resolves on an HTTP error such as 500, so it's turned into an exception to trigger the
  // retry.
  if (!response.ok) throw new Error(`Amplitude responded with ${response.status}: ${response.statusText}`);
}

const identifyRecord = ({ context }: AmplitudeEvent) => ({ event_type: '$identify', ...userAttributes(context) });

const eventRecord = ({ eventType, eventPayload, time, context }: AmplitudeEvent) => ({
  event_type: eventType,
  event_properties: eventPayload,
  insert_id: 'id' in eventPayload ? eventPayload.id : undefined,
  ...userAttributes(context),
  session_id: Number(context.sessionStart),
  time: time.getTime(),
});

const userAttributes = (context: EventContext) => ({
  user_id: context.userUuid,
  device_id: context.deviceId,
  platform: 'Mobile App',
  language: context.language,
  country: context.geo.country,
  user_properties: {
    profile_id: context.accountId,
    profile_uuid: context.accountUuid,
    email_verified: context.isEmailVerified ? 'Yes' : 'No',
    corvessan_created_at: toIsoString(context.createdAt),
  },
  groups: { Profile: context.accountUuid },
});

function toIsoString(timestamp: string | undefined): string | undefined {
  // A missing timestamp becomes an invalid date, on which `toISOString` would throw; its NaN time
  // yields undefined instead.
  const date = new Date(timestamp ?? '');
  return Number.isNaN(date.getTime()) ? undefined : date.toISOString();
}
