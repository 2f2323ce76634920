import { getLogger } from '@/core/monitoring/Logger';
import { outsideServices } from '@/core/settings/outsideServices';
import type { EventContext } from './EventContext';

type AmplitudeEvent = { eventType: string; eventPayload: object; time: Date; context: EventContext };

const WAITS = [1000, 3000, 9000, 27_000, 81_000];

/** Sends an event to the product analytics, several times if need be; a failure is logged. */
export async function sendToAmplitude(apiKey: string, event: AmplitudeEvent): Promise<void> {
  const body = JSON.stringify({ api_key: apiKey, events: [identifyRecord(event), eventRecord(event)] });
  for (const wait of WAITS) {
    try {
      return await post(body);
    } catch (error) {
      getLogger().error(`Error posting to Amplitude. Retrying in ${wait}ms.`, error);
    }
    await new Promise((resolve) => setTimeout(resolve, wait));
  }
  getLogger().error('Failed to publish event to Amplitude after retry attempts');
}

async function post(body: string): Promise<void> {
  const response = await fetch(outsideServices.productAnalytics, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Accept: '*/*' },
    body,
  });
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
    corvessan_created_at: toIsoText(context.createdAt),
  },
  groups: { Profile: context.accountUuid },
});

function toIsoText(moment: string | undefined): string | undefined {
  const date = new Date(moment ?? '');
  return Number.isNaN(date.getTime()) ? undefined : date.toISOString();
}
