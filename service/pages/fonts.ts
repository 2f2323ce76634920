/*
 * Declares the weights of a font in CSS and serves their files from an installed package, under a
 * path that both parts share.
 */
import { readFile } from 'node:fs/promises';
import type { Call } from '../base/call.ts';
import { notFound } from '../base/refusal.ts';
import { respond } from '../base/responses.ts';

export const FONT_PATH = '/_typeface/';

/**
 * Each name is a URL ending, a folder and part of a file name. Its leading digits are the weight:
 * `400Regular` gives 400.
 */
const faces = ['400Regular', '600SemiBold', '800ExtraBold'];

/** The app's font, so that the log-in page matches the app. */
export const fontFaces = faces
  .map(
    (face) =>
      `@font-face { font-family: Inter; font-weight: ${Number.parseInt(face, 10)}; src: url(${FONT_PATH}${face}); }`,
  )
  .join('\n');

export async function serveFont({ url }: Call): Promise<Response> {
  const face = faces.find((known) => url.pathname === FONT_PATH + known);
  if (!face) throw notFound('Typeface');
  const response = respond(
    await readFile(`node_modules/@expo-google-fonts/inter/${face}/Inter_${face}.ttf`),
    'font/ttf',
  );
  response.headers.set('cache-control', 'max-age=86400');
  return response;
}
