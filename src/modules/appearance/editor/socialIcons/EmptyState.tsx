/*
 * Invites the user to add a first icon, with three floating brand logos above the button. The
 * logos come from a fixed list, and the position in it decides both when a disc starts to float
 * and which one lies on top.
 */
import { View } from 'react-native';
import { BrandIcon, FloatingAnimation } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { AddSocialIconButton } from './AddSocialIconButton';

export function EmptyState() {
  const styles = useThemedStyleSheet(themedStyles);
  // The delays are 0, 500 and 1000, so the discs don't move in step. The falling z-index puts each
  // disc beneath the one before it.
  return (
    <View style={styles.container}>
      <View style={styles.logos}>
        {logos.map(({ brand, color }, index) => (
          <FloatingAnimation key={brand} delayValue={index * 500} containerStyles={{ zIndex: -index }}>
            <View style={[styles.disc, styles[brand]]}>
              <BrandIcon brand={brand} size={22} color={color} />
            </View>
          </FloatingAnimation>
        ))}
      </View>
      <AddSocialIconButton />
    </View>
  );
}

/**
 * Each brand is also the key of its disc and the name of a style below, so another logo needs a
 * background under the same name.
 */
const logos = [
  { brand: 'instagram', color: ThemedColors.iconOnBackground },
  { brand: 'threads', color: ThemedColors.iconPrimaryButtonDefault },
  { brand: 'snapchat', color: ThemedColors.iconOnLightBackground },
] as const;

const discSize = 40;
/**
 * Taken off the space of each disc: with a size of 40, neighbours start 30 apart.
 */
const overlap = 10;

const themedStyles = ThemedStyleSheet.create({
  container: { alignItems: 'center', gap: Spacing.MD },
  logos: { flexDirection: 'row', marginRight: -overlap },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: discSize,
    height: discSize,
    marginRight: -overlap,
    borderRadius: discSize / 2,
    borderWidth: 2,
    // Separates the discs where they overlap.
    borderColor: ThemedColors.container,
  },
  instagram: { backgroundColor: '#E4405F' },
  threads: { backgroundColor: ThemedColors.iconDefault },
  snapchat: { backgroundColor: '#FFFC00' },
});
