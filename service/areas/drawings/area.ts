/*
 * Serves generated SVG pictures at an address made of a subject and a variant. The route strips
 * ".svg" from the variant, draw chooses the drawing and its colours, and svgResponse wraps the
 * content in an `svg` element. Nothing is looked up in an account.
 */
import type { Area } from '../../base/area.ts';
import { notFound } from '../../base/refusal.ts';
import { respond } from '../../base/responses.ts';
import { pick } from '../../story/chance.ts';
import { themeBackgroundPicture, themePicture } from '../appearance/themePicture.ts';
import { isObjectName, onTable } from './objects.ts';
import { PALETTES } from './palettes.ts';
import { cover, logo, patternPicture } from './prints.ts';

/**
 * For objects the variant influences only the palette; prints and themes also use it for their
 * content. An unknown subject gives undefined.
 */
function draw(subject: string, variant: string): string | undefined {
  const palette = pick(PALETTES, subject, variant);
  if (isObjectName(subject)) return onTable(subject, palette);
  if (subject === 'cover') return cover(palette, variant);
  if (subject === 'sign') return logo(palette, variant);
  if (subject === 'pattern') return patternPicture(variant, palette);
  if (subject === 'theme') return themePicture(variant);
  if (subject === 'theme-background') return themeBackgroundPicture(variant);
  return undefined;
}

function svgResponse(content: string | undefined, height = 400): Response {
  // Turns missing or empty content into a "not found" refusal.
  if (!content) throw notFound('Picture');
  // Drawn at twice the view box: a theme's 400 by 640 units become 800 by 1280 pixels.
  const size = `width="800" height="${height * 2}" viewBox="0 0 400 ${height}"`;
  return respond(`<svg xmlns="http://www.w3.org/2000/svg" ${size}>${content}</svg>`, 'image/svg+xml');
}

/** Generated SVG drawings of products, logos and themes, so that no image has to be stored or licensed. */
export const drawings: Area = {
  routes: {
    'GET /drawings/:subject/:variant': ({ params: { subject = '', variant = '' } }) =>
      svgResponse(draw(subject, variant.replace(/\.svg$/, '')), subject.startsWith('theme') ? 640 : 400),
  },
};
