import type { Area } from '../../base/area.ts';
import { notFound } from '../../base/refusal.ts';
import { respond } from '../../base/responses.ts';
import type { World } from '../../base/world.ts';
import { drawPicture, isAvatarColor } from './draw.ts';

const SIZES = { square: [480, 480], wide: [640, 360], tall: [480, 640] } as const;
type Shape = keyof typeof SIZES;

/** The URL of a generated image. The same name always yields the same image; see `drawPicture` for the names. */
export const pictureUrl = (world: Pick<World, 'origin'>, name: string, shape: Shape = 'square') =>
  `${world.origin}/pictures/${shape}/${encodeURIComponent(name)}.png`;

const isShape = (name: string | undefined): name is Shape => name !== undefined && Object.hasOwn(SIZES, name);

/** PNG, because native image views don't render SVG. */
export const pictures: Area = {
  routes: {
    'GET /pictures/:shape/:name.png': ({ params: { shape, name = '' } }) => {
      const [width, height] = SIZES[isShape(shape) ? shape : 'square'];
      return respond(drawPicture(name, width, height), 'image/png');
    },
    // The ready-made profile pictures, as the static-asset host serves them. Apps recognise the format by its content.
    'GET /assets/:version/images/default-avatars/:color.webp': ({ params: { color = '' } }) => {
      if (!isAvatarColor(color)) throw notFound('Picture');
      return respond(drawPicture(`avatar-${color}`, 280, 280), 'image/png');
    },
  },
};
