/*
 * Wraps content in the HTML document that the service's own pages share, and returns it as a
 * string. Language, title and hint are strings and are escaped; `content` is `Markup` and goes in
 * unchanged, as does the style sheet, whose quotes would break if escaped.
 */
import { markup, Markup } from './markup.ts';
import { style } from './style.ts';

export const logo = markup`<svg width="26" height="26" viewBox="-316 -316 632 632" aria-hidden="true">
  <path d="M203-156a256 256 0 1 0 0 312" fill="none" stroke="currentColor" stroke-width="120" stroke-linecap="round"/>
  <circle cx="230" r="74" fill="currentColor"/></svg>`;

/** The layout shared by the service's own HTML pages. */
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
      <p class="brand">${logo}Corvessa</p>
      <header><h1>${title}</h1><p>${hint}</p></header>
      ${content}
    </main>
  </body>
</html>`.text;
