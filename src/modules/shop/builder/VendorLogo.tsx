/*
 * Draws a square tile that works as a checkbox for one retailer. A press toggles the id in the
 * account store, and the tile reads back whether its own id is among the picked ones, so it holds
 * no state itself.
 */
import { memo } from 'react';
import { Text } from 'react-native';
import Animated from 'react-native-reanimated';
import type { VendorFragment } from '@/api/generated/types';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { SelectionMark } from '../catalogue/sections/SelectionMark';
import { CoverPicture } from '../shared/CoverPicture';
import { OnboardingVendorSelectionStore, useOnboardingVendorSelectionStore } from './OnboardingVendorSelectionStore';

/** A retailer to pick. */
export const VendorLogo = memo(function VendorLogo({ vendor }: { vendor: VendorFragment }) {
  const { id, image, label } = vendor;
  const styles = useThemedStyleSheet(themedStyles);
  // Reduces the list to a yes or no for this tile, so picking another retailer leaves the value as
  // it was.
  const isPicked = useOnboardingVendorSelectionStore(({ vendorIds }) => vendorIds.includes(id));
  return (
    <Pressable
      role="checkbox"
      aria-checked={isPicked}
      aria-label={label ?? ''}
      onPress={() => OnboardingVendorSelectionStore.getState().toggleVendor(id)}
      style={styles.tile}
    >
      {/* With a key, like the mark: a recycled cell would fade from the last retailer's state to this one's. */}
      <Animated.View key={id} style={[styles.logo, fade, isPicked && styles.dimmed]}>
        <CoverPicture uri={image}>
          <Text numberOfLines={2} style={styles.label}>
            {label}
          </Text>
        </CoverPicture>
      </Animated.View>
      <SelectionMark key={`${id} mark`} isSelected={isPicked} isCentred />
    </Pressable>
  );
});

/**
 * Picking takes the logo from full opacity to 0.5 in 150 ms, and unpicking takes it back.
 */
const fade = { transitionProperty: 'opacity', transitionDuration: 150 } as const;

/**
 * The dimming is on the logo's view, and the mark is its sibling, so the mark isn't dimmed with
 * it. The hidden overflow clips the picture to the rounded corners.
 */
const themedStyles = ThemedStyleSheet.create({
  tile: {
    aspectRatio: 1,
    borderRadius: BorderRadiuses.SSM,
    backgroundColor: ThemedColors.container,
    overflow: 'hidden',
  },
  logo: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  dimmed: { opacity: 0.5 },
  label: { ...ThemedFonts.SubH2, padding: Spacing.XS, textAlign: 'center' },
});
