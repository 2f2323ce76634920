/*
 * Tries the clipboard and the share sheet by hand: each button calls one platform function, and
 * the values of the object that its promise resolves to appear below the buttons.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { useState } from 'react';
import { View } from 'react-native';
import { clipboard } from '@/platform/clipboard';
import { shareSheet } from '@/platform/shareSheet';
import { Spacing } from '@/theme/Sizes';
import { Button } from '../components/Button';
import { StoryNote } from './StoryNote';

/**
 * Names no `component`, so a story in this file must bring its own `render`.
 */
const meta: Meta = {};
export default meta;

const url = 'https://example.com/maya';

function Actions() {
  // Undefined until the first call resolves, so no result shows at first. A later result replaces
  // the one before, whichever button it came from.
  const [result, setResult] = useState<object>();
  return (
    <View style={{ gap: Spacing.MD }}>
      <StoryNote>Failures in a browser: ?blocked=clipboard or ?share=failed (or =cancelled) in the URL.</StoryNote>
      <Button type="outline" title="Copy" onPress={() => void clipboard.write(url).then(setResult)} />
      <Button type="outline" title="Paste" onPress={() => void clipboard.read().then(setResult)} />
      <Button
        type="outline"
        title="Share"
        onPress={() => void shareSheet.share({ title: '@maya', url }).then(setResult)}
      />
      {result && <StoryNote>Result: {Object.values(result).join(', ')}</StoryNote>}
    </View>
  );
}

export const ClipboardAndShareSheet: StoryObj = { render: () => <Actions /> };
