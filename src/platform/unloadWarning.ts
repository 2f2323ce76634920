/** A phone closes an app without asking it. */
export function useUnloadWarning(_isActive: boolean): void {}
