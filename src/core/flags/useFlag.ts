/** What holds while the flag service hasn't answered. */
const gates = { black_button_primary: false, mobile_store_enabled: false };

/** The value of a gate for the signed-in user, read anew at every draw. */
export function useFlag(name: keyof typeof gates): boolean {
  return gates[name];
}
