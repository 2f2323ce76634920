type OpenRow = { owner: object; close: () => void };

/** The one row of the whole app that stands open, if any does. */
let openRow: OpenRow | null = null;

/** A row that opens says how to close it, and the one that was open until now closes. */
export function takeOpenPlace(owner: object, close: () => void): void {
  if (openRow?.owner !== owner) closeOpenRow();
  openRow = { owner, close };
}

/** A row that has closed or gone leaves its place, unless another one has it by now. */
export function leaveOpenPlace(owner: object): void {
  if (openRow?.owner === owner) openRow = null;
}

/** Closes the open row, wherever it is: when a drag begins, say, or a menu opens. */
export function closeOpenRow(): void {
  const { close } = openRow ?? {};
  openRow = null;
  close?.();
}
