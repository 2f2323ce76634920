/** No-op: phones close an app without warning. */
export function useUnloadWarning(_isActive: boolean): void {}
