/** Schemes that browsers can open as well as phones. */
export const webSchemes = ['https', 'http', 'mailto', 'tel', 'sms'];

/**
 * Every URL scheme that the app may open or probe; a URL from a link or a response must not start anything else.
 * `app.config.ts` declares them to both systems, because `canOpenURL` denies that an undeclared scheme has an app.
 */
export const urlSchemes = [...webSchemes, 'itms-apps', 'market', 'snapchat'];
