/*
 * Draws a square with a product's picture in it, or an icon in the middle when there is no address
 * or the picture fails to load. CoverPicture makes that choice and remembers the address that
 * failed, so nothing is tracked here.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Icon } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { CoverPicture } from './CoverPicture';
import { shopIcons } from './shopIcons';

type Props = {
  uri: string | null;
  size: number | '100%';
  /** Shows without a picture. */
  icon?: ComponentProps<typeof Icon>['name'];
  iconSize?: number;
};

/** A product's picture as a square, or a placeholder without one. Hidden from screen readers: the title is beside it. */
export function ProductPicture({ uri, size, icon = shopIcons.product, iconSize }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View aria-hidden style={[styles.square, { width: size }]}>
      <CoverPicture uri={uri}>
        <Icon name={icon} size={iconSize} color={ThemedColors.iconInactive} strokeWidth={1.5} />
      </CoverPicture>
    </View>
  );
}

/**
 * The ratio derives the height from the width, which is why `size` can also be '100%'. Without the
 * hidden overflow, the picture would cover the rounded corners.
 */
const themedStyles = ThemedStyleSheet.create({
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    aspectRatio: 1,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: ThemedColors.border,
    borderRadius: BorderRadiuses.SM,
    backgroundColor: ThemedColors.formFieldsDefault,
  },
});
