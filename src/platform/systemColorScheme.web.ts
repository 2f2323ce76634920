/** For what the browser draws within the app: scroll bars, filled-in fields, the page behind it. */
export function setSystemColorScheme(scheme: 'light' | 'dark'): void {
  document.documentElement.style.colorScheme = scheme;
}
