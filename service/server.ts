import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import { ConnectionLost } from './base/faults.ts';
import { FONT_PATH } from './pages/fonts.ts';
import type { Service } from './service.ts';
import { isLoopback } from './story/urls.ts';

/** Serves a service over HTTP on the loopback interface. */
export function listen(service: Service, port: number): Promise<Server> {
  const server = createServer((incoming, outgoing) => {
    void handleRequest(service, incoming, outgoing);
  });
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', () => resolve(server));
  });
}

async function handleRequest(service: Service, incoming: IncomingMessage, outgoing: ServerResponse): Promise<void> {
  const { origin } = incoming.headers;
  // Any site open in the developer's browser can send requests here, so only local origins are accepted. The fonts are
  // for all: in the app's web view, a page of ours is sandboxed and has no origin.
  const isFont = incoming.url?.startsWith(FONT_PATH);
  if (origin !== undefined && !isFont && !isLocalOrigin(origin, service.controls.world.origin)) {
    outgoing.writeHead(403).end();
    return;
  }
  if (origin !== undefined) setCorsHeaders(origin, incoming, outgoing);
  if (incoming.method === 'OPTIONS') {
    outgoing.writeHead(204).end();
    return;
  }
  try {
    const response = await service.fetch(await requestOf(incoming));
    for (const [name, value] of response.headers) outgoing.setHeader(name, value);
    outgoing.writeHead(response.status).end(Buffer.from(await response.arrayBuffer()));
  } catch (error) {
    if (!(error instanceof ConnectionLost)) console.error(error);
    // Browsers silently send a request again if a kept-alive connection closes before its first byte.
    incoming.socket.end('connection lost');
  }
}

function isLocalOrigin(origin: string, ownOrigin: string): boolean {
  return origin === ownOrigin || (URL.canParse(origin) && isLoopback(new URL(origin).hostname));
}

function setCorsHeaders(origin: string, incoming: IncomingMessage, outgoing: ServerResponse): void {
  outgoing.setHeader('access-control-allow-origin', origin);
  outgoing.setHeader('access-control-expose-headers', 'etag');
  outgoing.setHeader('vary', 'origin');
  if (incoming.method !== 'OPTIONS') return;
  outgoing.setHeader('access-control-allow-methods', 'GET, POST, PUT, PATCH, DELETE');
  outgoing.setHeader('access-control-allow-headers', incoming.headers['access-control-request-headers'] ?? '');
  outgoing.setHeader('access-control-max-age', '600');
}

async function requestOf(incoming: IncomingMessage): Promise<Request> {
  const { method = 'GET', url = '/', headers } = incoming;
  const fullUrl = new URL(url, `http://${headers.host ?? 'localhost'}`);
  const sent = Object.entries(headers).flatMap(([name, value]): [string, string][] =>
    typeof value === 'string' ? [[name, value]] : [],
  );
  const chunks: Buffer[] = [];
  for await (const chunk of incoming) chunks.push(chunk);
  const body = chunks.length > 0 ? Buffer.concat(chunks) : undefined;
  return new Request(fullUrl, { method, headers: sent, body });
}
