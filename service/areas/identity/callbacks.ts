import { isLoopback } from '../../story/urls.ts';

/**
 * Allowed redirect URLs: the web app on this machine, or the native app's `<application id>://<this service>/<ios or
 * android>/<application id>/callback`.
 */
export function isAllowedCallback(callback: string, origin: string): boolean {
  if (!URL.canParse(callback)) return false;
  const url = new URL(callback);
  if (url.username || url.password || url.hash) return false;
  if (url.protocol === 'http:' || url.protocol === 'https:') return isLoopback(url.hostname);
  const phone = /^([a-z][a-z0-9.-]*):\/\/([^/?]+)\/(?:ios|android)\/\1\/callback$/.exec(callback);
  return phone?.[2] === new URL(origin).host;
}
