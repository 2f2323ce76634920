import type { Area } from '../../base/area.ts';
import { notFound } from '../../base/refusal.ts';
import { respond } from '../../base/responses.ts';
import { pick } from '../../story/chance.ts';
import { themeBackgroundPicture, themePicture } from '../appearance/themePicture.ts';
import { startingAvatar } from './avatars.ts';
import { isObjectName, onTable } from './objects.ts';
import { PALETTES } from './palettes.ts';
import { cover, PATTERNS, sign } from './prints.ts';

function draw(subject: string, variant: string): string | undefined {
  const palette = pick(PALETTES, subject, variant);
  if (isObjectName(subject)) return onTable(subject, palette);
  if (subject === 'cover') return cover(palette, variant);
  if (subject === 'sign') return sign(palette, variant);
  if (subject === 'pattern') return PATTERNS[variant]?.(palette);
  if (subject === 'theme') return themePicture(variant);
  if (subject === 'theme-background') return themeBackgroundPicture(variant);
  return undefined;
}

function drawn(content: string | undefined, height = 400): Response {
  if (!content) throw notFound('Picture');
  const size = `width="800" height="${height * 2}" viewBox="0 0 400 ${height}"`;
  return respond(`<svg xmlns="http://www.w3.org/2000/svg" ${size}>${content}</svg>`, 'image/svg+xml');
}

/** Pictures of things, signs and themes, drawn so that none has to be kept or licensed. */
export const drawings: Area = {
  routes: {
    'GET /drawings/:subject/:variant': ({ params: { subject = '', variant = '' } }) =>
      drawn(draw(subject, variant), subject.startsWith('theme') ? 640 : 400),
    // Where the public site keeps the pictures that a new creator may start with.
    'GET /site/images/default-avatars/:name': ({ params: { name = '' } }) =>
      drawn(startingAvatar(name.replace(/\.\w+$/, ''))),
  },
};
