/*
 * Shows both forms of `SearchInput`, each empty and with a text, so that the clear button is seen
 * absent and present.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { SearchInput } from './SearchInput';

/**
 * Passes no `label`, which is what selects the bar.
 */
function Bar({ text }: { text: string }) {
  const [value, setValue] = useState(text);
  return <SearchInput placeholder="Search your products" value={value} onChange={setValue} />;
}

/**
 * The `label` selects the form field instead; the state works as in the bar.
 */
function Field({ text }: { text: string }) {
  const [value, setValue] = useState(text);
  return <SearchInput label="Search social icons" value={value} onChange={setValue} />;
}

export default { component: SearchInput };

export const BarWithPlaceholder = {
  render: () => (
    <View style={{ gap: 12 }}>
      <Bar text="" />
      <Bar text="stoneware mug" />
    </View>
  ),
};

export const FieldWithLabel = {
  render: () => (
    <View style={{ gap: 12 }}>
      <Field text="" />
      <Field text="instagram" />
    </View>
  ),
};
