/*
 * Starts the service on the loopback interface, with port and origin taken from the environment or
 * from defaults, and logs its address once it is listening.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { listen } from './server.ts';
import { createService } from './service.ts';
import { DEFAULT_PORT } from './settings.ts';

const port = Number(process.env.SERVICE_PORT ?? DEFAULT_PORT);
const origin = process.env.SERVICE_ORIGIN ?? `http://127.0.0.1:${port}`;
const schema = readFileSync(join(import.meta.dirname, '../src/api/schema.graphql'), 'utf8');

await listen(createService({ origin, schema }), port);
console.log(`Local service at ${origin}`);
