/** Ports that `npm start` doesn't use. `JOURNEYS_PORT` lets two checkouts run their journeys at once. */
export const appPort = Number(process.env.JOURNEYS_PORT ?? 4480);
export const servicePort = appPort + 1;

export const appUrl = `http://localhost:${appPort}`;
export const serviceUrl = `http://127.0.0.1:${servicePort}`;
