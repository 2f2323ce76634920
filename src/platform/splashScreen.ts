import * as SplashScreen from 'expo-splash-screen';

SplashScreen.setOptions({ fade: true });
void SplashScreen.preventAutoHideAsync();

/** The splash screen stays up until `hide` is called. */
export const splashScreen = { hide: (): void => SplashScreen.hide() };
