/** A browser has no store that other pages' scripts can't reach, so secrets end with the tab. */
export const credentials = {
  get: async (server: string): Promise<string | null> => window.sessionStorage.getItem(server),
  set: async (server: string, secret: string): Promise<void> => window.sessionStorage.setItem(server, secret),
  delete: async (server: string): Promise<void> => window.sessionStorage.removeItem(server),
};
