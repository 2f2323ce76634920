/** No-op: browsers have no splash screen. */
export const splashScreen = { hide: (): void => undefined };
