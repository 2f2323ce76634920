export type Push = {
  /** Asks the user, if the system hasn't done so before, and has the device registered. The listeners hear how it ended. */
  register: () => Promise<void>;
  /** The device's token: after a registration, and whenever the system gives it another. Returns the subscription's end. */
  onToken: (listener: (token: string) => void) => () => void;
  /** The user said no, or the device can't be registered. */
  onFailure: (listener: () => void) => () => void;
  setBadge: (count: number) => void;
};
