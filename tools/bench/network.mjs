import { existsSync, readFileSync } from 'node:fs';
import { createServer, request as forward } from 'node:http';
import { createSecureServer } from 'node:http2';
import { extname, join, normalize } from 'node:path';
import { buffer } from 'node:stream/consumers';
import { setTimeout as wait } from 'node:timers/promises';
import { gzipSync } from 'node:zlib';
import { selfSignedCertificate } from './certificate.mjs';

const types = { '.html': 'text/html; charset=utf-8', '.js': 'text/javascript; charset=utf-8', '.svg': 'image/svg+xml' };

/**
 * Every server that a page talks to. Latency is added here and not in the browser, so that CORS preflights and
 * requests queued behind others pay it too.
 */
export function createNetwork() {
  const servers = [];
  const sockets = [];
  let run = { latency: 0, preflightLatency: 0, requests: [] };

  async function listen(server, port, host, respond) {
    server.on('connection', (socket) => sockets.push(socket));
    server.on('request', async (request, response) => {
      const { latency, preflightLatency, requests } = run;
      const { pathname } = new URL(request.url, 'http://localhost');
      const entry = { at: Date.now(), path: pathname, bytes: 0 };
      requests.push(entry);
      try {
        const { status, headers, body } = await respond(request, pathname);
        entry.bytes = body.length;
        await wait(request.method === 'OPTIONS' ? preflightLatency : latency);
        response.writeHead(status, headers).end(body);
      } catch {
        response.destroy(); // The page was closed in the middle of the request.
      }
    });
    await new Promise((resolve, reject) => server.once('error', reject).listen(port, host, resolve));
    servers.push(server);
  }

  return {
    /** Over HTTP/2, as a web host would. HTTP/1.1 would queue chunks and fonts behind its six connections. */
    serveFolder: (folder, port) =>
      listen(createSecureServer(selfSignedCertificate()), port, 'localhost', filesOf(folder)),
    proxy: (port, targetPort) =>
      listen(createServer(), port, '127.0.0.1', (request) => responseFrom(targetPort, request)),

    /** Sets the latency in milliseconds. Returns a list that collects the requests from now on. */
    startRun({ latency = 0, preflightLatency = latency } = {}) {
      run = { latency, preflightLatency, requests: [] };
      return run.requests;
    },

    stop() {
      servers.forEach((server) => server.close());
      sockets.forEach((socket) => socket.destroy());
    },
  };
}

/** Serves an exported app, gzipped. */
function filesOf(folder) {
  const compressed = new Map();
  return (_request, pathname) => {
    const file = join(folder, normalize(decodeURIComponent(pathname)));
    const path = extname(file) && existsSync(file) ? file : join(folder, 'index.html');
    if (!compressed.has(path)) compressed.set(path, gzipSync(readFileSync(path)));
    const headers = { 'content-type': types[extname(path)] ?? 'application/octet-stream', 'content-encoding': 'gzip' };
    return { status: 200, headers, body: compressed.get(path) };
  };
}

async function responseFrom(port, request) {
  const { method, url: path, headers } = request;
  const response = await new Promise((resolve, reject) =>
    request.pipe(forward({ host: '127.0.0.1', port, method, path, headers }, resolve).on('error', reject)),
  );
  return { status: response.statusCode, headers: response.headers, body: await buffer(response) };
}
