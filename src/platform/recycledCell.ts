import type { RefObject } from 'react';

/** No-op: on phones, screen readers go through cells by their position on screen. */
export function useRecycledCell(_cell: RefObject<unknown>, _rowKey: string | undefined, _index: number): void {}
