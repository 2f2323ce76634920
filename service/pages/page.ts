import { markup, Markup } from './markup.ts';
import { style } from './style.ts';

const mark = markup`<svg width="28" height="28" viewBox="0 0 28 28" aria-hidden="true"><path fill="currentColor"
  d="M14 1a13 13 0 1 0 11.7 18.7l-6-3A6.3 6.3 0 1 1 19.6 11l6-3A13 13 0 0 0 14 1Z"/></svg>`;

/** The frame of every page that the service shows to a person. */
export const page = (language: string, title: string, hint: string, content: Markup) =>
  markup`<!doctype html>
<html lang="${language}">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
    <link rel="icon" href="data:,">
    <title>${title} · Corvessa</title>
    <style>${new Markup(style)}</style>
  </head>
  <body>
    <main>
      <p class="brand">${mark}Corvessa</p>
      <header><h1>${title}</h1><p>${hint}</p></header>
      ${content}
    </main>
  </body>
</html>`.text;
