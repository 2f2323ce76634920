import { request, type Server } from 'node:http';
import { listen } from './server.ts';
import { createService } from './service.ts';

const service = createService();
let server: Server;
beforeAll(async () => {
  server = await listen(service, 0);
});
afterAll(() => {
  server.closeAllConnections();
  server.close();
});

/** Status and the allowed origin of an answer, or what broke. */
function ask(headers: Record<string, string>): Promise<unknown> {
  const address = server.address();
  const port = typeof address === 'object' ? address?.port : undefined;
  return new Promise((resolve) => {
    request({ host: '127.0.0.1', port, path: '/ip', headers }, (answer) => {
      answer.resume();
      resolve([answer.statusCode, answer.headers['access-control-allow-origin']]);
    })
      .on('error', (error: NodeJS.ErrnoException) => resolve(error.code))
      .end();
  });
}

it('answers apps on this machine, but no page from elsewhere that the browser happens to show', async () => {
  expect(await ask({})).toEqual([200, undefined]);
  expect(await ask({ origin: 'http://localhost:8081' })).toEqual([200, 'http://localhost:8081']);
  expect(await ask({ origin: 'https://elsewhere.example' })).toEqual([403, undefined]);
  expect(await ask({ origin: 'null' })).toEqual([403, undefined]);
});

it('breaks the connection where the network is to fail', async () => {
  service.controls.refuse({ operation: 'GET /ip', network: true });
  // Not a plain reset, after which a browser would send the request again.
  expect(await ask({})).toBe('HPE_INVALID_CONSTANT');
  expect(await ask({})).toEqual([200, undefined]);
});
