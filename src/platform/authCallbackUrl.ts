import { app, platform } from './device';

/** The redirect URL after sign-in and log-out. The identity service accepts only URLs registered with it. */
export function authCallbackUrl(identityDomain: string): string {
  const id = app.id.toLowerCase();
  return `${id}://${identityDomain}/${platform}/${id}/callback`;
}
