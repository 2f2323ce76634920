/** Browsers have no secure storage, so secrets go in `sessionStorage` and are gone when the tab closes. */
export const credentials = {
  get: async (server: string): Promise<string | null> => window.sessionStorage.getItem(server),
  set: async (server: string, secret: string): Promise<void> => window.sessionStorage.setItem(server, secret),
  delete: async (server: string): Promise<void> => window.sessionStorage.removeItem(server),
};
