import { account } from './areas/account/area.ts';
import { flags } from './areas/flags/area.ts';
import { identity } from './areas/identity/area.ts';
import { outside } from './areas/outside/area.ts';
import { pictures } from './areas/pictures/area.ts';
import { storage } from './areas/storage/area.ts';
import type { Area } from './base/area.ts';

/** Everything that the service answers. */
export const areas: Area[] = [identity, account, flags, outside, pictures, storage];
