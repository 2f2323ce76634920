/*
 * Starts the two servers the journeys need: one for the exported web build, one for the local
 * service. It stops at once if there is no build. Requests for the app go through a cache of file
 * contents, in which the service's address has been replaced.
 */
import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { listen } from '../../service/server.ts';
import { createService } from '../../service/service.ts';
import { DEFAULT_ORIGIN } from '../../service/settings.ts';
import { appPort, serviceUrl, servicePort } from './urls.ts';

const root = join(import.meta.dirname, '../..');
const dist = join(root, 'dist');
if (!existsSync(join(dist, 'index.html'))) {
  throw new Error('There is no build to test: npx expo export --platform web --output-dir dist');
}

const contentTypes: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.css': 'text/css',
  '.png': 'image/png',
  '.webp': 'image/webp',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.svg': 'image/svg+xml',
  '.wasm': 'application/wasm',
};

/**
 * Holds promises rather than contents, so requests that arrive while a file is still being read
 * share that one read.
 */
const files = new Map<string, Promise<Buffer>>();

/** The build has the local service's default URL baked in; the journeys' instance listens on another port. */
async function withServiceUrl(path: string): Promise<Buffer> {
  const content = await readFile(path);
  if (!['.html', '.js'].includes(extname(path))) return content;
  return Buffer.from(content.toString().replaceAll(DEFAULT_ORIGIN, serviceUrl));
}

function read(path: string): Promise<Buffer> {
  const content = files.get(path) ?? withServiceUrl(path);
  files.set(path, content);
  return content;
}

const app = createServer((request, response) => {
  const { pathname } = new URL(request.url ?? '/', 'http://localhost');
  const file = join(dist, normalize(decodeURIComponent(pathname)));
  // Paths of screens, such as /links/add, have no file in the build and get index.html, so that
  // the app can do the routing itself.
  const path = existsSync(file) && extname(file) ? file : join(dist, 'index.html');
  read(path).then(
    (content) =>
      response.setHeader('content-type', contentTypes[extname(path)] ?? 'application/octet-stream').end(content),
    () => response.writeHead(404).end(),
  );
});

/**
 * The schema is read before either server listens, because the service is created from it.
 */
const schema = await readFile(join(root, 'src/api/schema.graphql'), 'utf8');
app.listen(appPort, 'localhost');
await listen(createService({ origin: serviceUrl, schema }), servicePort);
