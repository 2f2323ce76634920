import * as SplashScreen from 'expo-splash-screen';

SplashScreen.setOptions({ fade: true });
void SplashScreen.preventAutoHideAsync();

/** The launch screen stays up until the app says that it has something to show. */
export const splashScreen = { hide: (): void => SplashScreen.hide() };
