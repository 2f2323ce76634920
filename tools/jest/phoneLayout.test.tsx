/*
 * Renders a text and a field in a row inside a scroll view, varying the styles of the outer box
 * and the content, and checks which of the two `textsWithoutRoom` reports.
 */
import { render, screen } from '@testing-library/react-native';
import { ScrollView, Text, TextInput, View, type ViewStyle } from 'react-native';
import { textsWithoutRoom } from './phoneLayout';

const asWideAsContent = { alignSelf: 'flex-start' } as const;

test.each<[string, ViewStyle, ViewStyle, string[]]>([
  ['fills a box that is as wide as its content', asWideAsContent, { flex: 1 }, ['Scheduled', 'Title']],
  ['may shrink in such a box', asWideAsContent, { flexGrow: 1, flexShrink: 1 }, []],
  ['fills a box with a width', { width: '100%' }, { flex: 1 }, []],
  ['is hidden', { display: 'none' }, { flex: 1 }, []],
])('a content that %s', async (_, box, content, squeezed) => {
  await render(
    <ScrollView>
      <View style={box}>
        <View style={{ flexDirection: 'row' }}>
          <View style={content}>
            <Text>Scheduled</Text>
            <TextInput placeholder="Title" />
          </View>
        </View>
      </View>
    </ScrollView>,
  );
  // Measured while the tree is still mounted. The unmount comes before the assertion, so a failing
  // case leaves no screen behind.
  const found = textsWithoutRoom();
  await screen.unmount();
  expect(found).toEqual(squeezed);
});
