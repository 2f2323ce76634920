import { Linking } from 'react-native';

/** Links with which the system opens the app. */
export const incomingLinks = {
  /** The one that started the app, if one did. */
  launchLink: (): Promise<string | null | undefined> => Linking.getInitialURL(),

  subscribe(listener: (url: string) => void): () => void {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
