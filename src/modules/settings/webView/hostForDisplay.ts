/** The host that a page's header shows in place of a title, or the whole URL if there is none. */
export function hostForDisplay(url: string): string {
  const [host] = url
    .replace(/^https?:\/\//i, '')
    .replace(/^www\./i, '')
    .split('/');
  return host || url;
}
