const turned = ['checkbox', 'radio', 'switch', 'menuitem', 'tab'].map((role) => `[role=${role}]`).join();

/** The Space key presses what has the focus. Our views hear it by themselves only where they are buttons. */
export function followSpaceKey(): void {
  window.addEventListener('keydown', (event) => {
    const focused = document.activeElement;
    if (event.key !== ' ' || !(focused instanceof HTMLElement) || !focused.matches(turned)) return;
    event.preventDefault();
    if (!event.repeat) focused.click();
  });
}
