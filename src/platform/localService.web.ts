import { buildSettings } from './settings';

const BATCH_DELAY = 2000;
/** Browsers refuse a `keepalive` request whose body is larger than 64 kB. */
const KEEPALIVE_LIMIT = 60_000;

let batch: { sink: string; record: Record<string, unknown> }[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;

/**
 * Sends the local service what a vendor's SDK would send from a phone; without a local service it is dropped.
 * Records go in batches: a browser has six connections to a host, and the app's own requests would queue behind them.
 */
export function recordLocally(sink: string, record: Record<string, unknown>): void {
  if (!buildSettings.LOCAL_SERVICE) return;
  batch.push({ sink, record });
  // A hidden page may be closed before any timer fires.
  if (globalThis.document?.visibilityState !== 'visible') return flush();
  timer ??= setTimeout(flush, BATCH_DELAY);
  document.addEventListener('visibilitychange', flush, { once: true });
}

function flush(): void {
  clearTimeout(timer);
  timer = undefined;
  if (batch.length === 0) return;
  const records = batch;
  batch = [];
  // Sent as plain text, which needs no CORS preflight.
  const body = JSON.stringify(records);
  const keepalive = body.length < KEEPALIVE_LIMIT;
  fetch(`${buildSettings.LOCAL_SERVICE}/sink/batch`, { method: 'POST', body, keepalive }).catch(() => undefined);
}
