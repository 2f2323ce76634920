/** Everything that doesn't depend on the page's appearance settings. */
export const style = `
* { box-sizing: border-box; margin: 0; }
html { background: var(--behind); -webkit-text-size-adjust: 100%; }
body { min-height: 100dvh; padding: 56px 16px 32px; color: var(--text); font: 400 16px/1.5 Page, system-ui, sans-serif; font-synthesis: none; overflow-wrap: anywhere; }
body::before, .backdrop { content: ''; position: fixed; inset: 0; z-index: -1; width: 100%; height: 100%; background: var(--page); }
.backdrop { object-fit: cover; }
.scrim { position: fixed; inset: 0; z-index: -1; background: color-mix(in srgb, var(--on-text), transparent 50%); }
main { display: flex; flex-direction: column; gap: 16px; max-width: 560px; min-height: calc(100dvh - 88px); margin: 0 auto; }
a { color: inherit; text-decoration: none; -webkit-tap-highlight-color: transparent; }
:focus-visible { outline: 3px solid var(--text); outline-offset: 3px; }

header { display: grid; justify-items: center; gap: 6px; text-align: center; }
header > img, .initials { width: 96px; height: 96px; margin-bottom: 8px; border-radius: 50%; object-fit: cover; }
header.CIRCLE_MEDIUM > :is(img, .initials) { width: 128px; height: 128px; }
header.HERO > img { width: calc(100% + 32px); height: min(100vw, 420px); margin: -56px -16px -28px; border-radius: 0; background: var(--hero); mask: linear-gradient(#000 62%, transparent); }
header.HERO > img ~ h1 { font-size: 32px; }
@media (min-width: 620px) { header.HERO > img { margin-top: -24px; border-radius: 32px 32px 0 0; } }
.initials { display: grid; place-items: center; font-size: 38px; font-weight: 600; background: color-mix(in srgb, var(--text), transparent 88%); }
h1 { position: relative; font-size: 24px; font-weight: 700; line-height: 1.2; letter-spacing: -0.015em; text-wrap: balance; }
header p { max-width: 36ch; text-wrap: balance; }

.icons { display: flex; flex-wrap: wrap; justify-content: center; gap: 4px; margin: -4px 0; }
.icons a { width: 44px; height: 44px; display: grid; place-items: center; border-radius: 50%; }
.icons svg { transition: scale 0.15s; }
.icons a:hover svg { scale: 1.15; }
.icons text { font: 700 11px/1 system-ui, sans-serif; letter-spacing: -0.02em; }

.tabs { display: flex; align-self: center; gap: 2px; padding: 4px; border-radius: 999px; background: color-mix(in srgb, var(--text), transparent 90%); }
.tabs a { min-height: 36px; padding: 6px 20px; border-radius: 999px; font-weight: 600; }
.tabs [aria-current] { background: var(--text); color: var(--on-text); }

.link {
  position: relative; display: flex; align-items: center; justify-content: center; min-height: 64px; padding: 8px 60px;
  color: var(--button-text); border-radius: var(--corner, 0); font-weight: 600; line-height: 1.3; text-align: center; transition: transform 0.15s, filter 0.15s;
}
.link:hover { transform: scale(1.015); }
.link:active { transform: scale(0.985); }
.link img { position: absolute; left: 8px; width: 48px; height: 48px; border-radius: calc(var(--corner, 0px) * 0.75); object-fit: cover; }
.link .lock { position: absolute; right: 20px; opacity: 0.6; }
.link.featured { min-height: 180px; aspect-ratio: 7 / 4; padding: 0; align-items: end; overflow: hidden; }
.link.featured img { inset: 0; width: 100%; height: 100%; border-radius: 0; }
.link.featured span { position: relative; width: 100%; padding: 64px 20px 18px; color: #fff; font-size: 18px; text-align: left; background: linear-gradient(transparent, rgb(0 0 0 / 74%)); }
section { display: grid; gap: 16px; min-width: 0; }
h2 { padding-top: 12px; font-size: 18px; font-weight: 600; line-height: 1.3; text-align: center; }
.grid { display: grid; grid-template-columns: repeat(2, minmax(0, 1fr)); gap: 12px; }
.carousel { display: flex; gap: 12px; margin: 0 -16px; padding: 2px 16px 24px; overflow-x: auto; scroll-snap-type: x mandatory; scroll-padding: 16px; scrollbar-width: none; }
.carousel .link { flex: 0 0 68%; scroll-snap-align: start; }
:is(.grid, .carousel) .link { flex-direction: column; justify-content: start; gap: 10px; min-height: 96px; padding: 10px 10px 16px; }
:is(.grid, .carousel) .link:not(:has(img)) { justify-content: center; }
:is(.grid, .carousel) .link img { position: static; width: 100%; height: auto; aspect-ratio: 4 / 3; }

.product { display: grid; align-content: start; gap: 2px; font-weight: 500; line-height: 1.35; }
.product img { width: 100%; aspect-ratio: 1; margin-bottom: 6px; border-radius: 16px; object-fit: cover; }
.banner { padding: 12px 16px; border-radius: 14px; text-align: center; background: color-mix(in srgb, var(--text), transparent 90%); }
.made { align-self: center; display: flex; align-items: center; gap: 8px; min-height: 44px; margin-top: auto; padding: 0 16px; border-radius: 999px; }

.warning { position: fixed; inset: 0; z-index: 2; display: grid; place-content: center; gap: 16px; padding: 32px; text-align: center; color: #fff; background: rgb(12 13 12 / 92%); }
.warning label { min-height: 48px; display: grid; place-items: center; border-radius: 999px; background: #fff; color: #0b0b0a; font-weight: 600; }
#seen { position: absolute; opacity: 0; }
#seen:checked ~ .warning { display: none; }

@media (prefers-reduced-motion: no-preference) {
  .BUZZ { animation: buzz 2.4s infinite; } .WOBBLE { animation: wobble 2.4s infinite; } .POP { animation: pop 2.4s infinite; } .SWIPE { animation: swipe 2.4s infinite; }
}
@keyframes buzz { 0%, 20%, 100% { translate: 0; } 4%, 12% { translate: -3px; } 8%, 16% { translate: 3px; } }
@keyframes wobble { 0%, 24%, 100% { rotate: 0deg; } 6%, 18% { rotate: -1.2deg; } 12% { rotate: 1.2deg; } }
@keyframes pop { 0%, 24%, 100% { scale: 1; } 12% { scale: 1.035; } }
@keyframes swipe { 0%, 24%, 100% { translate: 0; } 12% { translate: 10px; } }
`;
