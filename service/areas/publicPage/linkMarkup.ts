/*
 * Renders a page's links as HTML: a header becomes a heading, a group a section, and any other
 * type an anchor. Groups filter their children by visibility and pass each one back to linkMarkup,
 * so the two functions call each other. linkMarkup doesn't check visibility itself, so its caller
 * has to do so for top-level links.
 */
import { markup, type Markup } from '../../pages/markup.ts';
import { destinationOf } from '../../story/urls.ts';
import type { Link } from '../links/link.ts';

const PADLOCK = markup`<svg class="lock" width="18" height="18" viewBox="0 0 24 24" fill="none" stroke="currentColor" stroke-width="2"
  role="img" aria-label="Locked"><rect x="5" y="11" width="14" height="9" rx="2"/><path d="M8 11V8a4 4 0 0 1 8 0v3"/></svg>`;

/** Whether visitors see a link now. */
export function isShown({ active, modifiers, children, type }: Link, now: Date): boolean {
  const { scheduleStart, scheduleEnd } = modifiers;
  if (!active || (type === 'GROUP' && children.length === 0)) return false;
  // A missing start or end sets no limit. Both ends are inclusive: a link whose end equals now
  // still shows.
  return !(scheduleStart && new Date(scheduleStart) > now) && !(scheduleEnd && new Date(scheduleEnd) < now);
}

export function linkMarkup(link: Link, now: Date): Markup {
  const { id, type, title, url, modifiers, gate } = link;
  if (type === 'HEADER') return markup`<h2 id="${String(id)}">${title}</h2>`;
  if (type === 'GROUP') return collectionMarkup(link, now);
  // The featured layout needs a picture to fill it, so without a thumbnail the link keeps its
  // ordinary form.
  const isFeatured = modifiers.layoutOption === 'featured' && modifiers.thumbnailUrl;
  const isLocked = (gate.activeOrder ?? []).length > 0;
  return markup`
    <a id="${String(id)}" class="link ${isFeatured ? 'featured' : ''} ${modifiers.animation ?? ''}" target="_blank" rel="noopener"
      href="${destinationOf(url) ?? `#${id}`}">
      ${modifiers.thumbnailUrl ? markup`<img src="${modifiers.thumbnailUrl}" alt="">` : null}<span>${title}</span>
      ${isLocked ? PADLOCK : null}
    </a>`;
}

function collectionMarkup({ id, title, context, children }: Link, now: Date): Markup {
  const layout = context && 'layoutOption' in context ? String(context.layoutOption) : 'stack';
  const members = children.filter((member) => isShown(member, now)).map((member) => linkMarkup(member, now));
  return markup`
    <section id="${String(id)}"><h2>${title}</h2>${layout === 'stack' ? members : markup`<div class="${layout}">${members}</div>`}</section>`;
}
