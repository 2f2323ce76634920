let region: HTMLElement | undefined;

/** Browsers speak whatever changes within a live region. */
export function announce(text: string): void {
  region ??= createLiveRegion();
  region.textContent = text;
}

function createLiveRegion(): HTMLElement {
  const element = document.createElement('div');
  element.setAttribute('role', 'status');
  element.style.cssText = 'position:fixed;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';
  return document.body.appendChild(element);
}
