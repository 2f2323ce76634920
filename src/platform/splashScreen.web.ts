/** No-op: browsers have no splash screen. */
export const splashScreen = { keep: (): void => undefined, hide: (): void => undefined };
