// `npm start`: the local service and the app in a browser, until Ctrl-C.
import { createServer } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { prepare, startTool } from './prepare.mjs';

prepare();

const servicePort = await freePort(4300);
const appPort = await freePort(8081);
const service = `http://127.0.0.1:${servicePort}`;
const address = `http://localhost:${appPort}`;
const env = {
  LOCAL_SERVICE: service,
  SERVICE_PORT: String(servicePort),
  BROWSER: 'none',
  // One bundle with every screen. By default Metro bundles a lazy screen when it is first opened, which takes seconds.
  EXPO_NO_METRO_LAZY: '1',
};

const parts = [
  startTool('node', ['--watch', '--watch-preserve-output', 'service/main.ts'], { env }),
  startTool('expo', ['start', '--web', '--localhost', '--port', String(appPort)], {
    env,
    stdio: ['ignore', 'pipe', 'inherit'],
  }),
];
// To a terminal of its own the bundler would offer keys and a code to scan, none of which work here.
parts[1].stdout.pipe(process.stdout);
let stopping = false;
const stop = (code) => {
  if (stopping) return;
  stopping = true;
  for (const part of parts) part.kill('SIGTERM');
  process.exitCode = code;
};
for (const part of parts) part.on('exit', (code) => stop(code ?? 1));
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => stop(0));

await textOf(`${service}/_control`);
await buildApp();
if (!stopping) {
  console.log(`
  The app:      ${address} (a desktop window shows it in a phone-sized frame)
  Signing in:   press "Log in" and choose one of the ready creators; there is no password to type.
  Controls:     ${service}/_control has slow answers, refusals and flags to try
  The data:     lives in the local service's memory, and begins anew with each start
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

/** The app is built when it is first asked for: better now than behind a white page. */
async function buildApp() {
  const script = /<script src="([^"]+)"/.exec(await textOf(address))?.[1];
  if (script) await textOf(new URL(script.replaceAll('&amp;', '&'), address));
}

/** Waits until somebody answers there. */
async function textOf(url) {
  while (!stopping) {
    try {
      return await (await fetch(url)).text();
    } catch {
      await wait(300);
    }
  }
  return '';
}
