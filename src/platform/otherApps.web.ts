import { simulationOf } from './simulation.web';

/** A browser can't see other apps. `?installed=snapchat` in the URL simulates the app with that scheme. */
export const otherApps = {
  async isInstalled(url: string): Promise<boolean> {
    const schemes = simulationOf('installed')?.split(',') ?? [];
    return schemes.some((scheme) => url.startsWith(`${scheme}:`));
  },

  async open(url: string): Promise<boolean> {
    window.alert(`A phone opens ${url} now.`);
    return true;
  },
};
