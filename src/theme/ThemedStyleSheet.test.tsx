/*
 * Checks that colour tokens resolve for the current scheme, and that the theme's families match
 * the app's font files.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { typefaces } from '@/platform/fontFaces';
import { useColorSchemeStore } from './ColorSchemeStore';
import { ThemedColors } from './ColorTokens';
import { FontFamily, FontFamilyV2 } from './Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from './ThemedStyleSheet';

/**
 * The opacity and the undefined weight stand for values that aren't tokens, which resolving leaves
 * as they are.
 */
const themedStyles = ThemedStyleSheet.create({
  text: { color: ThemedColors.textPrimary, opacity: 0.5, fontWeight: undefined },
});

test('styles follow the colour scheme, and keep their identity between renders', async () => {
  const seen: object[] = [];
  function Line() {
    const styles = useThemedStyleSheet(themedStyles);
    seen.push(styles);
    return <Text style={styles.text}>Hello</Text>;
  }
  useColorSchemeStore.setState({ colorScheme: 'light' });
  const { rerender } = await render(<Line />);
  expect(screen.getByText('Hello')).toHaveStyle({ color: '#000000', opacity: 0.5 });
  await rerender(<Line />);
  // `resolveStyles` caches by style object and scheme, so a second render in the same scheme gets
  // the very same object.
  expect(seen[1]).toBe(seen[0]);
  await act(() => useColorSchemeStore.getState().setColorScheme('dark'));
  expect(screen.getByText('Hello')).toHaveStyle({ color: '#fff' });
});

test('every font family in the theme has a font file', () => {
  const named = [...Object.values(FontFamily), ...Object.values(FontFamilyV2)];
  // Equality works both ways: a font file that no family names fails too. Sorting makes the order
  // irrelevant.
  expect(Object.keys(typefaces).toSorted()).toEqual(named.toSorted());
});
