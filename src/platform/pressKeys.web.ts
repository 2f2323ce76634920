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
  window.addEventListener('keydown', moveWithinGroup);
}

function follow(event: KeyboardEvent): void {
  const focused = document.activeElement;
  const others = pressed[event.key];
  if (!others || !(focused instanceof HTMLElement) || !focused.matches(others)) return;
  event.preventDefault();
  if (!event.repeat) focused.click();
}

const steps: Readonly<Record<string, number>> = { ArrowDown: 1, ArrowUp: -1 };

/** Arrows go round the rows of a menu or a group of choices. */
function moveWithinGroup(event: KeyboardEvent): void {
  const step = steps[event.key];
  const focused = document.activeElement;
  const group = focused?.closest(withRole('menu', 'radiogroup'));
  if (!step || !group || !focused?.matches(withRole('menuitem', 'radio'))) return;
  const rows = Array.from(group.querySelectorAll<HTMLElement>(withRole('menuitem', 'radio')));
  const open = rows.filter((row) => row.ariaDisabled !== 'true');
  event.preventDefault();
  open.at((open.findIndex((row) => row === focused) + step) % open.length)?.focus();
}
