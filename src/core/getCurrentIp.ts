import { DataDog } from './monitoring/DataDog';
import { outsideServices } from './settings/outsideServices';

const ANSWERS_WITHIN = 2000;

/** The device's public address, from the first service that tells it. */
export async function getCurrentIp(): Promise<string | undefined> {
  for (const service of outsideServices.publicAddress) {
    const address = await askFor(service);
    if (address) return address;
  }
  return undefined;
}

async function askFor(service: string): Promise<string | undefined> {
  const request = new AbortController();
  const timer = setTimeout(() => request.abort(), ANSWERS_WITHIN);
  try {
    const response = await fetch(service, { signal: request.signal });
    if (response.status === 200) return (await response.text()).trim();
  } catch {
    // told below, like any other answer that is no address
  } finally {
    clearTimeout(timer);
  }
  DataDog.log.warn('Failed to get IP', { service: new URL(service).host });
  return undefined;
}
