/*
 * Connects the rules for the menu's entries with the functions that carry them out: the id of a
 * picked entry is the key of its action. Titles arrive as translation keys and become text here,
 * just before the popup menu gets them.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { EllipsisButton, PopupMenu } from '@/modules/common';
import type { EditedLink } from '../LinkEditorProvider';
import { menuEntriesOf } from './actionRules';
import { useActionFlags } from './useActionFlags';
import { useMenuActions } from './useMenuActions';

/** The editor's menu, with every action that fits the link's state. */
export function LinkConfigPanelHeader({ link, closeEditor }: { link: EditedLink; closeEditor: () => void }) {
  const { t } = useTranslation();
  const entries = menuEntriesOf(link, useActionFlags());
  const actions = useMenuActions(link, closeEditor);
  return (
    <PopupMenu
      actions={entries.map((entry) => ({ ...entry, title: t(entry.title) }))}
      onSelect={(id) => void actions[id]()}
    >
      <EllipsisButton widthHeight={40} />
    </PopupMenu>
  );
}
