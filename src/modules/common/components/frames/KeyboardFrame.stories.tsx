import { useState } from 'react';
import { Button } from '../Button';
import { SearchBarInput } from '../fields/SearchBarInput';
import { MenuListItem } from '../MenuListItem';
import { KeyboardFrame } from './KeyboardFrame';
import { ListFrame } from './ListFrame';

const names = ['Bowl', 'Mug', 'Planter', 'Plate', 'Teapot', 'Vase'];

function Search() {
  const [query, setQuery] = useState('');
  const found = names.filter((name) => name.toLowerCase().includes(query.toLowerCase()));
  return (
    <KeyboardFrame style={{ padding: 16 }}>
      <SearchBarInput searchQuery={query} onChangeText={setQuery} placeholder="Search" />
      <ListFrame data={found} renderItem={({ item }) => <MenuListItem label={item} />} />
      <Button fullWidth title="Done" />
    </KeyboardFrame>
  );
}

export default { component: KeyboardFrame, parameters: { layout: 'fullscreen' } };

export const ListWithButton = { render: () => <Search /> };
