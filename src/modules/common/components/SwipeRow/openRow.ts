type OpenRow = { owner: object; close: () => void };

/** At most one row in the whole app is open. */
let openRow: OpenRow | null = null;

/** Closes the row that was open before. */
export function registerOpenRow(owner: object, close: () => void): void {
  if (openRow?.owner !== owner) closeOpenRow();
  openRow = { owner, close };
}

export function unregisterOpenRow(owner: object): void {
  if (openRow?.owner === owner) openRow = null;
}

/** Closes the open row in any list, e.g. when a drag begins or a menu opens. */
export function closeOpenRow(): void {
  const { close } = openRow ?? {};
  openRow = null;
  close?.();
}
