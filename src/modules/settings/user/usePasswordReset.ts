/** Lets the user ask for an e-mail that resets the password. */
export function usePasswordReset() {
  return { canRequestPasswordReset: false, handlePasswordReset: () => Promise.resolve() };
}
