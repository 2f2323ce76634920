import type { RefObject } from 'react';

/** A phone's screen reader goes through a list's cells by where they stand. */
export function useRecycledCell(_cell: RefObject<unknown>, _rowKey: string | undefined, _index: number): void {}
