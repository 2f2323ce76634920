import type { Palette } from '@/modules/common';

export type Drawing = (palette: Palette) => React.ReactElement;

/** A stroke with round ends. */
export const line = { strokeLinecap: 'round', strokeLinejoin: 'round', fill: 'none' } as const;
