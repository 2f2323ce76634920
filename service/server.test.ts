/*
 * Tests the HTTP server over real connections, for what calling the service directly cannot show:
 * the origin check and a broken connection. Both tests share one service and server.
 */
import { request, type Server } from 'node:http';
import { listen } from './server.ts';
import { createService } from './service.ts';

const service = createService();
let server: Server;
beforeAll(async () => {
  // Port 0 lets the system pick a free port, which `send` reads from the server's address.
  server = await listen(service, 0);
});
afterAll(() => {
  // Idle kept-alive connections could otherwise delay the closing.
  server.closeAllConnections();
  server.close();
});

/** Resolves to the response's status and CORS origin, or to the connection's error code. */
function send(headers: Record<string, string>): Promise<unknown> {
  const address = server.address();
  const port = typeof address === 'object' ? address?.port : undefined;
  return new Promise((resolve) => {
    request({ host: '127.0.0.1', port, path: '/ip', headers }, (response) => {
      // Discards the body, since an unread response would hold its socket.
      response.resume();
      resolve([response.statusCode, response.headers['access-control-allow-origin']]);
    })
      .on('error', (error: NodeJS.ErrnoException) => resolve(error.code))
      .end();
  });
}

it('accepts requests from local origins only', async () => {
  expect(await send({})).toEqual([200, undefined]);
  expect(await send({ origin: 'http://localhost:8081' })).toEqual([200, 'http://localhost:8081']);
  expect(await send({ origin: 'https://elsewhere.example' })).toEqual([403, undefined]);
  expect(await send({ origin: 'null' })).toEqual([403, undefined]);
});

it('breaks the connection to simulate a network error', async () => {
  service.controls.refuse({ operation: 'GET /ip', network: true });
  // Not a plain reset, after which a browser would send the request again.
  expect(await send({})).toBe('HPE_INVALID_CONSTANT');
  // The fault applied to one request only, so the next succeeds.
  expect(await send({})).toEqual([200, undefined]);
});
