/*
 * Shows `SearchBarInput` without and with a query, both through one shared `render` that holds the
 * query in state.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { useState } from 'react';
import { SearchBarInput } from './SearchBarInput';

const meta: Meta<typeof SearchBarInput> = {
  component: SearchBarInput,
  args: { placeholder: 'Search your products' },
  // The story's query is only the initial state. `searchQuery` and `onChangeText` follow the
  // spread, so typing and clearing work in the story.
  render: function Searching(args) {
    const [query, setQuery] = useState(args.searchQuery);
    return <SearchBarInput {...args} searchQuery={query} onChangeText={setQuery} />;
  },
};
export default meta;

export const Empty: StoryObj<typeof SearchBarInput> = { args: { searchQuery: '' } };

export const WithAQuery: StoryObj<typeof SearchBarInput> = { args: { searchQuery: 'stoneware mug' } };
