/** Placeholder for a shake-to-report SDK. None is integrated. */
export const ShakeToReport = {
  initialise: async (): Promise<void> => undefined,
  updateCurrentScreen: (_screenName: string): void => undefined,
  registerUser: (_id: string, _email: string): void => undefined,
  unregisterUser: (): void => undefined,
};
