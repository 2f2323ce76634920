const first = Number(process.env.BENCH_PORT ?? 4490);

export const ports = { proxy: first, service: first + 1, app: first + 2, empty: first + 3 };

/** The apps reach the local service through a proxy, which adds the latency and counts the bytes. */
export const serviceUrl = `http://127.0.0.1:${ports.proxy}`;
