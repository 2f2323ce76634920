const withRole = (...roles: string[]): string => roles.map((role) => `[role=${role}]`).join();

/** The elements that each key activates. Buttons aren't listed: they handle both keys already. */
const selectorsByKey: Readonly<Record<string, string>> = {
  ' ': withRole('checkbox', 'radio', 'switch', 'menuitem', 'tab'),
  Enter: '[role=link]:not([href])',
};

/** Our controls are `div`s with ARIA roles, so browsers don't give them the keyboard behaviour of those roles. */
export function installKeyHandlers(): void {
  // Capture phase, because the views stop the propagation of keys that they handle.
  window.addEventListener('keydown', pressFocused, { capture: true });
  window.addEventListener('keydown', moveWithinGroup);
}

function pressFocused(event: KeyboardEvent): void {
  const focused = document.activeElement;
  const selector = selectorsByKey[event.key];
  if (!selector || !(focused instanceof HTMLElement) || !focused.matches(selector)) return;
  event.preventDefault();
  if (!event.repeat) focused.click();
}

const steps: Readonly<Record<string, number>> = { ArrowDown: 1, ArrowUp: -1 };

/** Arrow keys move the focus through a menu or radio group, wrapping around at the ends. */
function moveWithinGroup(event: KeyboardEvent): void {
  const step = steps[event.key];
  const focused = document.activeElement;
  const group = focused?.closest(withRole('menu', 'radiogroup'));
  if (!step || !group || !focused?.matches(withRole('menuitem', 'radio'))) return;
  const rows = Array.from(group.querySelectorAll<HTMLElement>(withRole('menuitem', 'radio')));
  const enabled = rows.filter((row) => row.ariaDisabled !== 'true');
  event.preventDefault();
  enabled.at((enabled.findIndex((row) => row === focused) + step) % enabled.length)?.focus();
}
