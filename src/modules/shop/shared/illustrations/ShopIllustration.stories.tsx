/*
 * Shows the shop's illustrations and icons together on one page, each above its name. Both lists
 * are built from `scenes` and `shopIcons` themselves, so a new entry appears here without a
 * change.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { Text, View } from 'react-native';
import { Icon } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { shopIcons } from '../shopIcons';
import { scenes, type Scene, type ShopSceneName } from './scenes';
import { ShopIllustration } from './ShopIllustration';

const meta: Meta<typeof ShopIllustration> = { component: ShopIllustration };
export default meta;

/**
 * Object.keys returns plain strings. The filter drops nothing and is there for its type guard,
 * which lets the names index `scenes`.
 */
const names = Object.keys(scenes).filter((name): name is ShopSceneName => name in scenes);

function Pictures() {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.pictures}>
      {names.map((name) => {
        // The wider type lets `panel` be read from scenes that don't define it. The frame is 124
        // high and takes its width from the ratio: a scene of 200 by 150 becomes about 165 wide.
        const { width, height, panel }: Scene = scenes[name];
        return (
          <View key={name}>
            <View style={[styles.picture, { backgroundColor: panel, aspectRatio: width / height }]}>
              <ShopIllustration name={name} />
            </View>
            <Text style={styles.name}>{name}</Text>
          </View>
        );
      })}
      {Object.entries(shopIcons).map(([name, icon]) => (
        <View key={name} style={styles.icon}>
          <Icon name={icon} />
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * Pictures is rendered as a component because it calls a hook.
 */
export const All: StoryObj<typeof ShopIllustration> = { render: () => <Pictures /> };

const themedStyles = ThemedStyleSheet.create({
  pictures: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 16 },
  picture: { height: 124 },
  icon: { alignItems: 'center' },
  name: { ...ThemedFonts.Micro, color: ThemedColors.textSecondary },
});
