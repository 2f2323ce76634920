import { DataDog } from './monitoring/DataDog';
import { externalServices } from './settings/externalServices';

const TIMEOUT_MS = 2000;

/** The device's public IP address, from the first lookup service that responds. */
export async function getCurrentIp(): Promise<string | undefined> {
  for (const service of externalServices.ipLookups) {
    const ip = await fetchIp(service);
    if (ip) return ip;
  }
  return undefined;
}

async function fetchIp(service: string): Promise<string | undefined> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), TIMEOUT_MS);
  try {
    const response = await fetch(service, { signal: controller.signal });
    if (response.status === 200) return (await response.text()).trim();
  } catch {
    // Logged below, like an error status.
  } finally {
    clearTimeout(timer);
  }
  DataDog.log.warn('Failed to get IP', { service: new URL(service).host });
  return undefined;
}
