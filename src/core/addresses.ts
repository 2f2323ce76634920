/** What records of any kind may keep of an address: its query and fragment can hold tokens and what people typed. */
export const withoutQuery = (address: string): string => address.replace(/[?#].*$/s, '');
