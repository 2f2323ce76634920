/*
 * Shows a stored list as draggable rows and uses one sheet both to add and to edit items.
 * `useRows` turns the field's value into rows with ids and stores the whole list after a change,
 * while `edited` tells which row the sheet was opened for. Moves and switches are stored straight
 * from the list; changes made in the sheet arrive here when its form is saved.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { BottomSheet, Button, DragList, type BottomSheetHandle } from '@/modules/common';
import type { LinkAppData } from '@/modules/links/shared/linkApps/LinkAppSettings';
import { Spacing } from '@/theme/Sizes';
import type { InputProps } from '../InputProps';
import { ItemForm } from './ItemForm';
import { ItemRow } from './ItemRow';
import { summarize, type Row } from './listRules';
import { useRows } from './useRows';

const fullScreen = ['100%'] as const;
/**
 * Neither position nor content would do as a key: a move changes the one, and an edit changes the
 * other.
 */
const keyOf = ({ id }: Row) => String(id);

/** A list of items to reorder and switch on and off. They are added and edited in a full-screen sheet. */
export function ArrayFormInput({ element, controller, FormInput }: InputProps) {
  const { t } = useTranslation();
  const { rows, add, edit, setActive, remove, move } = useRows(controller);
  const sheet = useRef<BottomSheetHandle>(null);
  // Stays set after the sheet has closed. The add button calls `open` without a row, which clears
  // it, so that a new item doesn't start from the last edited one.
  const [edited, setEdited] = useState<Row>();
  const options = element.array_options ?? {};
  const isEmpty = rows.length === 0;
  // With `||`, an empty button text falls back to the translation. The titles below use `??`, so
  // an empty title is kept, and `ItemForm` then shows none.
  const addText = isEmpty
    ? options.add_item_button_text || t('ConfigPanel:EXTENSION.fields.array.addItemButtonText')
    : options.add_second_item_button_text || t('ConfigPanel:EXTENSION.fields.array.addSecondItemButtonText');
  const title = edited
    ? (options.edit_item_title ?? t('ConfigPanel:EXTENSION.fields.array.editItemTitle'))
    : (options.add_item_title ?? t('ConfigPanel:EXTENSION.fields.array.addItemTitle'));

  function open(row?: Row) {
    setEdited(row);
    sheet.current?.present();
  }

  // The item can be removed on the web while it is being edited.
  const saveItem = (item: LinkAppData) =>
    edited && rows.some(({ id }) => id === edited.id) ? edit(edited.id, item) : add(item);

  // A row's position is looked up by its id in `rows` and raised by one, so the first row is 1. An
  // item without `isActive` counts as switched on. `onRemove` is undefined for a new item, as
  // there is no row to remove yet.
  return (
    <View style={{ gap: Spacing.XS }}>
      <DragList
        items={rows}
        keyOf={keyOf}
        onMove={move}
        renderItem={({ item: row }) => (
          <ItemRow
            summary={summarize(row.item, options.item_format)}
            position={rows.findIndex(({ id }) => id === row.id) + 1}
            isActive={Boolean(row.item.isActive ?? true)}
            onEdit={() => open(row)}
            onActiveChange={(isActive) => setActive(row.id, isActive)}
          />
        )}
      />
      <Button fullWidth type={isEmpty ? 'primary' : 'outline'} title={addText} onPress={() => open()} />
      <BottomSheet ref={sheet} snapPoints={fullScreen} isScrollable={false} dragsByHandleOnly aria-label={title}>
        <ItemForm
          title={title}
          fields={element.array_elements ?? []}
          item={edited?.item}
          FormInput={FormInput}
          onSave={saveItem}
          onRemove={edited && (() => remove(edited.id))}
          onClose={() => sheet.current?.dismiss()}
        />
      </BottomSheet>
    </View>
  );
}
