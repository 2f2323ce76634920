// `npm start`: the local service and the app in a browser, until Ctrl-C.
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { environment, prepare } from './prepare.mjs';

prepare();

const servicePort = await freePort(4300);
const appPort = await freePort(8081);
const service = `http://127.0.0.1:${servicePort}`;
const address = `http://localhost:${appPort}`;
const env = { ...environment, LOCAL_SERVICE: service, SERVICE_PORT: String(servicePort), BROWSER: 'none' };

const parts = [
  spawn('node', ['--watch', '--watch-preserve-output', 'service/main.ts'], { env, stdio: 'inherit' }),
  spawn('expo', ['start', '--web', '--localhost', '--port', String(appPort)], {
    env,
    stdio: ['ignore', 'inherit', 'inherit'],
  }),
];
let stopping = false;
const stop = (code) => {
  if (stopping) return;
  stopping = true;
  for (const part of parts) part.kill('SIGTERM');
  process.exitCode = code;
};
for (const part of parts) part.on('exit', (code) => stop(code ?? 1));
process.on('SIGINT', () => stop(0));
process.on('SIGTERM', () => stop(0));

await answers(`${address}/`);
if (!stopping) {
  console.log(`
  The app:      ${address}
  Signing in:   press "Log in" and choose one of the ready creators; there is no password to type.
  The service:  ${service} (everything lives in its memory; it begins anew with each start)
  Ending it:    Ctrl-C
`);
}

/** The port that is asked for, or the next one that nobody uses. */
function freePort(port) {
  return new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(freePort(port + 1)));
    probe.listen(port, '127.0.0.1', () => probe.close(() => resolve(port)));
  });
}

async function answers(url) {
  while (!stopping) {
    const isUp = await fetch(url).then(
      (response) => response.ok,
      () => false,
    );
    if (isUp) return;
    await new Promise((resolve) => setTimeout(resolve, 300));
  }
}
