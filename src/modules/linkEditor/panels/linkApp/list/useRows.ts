import { useMemo, useState } from 'react';
import { applyMove, type Move } from '@/modules/common';
import type { LinkAppData } from '@/modules/links/shared/linkApps/LinkAppSettings';
import type { InputProps } from '../InputProps';
import { nextId, readRows, type Row } from './listRules';

/** A list field's rows. Every change stores the whole list, as JSON text. */
export function useRows({ value, onChange, onBlur, onCommit }: InputProps['controller']) {
  const [known, setKnown] = useState(() => readRows(value, []));
  const rows = useMemo(() => readRows(value, known), [value, known]);

  function store(changed: Row[], save = onCommit) {
    setKnown(changed);
    save(JSON.stringify(changed.map(({ item }) => item)));
  }

  /** What was typed in an item's sheet stays if it can't be saved, as any text does. */
  function enter(list: unknown) {
    onChange(list);
    onBlur();
  }

  const withChanges = (id: number, changes: LinkAppData) =>
    rows.map((row) => (row.id === id ? { id, item: { ...row.item, ...changes } } : row));

  return {
    rows,
    add: (item: LinkAppData) => store([...rows, { id: nextId(rows), item }], enter),
    edit: (id: number, item: LinkAppData) => store(withChanges(id, item), enter),
    setActive: (id: number, isActive: boolean) => store(withChanges(id, { isActive })),
    remove: (id: number) => store(rows.filter((row) => row.id !== id)),
    move: (change: Move<Row>) => store(applyMove(rows, change)),
  };
}
