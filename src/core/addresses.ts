/** What records of any kind may keep of an address: its query and fragment can hold tokens and what people typed. */
export const withoutQuery = (address: string): string => address.replace(/[?#].*$/s, '');

/** Nothing for what is no address. */
export const parseAddress = (address: string | null | undefined): URL | undefined =>
  address && URL.canParse(address) ? new URL(address) : undefined;

/** Nothing for what is no page of the web. */
export function parseWebAddress(address: string): URL | undefined {
  const url = parseAddress(address);
  return url && /^https?:$/.test(url.protocol) ? url : undefined;
}
