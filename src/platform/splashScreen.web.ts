/** The page's own background is all that a browser shows before the app. */
export const splashScreen = { hide: (): void => undefined };
