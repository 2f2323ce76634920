/*
 * Checks the functions that choose the editor's header buttons and menu entries, using tables of
 * link states, flags and expected results. Each result is joined into one string, so a wrong order
 * fails just like a missing or extra item.
 */
import { LinkStatus } from '@/api/generated/enumerations';
import { i18nInstance } from '@/i18n/language';
import { LinkType } from '@/modules/links/shared/constants';
import { headerButtonsOf, menuEntriesOf } from './actionRules';

/**
 * A visible link at the top level. The rows below override single fields of it.
 */
const link = { type: LinkType.Classic, status: LinkStatus.Active, active: true, parent: null };
const collection = { ...link, type: LinkType.Group };
const archived = { status: LinkStatus.Archived };
/**
 * Header rows name only the flags that they turn on, and the others stay off.
 */
const allOff = { hasMenu: false, hasShortLinks: false, movesInEditor: false };

test.each([
  [link, { hasMenu: true }, 'notify menu'],
  [{ ...link, ...archived }, { hasMenu: true, hasShortLinks: true }, 'share menu'],
  [collection, { hasMenu: true, hasShortLinks: true }, 'menu'],
  [{ ...collection, ...archived }, { hasShortLinks: true }, 'restore delete'],
  [link, {}, 'notify archive visibility'],
  [link, { hasShortLinks: true, movesInEditor: true }, 'share collection archive visibility'],
  [collection, { movesInEditor: true }, 'ungroup delete visibility'],
  [collection, { hasShortLinks: true }, 'share ungroup delete visibility'],
])('the header of %j with %j has: %s', (state, flags, expected) => {
  expect(headerButtonsOf(state, { ...allOff, ...flags }).join(' ')).toBe(expected);
});

// The fourth and sixth rows differ only in the flag: the same member of collection 7 has its two
// move entries with it and none without it.
test.each([
  [collection, true, 'Ungroup, Hide Collection, Delete Collection'],
  [{ ...collection, active: false }, true, 'Ungroup, Show, Delete Collection'],
  [{ ...collection, ...archived }, true, 'Ungroup, Delete Collection'],
  [{ ...link, parent: 7 }, false, 'Hide, Delete'],
  [{ ...link, active: false }, true, 'Move to collection, Show, Delete'],
  [{ ...link, parent: 7 }, true, 'Remove from collection, Move to another Collection, Hide, Delete'],
  [{ ...link, ...archived }, true, 'Restore, Delete'],
])('the menu of %j with moves %s has: %s', (state, movesInEditor, expected) => {
  const titles = menuEntriesOf(state, { movesInEditor }).map(({ title }) => i18nInstance.t(title));
  expect(titles.join(', ')).toBe(expected);
});
