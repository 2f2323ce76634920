/** Longer than the pause in a double tap. */
const HOLD_MS = 400;

let cover: HTMLElement | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

/** A browser sends a click whatever becomes of the touch. So a cover takes both, and a browser's test waits until it goes. */
export function holdPresses(): void {
  cover ??= createCover();
  document.body.append(cover);
  clearTimeout(timer);
  timer = setTimeout(() => cover?.remove(), HOLD_MS);
}

function createCover(): HTMLElement {
  const element = document.createElement('div');
  element.dataset.testid = 'press-hold';
  Object.assign(element.style, { position: 'fixed', inset: 0, zIndex: 2 ** 31 - 1 });
  // A field keeps its focus, and a touch that outlasts the cover sends no click.
  for (const type of ['mousedown', 'touchstart']) {
    element.addEventListener(type, (event) => event.preventDefault(), { passive: false });
  }
  return element;
}

/** The cover sees to it. */
export const arePressesHeld = (): boolean => false;
