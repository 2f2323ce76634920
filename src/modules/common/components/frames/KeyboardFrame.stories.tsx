/*
 * Shows a `KeyboardFrame` around a search field, the list it filters and a button that should stay
 * above the keyboard.
 */
import { useState } from 'react';
import { matchesSearchTerm } from '../../search/matchesSearchTerm';
import { Button } from '../Button';
import { SearchInput } from '../fields/SearchInput';
import { MenuListItem } from '../MenuListItem';
import { KeyboardFrame } from './KeyboardFrame';
import { ListFrame } from './ListFrame';

const names = ['Bowl', 'Mug', 'Planter', 'Plate', 'Teapot', 'Vase'];

/**
 * The field is outside the list, and `ListFrame` has no `hasFields`, so nothing here makes the
 * frame stand back.
 */
function Search() {
  const [query, setQuery] = useState('');
  const found = names.filter((name) => matchesSearchTerm(name, query));
  return (
    <KeyboardFrame style={{ padding: 16 }}>
      <SearchInput value={query} onChange={setQuery} placeholder="Search" />
      <ListFrame data={found} renderItem={({ item }) => <MenuListItem label={item} />} />
      <Button fullWidth title="Done" />
    </KeyboardFrame>
  );
}

export default { component: KeyboardFrame, parameters: { layout: 'fullscreen' } };

export const ListWithButton = { render: () => <Search /> };
