const LOOPBACK = new Set(['localhost', '127.0.0.1', '[::1]']);

/**
 * Where the hosted pages may send a user back to: the app in a browser on this machine, or the app on a phone by
 * `<application id>://<this service>/<ios or android>/<application id>/callback`.
 */
export function isAllowedCallback(address: string, origin: string): boolean {
  if (!URL.canParse(address)) return false;
  const url = new URL(address);
  if (url.username || url.password || url.hash) return false;
  if (url.protocol === 'http:') return LOOPBACK.has(url.hostname);
  const phone = /^([a-z][a-z0-9.-]*):\/\/([^/?]+)\/(?:ios|android)\/\1\/callback$/.exec(address);
  return phone?.[2] === new URL(origin).host;
}
