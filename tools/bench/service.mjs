import { once } from 'node:events';
import { startTool } from '../prepare.mjs';
import { ports, serviceUrl } from './ports.mjs';

/** Starts the local service in a process of its own. Returns the function that stops it. */
export async function startService() {
  const service = startTool('node', ['service/main.ts'], {
    env: { SERVICE_PORT: String(ports.service), SERVICE_ORIGIN: serviceUrl },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  // It prints one line once it listens.
  await Promise.race([once(service.stdout, 'data'), once(service, 'exit')]);
  if (service.exitCode !== null) throw new Error('The local service did not start');
  return () => service.kill();
}

/** Calls one of the service's controls: see service/README.md. */
export async function control(name, input) {
  const response = await fetch(`http://127.0.0.1:${ports.service}/_control/${name}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(input),
  });
  if (!response.ok) throw new Error(`${name}: ${await response.text()}`);
  return response.json();
}
