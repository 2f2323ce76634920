import { Linking } from 'react-native';

/** Deep links that open the app. */
export const incomingLinks = {
  /** The link that launched the app, if any. */
  launchLink: (): Promise<string | null | undefined> => Linking.getInitialURL(),

  subscribe(listener: (url: string) => void): () => void {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
