import * as SplashScreen from 'expo-splash-screen';

export const splashScreen = {
  /** Keeps the splash screen up until `hide`. Call it before the first render, or the system hides it then. */
  keep(): void {
    SplashScreen.setOptions({ fade: true });
    void SplashScreen.preventAutoHideAsync();
  },
  hide: (): void => SplashScreen.hide(),
};
