/*
 * Builds the cards, rows and buttons of the control panel, with the style and browser script they
 * rely on. A pressed button submits its row's form with a field `do`, which holds a control's name
 * and input as JSON. The script posts that form to the page's own address and swaps in the panel
 * from the HTML that comes back, so the highlights follow the new state without a page load.
 */
import { markup, Markup } from './markup.ts';

/**
 * `rows` is passed as an array of `Markup`, which is joined without separators or escaping. The
 * title and the hint are strings and are escaped.
 */
export const section = (title: string, hint: string, rows: Markup[]) =>
  markup`<section class="card"><div><h2>${title}</h2><p class="hint">${hint}</p></div>${rows}</section>`;

/** Each row is a form: its inputs are submitted with the pressed button. */
export const row = (label: string | Markup, ...buttons: Markup[]) =>
  markup`<form class="row" method="post"><span>${label}</span><span class="buttons">${buttons}</span></form>`;

/**
 * Escaping turns the quotes of the JSON into `&#34;`, so they cannot end the attribute, and the
 * browser decodes them before it submits. The result is `Markup`, so the button templates insert
 * it without escaping it again.
 */
const action = (control: string, input: object) => markup`name="do" value="${JSON.stringify({ control, input })}"`;

export const button = (label: string, control: string, input: object = {}) =>
  markup`<button ${action(control, input)}>${label}</button>`;

/** A button in a group of options. The selected one is highlighted. */
export const choice = (label: string, control: string, input: object, isChosen: boolean) =>
  markup`<button ${action(control, input)} aria-pressed="${String(isChosen)}">${label}</button>`;

/** `input` is sent on press, so it must hold the opposite of `isOn`. */
export const toggle = (label: string, control: string, input: object, isOn: boolean) =>
  markup`<button ${action(control, input)} role="switch" aria-checked="${String(isOn)}" aria-label="${label}"></button>`;

/**
 * Follows the shared style sheet in the document, so rules of equal specificity win here: `main`
 * grows from 400 to 1240 pixels. The attribute selectors rely on the `aria-pressed` and `role`
 * attributes that the buttons above set.
 */
export const panelStyle = new Markup(`<style>
body { align-items: start; padding-block: 32px; }
main { max-width: 1240px; }
#panel { columns: 360px; column-gap: 16px; }
.card { margin-bottom: 16px; break-inside: avoid; gap: 0; padding: 16px 16px 6px; grid-template-columns: minmax(0, 1fr); }
.card > div { padding-bottom: 12px; }
.row {
  display: flex; flex-wrap: wrap; align-items: center; justify-content: space-between; gap: 8px 12px;
  padding: 10px 0; border-top: 1px solid var(--line); font-size: 14px; overflow-wrap: anywhere;
}
.row > :first-child:has(input) { width: 100%; }
.row:has([role='switch']), .row.sent { flex-wrap: nowrap; }
.row.sent { padding: 7px 0; font-size: 13px; }
.row small { color: var(--soft); font-size: 13px; white-space: nowrap; font-variant-numeric: tabular-nums; }
.row small.problem { color: var(--error); }
.row label { font-weight: 400; }
.row input { height: 44px; font-size: 15px; }
.buttons { display: flex; flex-wrap: wrap; gap: 6px; }
.row button {
  min-height: 36px; padding: 0 14px; border-radius: 999px; border: 1px solid var(--line); background: var(--field);
  color: inherit; font: inherit; font-weight: 600; cursor: pointer;
}
.row button:hover { border-color: var(--accent); }
.row button[aria-pressed='true'] { background: var(--button); border-color: var(--button); color: #fff; }
.row button[role='switch'] { width: 44px; min-height: 26px; padding: 2px; background: var(--line); display: flex; }
.row button[role='switch']::before { content: ''; width: 20px; height: 20px; border-radius: 50%; background: #fff; }
.row button[aria-checked='true'] { background: var(--button); border-color: var(--button); justify-content: end; }
</style>`);

/** Submits without a page load, and keeps the focus on the pressed button. */
export const panelScript = new Markup(`<script>
addEventListener('submit', async (event) => {
  event.preventDefault();
  const buttons = () => [...document.querySelectorAll('#panel button')];
  const pressed = buttons().indexOf(event.submitter);
  const body = new URLSearchParams(new FormData(event.target, event.submitter));
  const response = await fetch(location.pathname, { method: 'POST', body });
  if (!response.ok) return alert((await response.json()).message);
  const page = new DOMParser().parseFromString(await response.text(), 'text/html');
  document.getElementById('panel').replaceWith(page.getElementById('panel'));
  buttons()[pressed]?.focus({ preventScroll: true });
});
</script>`);
