// The app leaves timers running that end with its process: the next try of an event, the flag kit's patience.
// In tests they end with the file, or they would keep its worker alive.
const running = new Set();

for (const name of ['setTimeout', 'setInterval']) {
  const start = globalThis[name];
  globalThis[name] = (...request) => {
    const timer = start(...request);
    running.add(timer);
    return timer;
  };
}

const { clearTimeout: stop } = globalThis;
afterAll(() => running.forEach((timer) => stop(timer)));
