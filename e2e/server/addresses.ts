/** Ports that neither `npm start` nor another run on this machine uses. */
export const appPort = 4480;
export const servicePort = 4481;

export const appAddress = `http://localhost:${appPort}`;
export const serviceAddress = `http://127.0.0.1:${servicePort}`;
