/*
 * Decides from a link's state and a few flags which buttons the editor's header shows and which
 * entries its menu has. Both functions return ordered lists that are rendered as they come. They
 * test conditions one after another and return early, so the order of the checks is part of the
 * rules.
 */
import { LinkStatus } from '@/api/generated/enumerations';
import type { TextKey } from '@/i18n/TextKey';
import type { MenuAction } from '@/modules/common';
import { isCollection } from '@/modules/links/shared/rules/linkRules';
import type { EditedLink } from '../LinkEditorProvider';

/**
 * Limited to the fields that the rules read, so that tests can pass small objects.
 */
type LinkState = Pick<EditedLink, 'type' | 'status' | 'active' | 'parent'>;

export type ActionFlags = {
  /** One menu takes the place of most buttons. */
  hasMenu: boolean;
  /** The share screen takes the place of the notify button. */
  hasShortLinks: boolean;
  /** Links move between collections from the editor, instead of by dragging in the list. */
  movesInEditor: boolean;
};

export type HeaderButtonName =
  | 'notify'
  | 'share'
  | 'menu'
  | 'restore'
  | 'collection'
  | 'archive'
  | 'ungroup'
  | 'delete'
  | 'visibility';

/** The buttons at the right of the editor's header, from left to right. */
export function headerButtonsOf(link: LinkState, flags: ActionFlags): HeaderButtonName[] {
  const sharing = flags.hasShortLinks ? 'share' : 'notify';
  // Precedes the archived check, so an archived link keeps its sharing button here and is restored
  // from the menu instead.
  if (flags.hasMenu) return isCollection(link) ? ['menu'] : [sharing, 'menu'];
  // Precedes the collection check, so an archived collection gets these two as well, without
  // ungroup.
  if (link.status === LinkStatus.Archived) return ['restore', 'delete'];
  // Collections have no notify button: without short links the row starts with ungroup.
  if (isCollection(link)) return [...when(flags.hasShortLinks, 'share'), 'ungroup', 'delete', 'visibility'];
  return [sharing, ...when(flags.movesInEditor, 'collection'), 'archive', 'visibility'];
}

/**
 * Ids are also the keys for looking up actions, so entries with different titles can share one, as
 * both `move` entries do.
 */
export type MenuEntryId = 'ungroup' | 'remove' | 'move' | 'restore' | 'hide' | 'show' | 'delete';

type MenuEntry = Omit<MenuAction<MenuEntryId>, 'title'> & { title: TextKey };

/**
 * `satisfies` checks each entry but keeps the exact keys, so a misspelled `entries` name fails to
 * compile.
 */
const entries = {
  ungroup: { id: 'ungroup', title: 'LinkConfigPanelHeader:more.ungroup' },
  remove: { id: 'remove', title: 'LinkConfigPanelHeader:more.removeFromCollection' },
  moveToAnother: { id: 'move', title: 'LinkConfigPanelHeader:more.moveToAnotherCollection' },
  moveInto: { id: 'move', title: 'LinkConfigPanelHeader:more.moveIntoCollection' },
  restore: { id: 'restore', title: 'LinkConfigPanelHeader:more.restore' },
  hide: { id: 'hide', title: 'LinkConfigPanelHeader:more.hide', icon: 'eyeOff' },
  hideCollection: { id: 'hide', title: 'LinkConfigPanelHeader:more.hideCollection', icon: 'eyeOff' },
  show: { id: 'show', title: 'LinkConfigPanelHeader:more.show', icon: 'eye' },
  delete: { id: 'delete', title: 'LinkConfigPanelHeader:more.delete', icon: 'trash', isDestructive: true },
  deleteCollection: {
    id: 'delete',
    title: 'LinkConfigPanelHeader:more.deleteCollection',
    icon: 'trash',
    isDestructive: true,
  },
} satisfies Record<string, MenuEntry>;

export function menuEntriesOf(link: LinkState, { movesInEditor }: Pick<ActionFlags, 'movesInEditor'>): MenuEntry[] {
  const isArchived = link.status === LinkStatus.Archived;
  if (isCollection(link)) {
    const visibility = link.active ? entries.hideCollection : entries.show;
    return [entries.ungroup, ...when(!isArchived, visibility), entries.deleteCollection];
  }
  if (isArchived) return [entries.restore, entries.delete];
  // A top-level link has no collection to leave, so it gets one entry, while a member gets two.
  const moves = link.parent === null ? [entries.moveInto] : [entries.remove, entries.moveToAnother];
  return [...(movesInEditor ? moves : []), link.active ? entries.hide : entries.show, entries.delete];
}

/**
 * The `const` type parameter keeps literal types, so `when(true, 'share')` is a list of 'share'
 * and not of any string.
 */
const when = <const Item>(condition: boolean, item: Item): Item[] => (condition ? [item] : []);
