import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { typefaces } from '@/platform/fontFaces';
import { useColorSchemeStore } from './ColorSchemeStore';
import { ThemedColors } from './ColorTokens';
import { FontFamily, FontFamilyV2 } from './Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from './ThemedStyleSheet';

const table = ThemedStyleSheet.create({
  text: { color: ThemedColors.textPrimary, opacity: 0.5, fontWeight: undefined },
});

test('what is on screen follows the scheme, and the same table gives the same styles', async () => {
  const seen: object[] = [];
  function Line() {
    const styles = useThemedStyleSheet(table);
    seen.push(styles);
    return <Text style={styles.text}>Hello</Text>;
  }
  useColorSchemeStore.setState({ colorScheme: 'light' });
  const { rerender } = await render(<Line />);
  expect(screen.getByText('Hello')).toHaveStyle({ color: '#000000', opacity: 0.5 });
  await rerender(<Line />);
  expect(seen[1]).toBe(seen[0]);
  await act(() => useColorSchemeStore.getState().setColorScheme('dark'));
  expect(screen.getByText('Hello')).toHaveStyle({ color: '#fff' });
});

test('every face that a style can name is there to be loaded', () => {
  const named = [...Object.values(FontFamily), ...Object.values(FontFamilyV2)];
  expect(Object.keys(typefaces).toSorted()).toEqual(named.toSorted());
});
