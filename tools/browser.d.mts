/**
 * Types the browser lookup, which returns a path or exits.
 */
export function findBrowser(): string;
