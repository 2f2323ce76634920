import type { World } from '../../base/world.ts';
import type { ObjectName } from './objects.ts';

type Subject = ObjectName | 'cover' | 'sign' | 'pattern' | 'theme' | 'theme-background';

/** The URL of an SVG drawing. `variant` determines its colours and details. */
export const drawingUrl = ({ origin }: Pick<World, 'origin'>, subject: Subject, variant: string): string =>
  `${origin}/drawings/${subject}/${encodeURIComponent(variant)}`;
