/** The place for a kit that lets a user report a fault by shaking the phone. None is in use. */
export const ShakeToReport = {
  initialise: async (): Promise<void> => undefined,
  updateCurrentScreen: (_screenName: string): void => undefined,
  registerUser: (_id: string, _email: string): void => undefined,
  unregisterUser: (): void => undefined,
};
