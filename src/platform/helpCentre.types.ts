/** The articles, or a conversation with support. */
export type HelpSpace = 'articles' | 'messenger';

export type HelpCentre = {
  /** Sets the identity verification hash for the next `logIn`. */
  setUserHash: (hash: string) => Promise<void>;
  logIn: (user: { userId: string; email: string }) => Promise<void>;
  updateUser: (user: { name: string; email: string; customAttributes: Record<string, string> }) => Promise<void>;
  logOut: () => Promise<void>;
  /** Lets support replies arrive as push notifications. */
  setPushToken: (token: string) => Promise<void>;
  /** Shows the SDK's own screen over the app. Resolves to false if there is none. */
  present: (space: HelpSpace) => Promise<boolean>;
};
