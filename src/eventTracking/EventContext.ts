/*
 * Collects what both analytics destinations need to know about an event into one plain object. The
 * user, account and screen are read synchronously, then the session and the IP address are
 * awaited, so a sign-out in between doesn't change whose event it is.
 */
import { currentRouteName } from '@/core/handles/navigator';
import { MetadataStore } from '@/core/MetadataStore';
import { UserStore } from '@/core/user/UserStore';
import { app, device, platform } from '@/platform/device';
import { deviceId } from '@/platform/deviceId';
import { deviceCountry, deviceLocale } from '@/platform/locale';
import { Session } from './Session';

export type EventContext = Awaited<ReturnType<typeof gatherEventContext>>;

/** A snapshot of the user, screen and device at the time of the event, shared by both destinations. */
export async function gatherEventContext(time: Date) {
  // Keep these reads above the first `await`: trackers don't wait, and the store may hold another
  // user afterwards.
  const { user } = UserStore.getState();
  const account = user?.selectedAccount;
  const screenName = currentRouteName();
  // This call also extends the session, so gather the context once per event.
  const session = await Session.at(time.getTime());
  return {
    appVersion: `${app.version}.${app.build}`,
    accountId: account?.id,
    accountUuid: account?.uuid,
    channel: 'mobile_app',
    deviceModel: device.model,
    devicePlatform: platform,
    deviceModelId: device.modelId,
    deviceType: device.type,
    deviceId: deviceId(),
    sessionId: session.id,
    ipAddress: await MetadataStore.getState().getIp(),
    isEmailVerified: user?.isEmailVerified ?? undefined,
    geo: { country: deviceCountry },
    language: deviceLocale,
    screenName,
    userId: user?.id,
    userUuid: user?.uuid,
    createdAt: account?.createdAt ?? undefined,
    sessionStart: String(session.start),
  };
}
