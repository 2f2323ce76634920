/*
 * Holds the style sheet of the service's own pages as one string, which the page layout puts into
 * a `<style>` element of each document. The font faces come first, then the colours as custom
 * properties, then the rules that use them. Pages can add styles of their own in the body, and
 * those win over rules of equal specificity here because they come later.
 */
import { fontFaces } from './fonts.ts';

/**
 * The text is inserted without escaping, so it must not contain a closing style tag.
 * `light-dark()` picks its first colour in light mode and its second in dark mode, and works only
 * because `color-scheme` names both. `--button` has one value for both modes, as its label is
 * white in each. The gradient of `.face` reads `--from` and `--to`, which are not defined here:
 * the element or an ancestor has to set them. `all: unset` also clears `box-sizing`, so the
 * buttons in `.creators` set it again.
 */
export const style = `
${fontFaces}
:root {
  color-scheme: light dark;
  --page: light-dark(#f3f3f1, #000);
  --card: light-dark(#fff, #1a1b1a);
  --field: light-dark(#f7f7f5, #0c0d0c);
  --line: light-dark(#e4e4e1, #383a36);
  --text: light-dark(#0b0b0a, #fff);
  --soft: light-dark(#63655f, #a6a8a1);
  --accent: light-dark(#8b34ce, #a65be2);
  --button: #8129d9;
  --error: light-dark(#b3261e, #ff8a80);
}
* { box-sizing: border-box; margin: 0; }
body {
  min-height: 100dvh; display: grid; grid-template-columns: minmax(0, 1fr); place-items: center; padding: 24px 16px;
  background: var(--page); color: var(--text);
  font: 16px/1.45 Inter, system-ui, -apple-system, 'Segoe UI', Roboto, sans-serif;
  -webkit-text-size-adjust: 100%;
}
main { width: 100%; max-width: 400px; display: grid; gap: 20px; }
.brand { display: flex; align-items: center; justify-content: center; gap: 10px; font-weight: 800; font-size: 20px; letter-spacing: -0.03em; }
.brand svg { color: var(--accent); }
header { text-align: center; display: grid; gap: 4px; }
h1 { font-size: 28px; font-weight: 800; line-height: 1.15; letter-spacing: -0.03em; }
header p { text-wrap: balance; }
header p, footer, .hint { color: var(--soft); }
.card { background: var(--card); border-radius: 20px; padding: 16px; display: grid; gap: 14px; box-shadow: 0 1px 2px rgb(0 0 0 / 5%), 0 8px 24px rgb(0 0 0 / 4%); }
.card img { width: 100%; border-radius: 12px; }
.creators { padding: 6px; gap: 0; }
.creators button {
  all: unset; box-sizing: border-box; width: 100%; display: flex; align-items: center; gap: 12px; min-height: 64px;
  padding: 8px 10px; border-radius: 14px; cursor: pointer;
}
.creators button:hover, .creators button:active { background: var(--field); }
.creators strong { display: block; font-weight: 600; }
.creators small { display: block; color: var(--soft); font-size: 14px; }
.creators svg { margin-left: auto; flex: none; color: var(--soft); }
.face { flex: none; width: 44px; height: 44px; border-radius: 50%; display: grid; place-items: center; color: #fff; font-weight: 600; }
.face:nth-child(1) { background: linear-gradient(140deg, var(--from), var(--to)); }
.or { display: flex; align-items: center; gap: 12px; color: var(--soft); font-size: 14px; }
.or::before, .or::after { content: ''; flex: 1; height: 1px; background: var(--line); }
label { display: grid; gap: 6px; font-weight: 600; font-size: 14px; }
input {
  width: 100%; height: 48px; padding: 0 14px; border-radius: 12px; border: 1px solid var(--line); background: var(--field);
  color: inherit; font: inherit; font-size: 16px; font-weight: 400;
}
.hint { font-weight: 400; font-size: 13px; }
.submit {
  height: 50px; border: 0; border-radius: 999px; background: var(--button); color: #fff; font: inherit; font-weight: 600; cursor: pointer;
}
a.submit { display: grid; place-items: center; text-decoration: none; }
.card a:not(.submit) { color: var(--accent); font-weight: 600; }
.submit:active { filter: brightness(0.9); }
:focus-visible { outline: 3px solid color-mix(in srgb, var(--accent) 55%, transparent); outline-offset: 2px; }
.problem { color: var(--error); font-size: 14px; font-weight: 600; }
h2 { font-size: 17px; font-weight: 600; letter-spacing: -0.01em; }
footer { text-align: center; font-size: 15px; display: grid; gap: 16px; }
footer a { display: inline-block; padding: 12px 6px; color: var(--accent); font-weight: 600; text-decoration: none; }
footer small { font-size: 12.5px; line-height: 1.4; text-wrap: balance; }
`;
