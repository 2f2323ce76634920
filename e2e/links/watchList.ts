/**
 * Runs in the page. Records the visible rows on every frame, and every toast.
 * A row is recorded as its title, with "- " before it in a collection and " (hidden)" after it when it is switched off.
 */
export function watchList() {
  const watched = { rows: [] as string[], history: [] as string[][], toasts: [] as string[] };
  let toast: string | undefined;

  function readRows(): string[] {
    return [...document.querySelectorAll('[data-testid="linkListItemContainer"]')]
      .map((row) => ({ row, box: row.getBoundingClientRect() }))
      .filter(({ row, box }) => box.bottom > 0 && box.top < innerHeight && row.checkVisibility({ checkOpacity: true }))
      .sort((one, other) => one.box.top - other.box.top)
      .map(({ row }) => {
        const title = row.querySelector<HTMLElement>('[role="button"]')?.innerText.split('\n')[0];
        const isMember = row.closest('[data-testid="member-row"]');
        const isHidden = row.querySelector('[role="switch"][aria-checked="false"]');
        return `${isMember ? '- ' : ''}${title}${isHidden ? ' (hidden)' : ''}`;
      });
  }

  function record() {
    const rows = readRows();
    if (rows.join() !== watched.rows.join()) watched.history.push(rows);
    watched.rows = rows;
    const shown = [...document.querySelectorAll<HTMLElement>('[data-testid="toast"]')].at(-1)?.innerText;
    if (shown && shown !== toast) watched.toasts.push(shown);
    toast = shown;
    requestAnimationFrame(record);
  }

  record();
  return watched;
}
