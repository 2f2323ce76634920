// The app leaves timers running for as long as it lives, such as event retries and the flag SDK's timeouts.
// They are cleared after each test file, or they would keep its worker alive.
const { clearTimeout: stop } = globalThis;
const running = new Set();
let hasEnded = false;

for (const name of ['setTimeout', 'setInterval']) {
  const start = globalThis[name];
  globalThis[name] = (...args) => {
    const timer = start(...args);
    // A response that was still in flight can start one after the last test.
    if (hasEnded) timer.unref();
    else running.add(timer);
    return timer;
  };
}

afterAll(() => {
  hasEnded = true;
  running.forEach((timer) => stop(timer));
});
