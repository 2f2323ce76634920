// The app leaves timers running that end with its process: the next try of an event, the flag kit's patience.
// In tests they end with the file, or they would keep its worker alive.
const { clearTimeout: stop } = globalThis;
const running = new Set();
let hasEnded = false;

for (const name of ['setTimeout', 'setInterval']) {
  const start = globalThis[name];
  globalThis[name] = (...request) => {
    const timer = start(...request);
    // An answer that was still under way can start one after the last test.
    if (hasEnded) timer.unref();
    else running.add(timer);
    return timer;
  };
}

afterAll(() => {
  hasEnded = true;
  running.forEach((timer) => stop(timer));
});
