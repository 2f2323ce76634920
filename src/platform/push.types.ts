export type Push = {
  /** Requests permission if needed and registers the device. The result goes to `onToken` or `onFailure`. */
  register: () => Promise<void>;
  /** Called after registration, and whenever the token changes. Returns a function that unsubscribes. */
  onToken: (listener: (token: string) => void) => () => void;
  /** Called if the user refuses permission, or the device can't be registered. */
  onFailure: (listener: () => void) => () => void;
  setBadge: (count: number) => void;
};
