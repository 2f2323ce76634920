// `npm start`: the local service and the app in a browser, until Ctrl-C.
import { createServer } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { prepare, startTool } from './prepare.mjs';

prepare();

const servicePort = await freePort(Number(process.env.SERVICE_PORT ?? 4300));
const appPort = await freePort(Number(process.env.APP_PORT ?? 8081));
const serviceUrl = `http://127.0.0.1:${servicePort}`;
const appUrl = `http://localhost:${appPort}`;
const env = {
  LOCAL_SERVICE: serviceUrl,
  SERVICE_PORT: String(servicePort),
  BROWSER: 'none',
  // One bundle with every screen. By default Metro bundles a lazy screen when it is first opened, which takes seconds.
  EXPO_NO_METRO_LAZY: '1',
};

const children = [
  startTool('node', ['--watch', '--watch-preserve-output', 'service/main.ts'], { env }),
  startTool('expo', ['start', '--web', '--localhost', '--port', String(appPort)], {
    env,
    stdio: ['ignore', 'pipe', 'inherit'],
  }),
];
// Piped, because on a TTY Expo prints keyboard shortcuts and a QR code, none of which work here.
children[1].stdout.pipe(process.stdout);
let stopping = false;
const stop = (code) => {
  if (stopping) return;
  stopping = true;
  for (const child of children) child.kill('SIGTERM');
  process.exitCode = code;
};
for (const child of children) child.on('exit', (code) => stop(code ?? 1));
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => stop(0));

await fetchWhenUp(`${serviceUrl}/_control`);
await buildApp();
if (!stopping) {
  console.log(`
  The app:      ${appUrl} (a desktop window shows it in a phone-sized frame)
  Signing in:   press "Log in" and choose one of the ready creators; there is no password to type.
  Controls:     ${serviceUrl}/_control has slow responses, refusals and flags to try
  The data:     lives in the local service's memory, and is reset at each start
  Ending it:    Ctrl-C
`);
}

/** The given port, or the next free one. */
function freePort(port) {
  return new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(freePort(port + 1)));
    probe.listen(port, '127.0.0.1', () => probe.close(() => resolve(port)));
  });
}

/** Metro bundles on the first request. Making it here spares the user a long wait on a blank page. */
async function buildApp() {
  const script = /<script src="([^"]+)"/.exec(await fetchWhenUp(appUrl))?.[1];
  if (script) await fetchWhenUp(new URL(script.replaceAll('&amp;', '&'), appUrl));
}

/** Retries until the server responds, and returns the body. */
async function fetchWhenUp(url) {
  while (!stopping) {
    try {
      return await (await fetch(url)).text();
    } catch {
      await wait(300);
    }
  }
  return '';
}
