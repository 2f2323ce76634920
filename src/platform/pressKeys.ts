const withRole = (...roles: string[]): string => roles.map((role) => `[role=${role}]`).join();

/** What each key presses besides buttons, which hear both by themselves. */
const pressed: Readonly<Record<string, string>> = {
  ' ': withRole('checkbox', 'radio', 'switch', 'menuitem', 'tab'),
  Enter: '[role=link]:not([href])',
};

/** In a browser our views are no links or check boxes but only called so: their keys are ours to follow. */
export function followPressKeys(): void {
  // Before the views themselves, which keep the keys that they know.
  window.addEventListener('keydown', follow, { capture: true });
}

function follow(event: KeyboardEvent): void {
  const focused = document.activeElement;
  const others = pressed[event.key];
  if (!others || !(focused instanceof HTMLElement) || !focused.matches(others)) return;
  event.preventDefault();
  if (!event.repeat) focused.click();
}
