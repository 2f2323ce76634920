/** A browser hands over no links: `#link=corvessa://shop` at the end of the address tries one, also while the app runs. */
function takeLink(): string | null {
  const link = new URLSearchParams(window.location.hash.slice(1)).get('link');
  // A reload must not follow it again.
  if (link) window.history.replaceState(null, '', window.location.pathname + window.location.search);
  return link;
}

export const incomingLinks = {
  launchLink: async () => takeLink(),

  subscribe(listener: (url: string) => void): () => void {
    const tell = () => {
      const link = takeLink();
      if (link) listener(link);
    };
    window.addEventListener('hashchange', tell);
    return () => window.removeEventListener('hashchange', tell);
  },
};
