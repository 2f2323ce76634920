export const style = `
* { box-sizing: border-box; margin: 0; }
html { background: var(--page) fixed; min-height: 100%; -webkit-text-size-adjust: 100%; }
body { color: var(--text); font: 500 16px/1.4 var(--font); padding: 64px 16px 40px; min-height: 100dvh; }
main { max-width: 580px; margin: 0 auto; display: grid; gap: 16px; }
.backdrop { position: fixed; inset: 0; width: 100%; height: 100%; object-fit: cover; z-index: -1; }
header { display: grid; justify-items: center; gap: 8px; text-align: center; }
header > img { width: 96px; height: 96px; border-radius: 50%; object-fit: cover; }
header.hero > img { width: calc(100% + 32px); height: 340px; margin: -64px -16px 8px; border-radius: 0; mask: linear-gradient(#000 60%, transparent); }
.initials { width: 96px; height: 96px; border-radius: 50%; display: grid; place-items: center; font-size: 34px; font-weight: 700; background: color-mix(in srgb, var(--text), transparent 86%); }
h1 { font-size: 22px; line-height: 1.2; letter-spacing: -0.01em; }
header p { max-width: 40ch; opacity: 0.86; }
.icons { display: flex; flex-wrap: wrap; justify-content: center; gap: 4px; padding: 4px 0; }
.icons a { width: 44px; height: 44px; display: grid; place-items: center; color: inherit; font-weight: 700; text-decoration: none; }
.link {
  position: relative; display: flex; align-items: center; justify-content: center; min-height: 60px; padding: 6px 60px; text-align: center; text-decoration: none;
  background: var(--button); color: var(--button-text); border: var(--edge); border-radius: var(--corner); box-shadow: var(--shadow); overflow: hidden;
}
.link img { position: absolute; left: 6px; width: 48px; height: 48px; border-radius: calc(var(--corner) * 0.75); object-fit: cover; }
.link .lock { position: absolute; right: 20px; opacity: 0.6; }
.link.featured { padding: 0; min-height: 200px; align-items: end; }
.link.featured img { inset: 0; width: 100%; height: 100%; border-radius: 0; }
.link.featured span:first-of-type { position: relative; width: 100%; padding: 56px 20px 16px; color: #fff; text-align: left; font-weight: 650; background: linear-gradient(transparent, rgb(0 0 0 / 72%)); }
section { display: grid; gap: 12px; }
h2 { font-size: 17px; text-align: center; padding-top: 8px; }
.grid { display: grid; grid-template-columns: 1fr 1fr; gap: 12px; }
.grid .link, .carousel .link { flex-direction: column; justify-content: end; gap: 10px; padding: 14px 12px; min-height: 84px; }
.grid .link img, .carousel .link img { position: static; width: calc(100% + 24px); height: auto; aspect-ratio: 4 / 3; margin: -14px -12px 0; border-radius: 0; }
.carousel { display: flex; gap: 12px; overflow-x: auto; scroll-snap-type: x mandatory; margin: 0 -16px; padding: 0 16px 8px; }
.carousel .link { flex: 0 0 72%; scroll-snap-align: center; }
.tabs { display: flex; justify-self: center; gap: 4px; padding: 4px; border-radius: 999px; background: color-mix(in srgb, var(--text), transparent 90%); }
.tabs a { padding: 8px 20px; border-radius: 999px; color: inherit; text-decoration: none; font-weight: 650; }
.tabs [aria-current] { background: var(--text); color: var(--on-text); }
.product { display: grid; gap: 4px; color: inherit; text-decoration: none; }
.product img { width: 100%; aspect-ratio: 1; object-fit: cover; border-radius: 12px; }
.product small { opacity: 0.75; }
.banner { padding: 12px 16px; border-radius: 12px; text-align: center; background: color-mix(in srgb, var(--text), transparent 88%); }
.made { justify-self: center; padding: 20px; color: inherit; font-weight: 700; letter-spacing: -0.02em; }
.warning { position: fixed; inset: 0; z-index: 2; display: grid; place-content: center; gap: 16px; padding: 32px; text-align: center; color: #fff; background: rgb(12 13 12 / 92%); }
.warning label { min-height: 48px; display: grid; place-items: center; border-radius: 999px; background: #fff; color: #0b0b0a; font-weight: 650; }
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
