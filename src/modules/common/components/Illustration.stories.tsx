/*
 * Shows each scene of the scene table at the same width with its name below, and `CorvaMark` at
 * the end. The names are the table's own keys, so a new scene appears here without a change.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { Text, View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { CorvaMark } from '../illustrations/CorvaMark';
import { Illustration } from '../illustrations/Illustration';
import { scenes, type SceneName } from '../illustrations/scenes';

const meta: Meta<typeof Illustration> = { component: Illustration };
export default meta;

/**
 * `Object.keys` returns plain strings. The guard narrows them to `SceneName` for the `name` prop
 * and drops none.
 */
const names = Object.keys(scenes).filter((name): name is SceneName => name in scenes);

/**
 * The themed styles come from a hook, so the pictures are a component that the story's `render`
 * mounts.
 */
function Pictures() {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.pictures}>
      {names.map((name) => (
        <View key={name} style={styles.picture}>
          <Illustration name={name} width={160} />
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
      <CorvaMark width={64} />
    </View>
  );
}

export const All: StoryObj<typeof Illustration> = { render: () => <Pictures /> };

const themedStyles = ThemedStyleSheet.create({
  pictures: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
  picture: { alignItems: 'center' },
  name: { ...ThemedFonts.Micro, color: ThemedColors.textSecondary },
});
