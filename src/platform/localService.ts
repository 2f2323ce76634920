import { buildSettings } from './settings';

/** Sends to the local service what a vendor's kit would send from a phone; without a local service it is dropped. */
export function recordLocally(sink: string, record: Record<string, unknown>): void {
  const address = buildSettings.LOCAL_SERVICE;
  if (!address) return;
  fetch(`${address}/sink/${sink}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(record),
    keepalive: true,
  }).catch(() => undefined);
}
