/** Sets the colour scheme of browser UI inside the app: scroll bars, autofilled fields, the page background. */
export function setSystemColorScheme(scheme: 'light' | 'dark'): void {
  document.documentElement.style.colorScheme = scheme;
}
