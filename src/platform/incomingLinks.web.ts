/** A browser hands over no links: `#link=corvessa://shop` at the end of the address tries one, also while the app runs. */
function linkInAddress(): string | null {
  return new URLSearchParams(window.location.hash.slice(1)).get('link');
}

export const incomingLinks = {
  launchLink: async () => linkInAddress(),

  subscribe(listener: (url: string) => void): () => void {
    const tell = () => {
      const link = linkInAddress();
      if (link) listener(link);
    };
    window.addEventListener('hashchange', tell);
    return () => window.removeEventListener('hashchange', tell);
  },
};
