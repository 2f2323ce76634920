import { useMemo, useState } from 'react';
import { applyMove, type Move } from '@/modules/common';
import type { LinkAppData } from '@/modules/links/shared/linkApps/LinkAppSettings';
import type { InputProps } from '../InputProps';
import { nextId, readRows, type Row } from './listRules';

/** A list field's rows. Every change stores the whole list, as JSON text. */
export function useRows({ value, onCommit }: InputProps['controller']) {
  const [known, setKnown] = useState(() => readRows(value, []));
  const rows = useMemo(() => readRows(value, known), [value, known]);

  function store(changed: Row[]) {
    setKnown(changed);
    onCommit(JSON.stringify(changed.map(({ item }) => item)));
  }

  return {
    rows,
    add: (item: LinkAppData) => store([...rows, { id: nextId(rows), item }]),
    update: (id: number, changes: LinkAppData) =>
      store(rows.map((row) => (row.id === id ? { id, item: { ...row.item, ...changes } } : row))),
    remove: (id: number) => store(rows.filter((row) => row.id !== id)),
    move: (change: Move<Row>) => store(applyMove(rows, change)),
  };
}
