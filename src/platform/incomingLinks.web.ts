/** Browsers get no deep links. Append `#link=corvessa://shop` to the URL to simulate one, even while the app runs. */
function takeLink(): string | null {
  const link = new URLSearchParams(window.location.hash.slice(1)).get('link');
  // A reload must not follow it again.
  if (link) window.history.replaceState(null, '', window.location.pathname + window.location.search);
  return link;
}

export const incomingLinks = {
  launchLink: async () => takeLink(),

  subscribe(listener: (url: string) => void): () => void {
    const onHashChange = () => {
      const link = takeLink();
      if (link) listener(link);
    };
    window.addEventListener('hashchange', onHashChange);
    // From `public/link.html` in another tab.
    const otherTabs = new BroadcastChannel('links');
    otherTabs.addEventListener('message', ({ data }: MessageEvent<string>) => listener(data));
    return () => {
      window.removeEventListener('hashchange', onHashChange);
      otherTabs.close();
    };
  },
};
