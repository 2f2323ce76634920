export type HelpCentre = {
  /** Proves that whoever logs in next is the user they claim to be. */
  setUserHash: (hash: string) => Promise<void>;
  logIn: (user: { userId: string; email: string }) => Promise<void>;
  updateUser: (user: { name: string; email: string; customAttributes: Record<string, string> }) => Promise<void>;
  logOut: () => Promise<void>;
  /** Lets the help centre's answers reach the phone while the app is closed. */
  setPushToken: (token: string) => Promise<void>;
};
