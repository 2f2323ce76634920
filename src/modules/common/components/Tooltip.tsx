import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { hitSlopProps } from '@/platform/hitSlop';
import { Pressable } from '@/platform/Pressable';
import { shadow } from '@/platform/shadow';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Icon } from '../icons/Icon';

type Props = PropsWithChildren<{
  /** Without a size, the card is as wide as its parent and as high as its content. */
  height?: number;
  width?: number;
  /** Absolute position within the parent. Without one, the parent makes room for the tooltip. */
  right?: number;
  top?: number;
  tipDirection?: 'up' | 'down';
  /** Offset of the tip from the card's bottom center: positive x moves it left, positive y down. */
  xOffset?: number;
  yOffset?: number;
  onDismiss?: () => void;
}>;

/** A dismissible card with a pointer. It has no background: the children provide one. */
export function Tooltip({
  height,
  width,
  right,
  top,
  tipDirection = 'down',
  xOffset = 0,
  yOffset = 0,
  onDismiss,
  children,
}: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const isPlaced = right !== undefined || top !== undefined;
  const tipOffset = { transform: [{ translateX: -xOffset }, { translateY: yOffset }] };
  return (
    <View style={[styles.container, isPlaced && { position: 'absolute', right, top }]}>
      <View style={[styles.frame, isPlaced && floating, width === undefined && styles.stretched]}>
        <View style={[styles.card, { height, width }]}>{children}</View>
      </View>
      <Pressable
        onPress={onDismiss}
        {...hitSlopProps(Spacing.L)}
        role="button"
        aria-label={t('Global:close')}
        style={({ pressed }) => [styles.dismiss, pressed && styles.pressed]}
      >
        <Icon name="close" size={16} color={ThemedColors.buttonPrimaryFilledOnBackground} />
      </Pressable>
      <View style={[styles.tip, styles[tipDirection], tipOffset]} />
    </View>
  );
}

const floating = shadow({ opacity: 0.2, radius: 36, elevation: 0 });

const themedStyles = ThemedStyleSheet.create({
  container: { alignItems: 'center' },
  // A separate view, because the card's `overflow: hidden` would clip the shadow.
  frame: { borderRadius: BorderRadiuses.MD },
  stretched: { alignSelf: 'stretch' },
  card: { borderRadius: BorderRadiuses.MD, overflow: 'hidden' },
  dismiss: { position: 'absolute', top: Spacing.SMD, right: Spacing.SMD },
  pressed: { opacity: 0.5 },
  tip: {
    width: 0,
    height: 0,
    borderLeftWidth: 10,
    borderRightWidth: 10,
    borderLeftColor: Colors.Transparent,
    borderRightColor: Colors.Transparent,
  },
  down: { marginTop: -1, borderTopWidth: 10, borderTopColor: Colors.Hydrangea },
  up: { marginBottom: -1, borderBottomWidth: 10, borderBottomColor: ThemedColors.backgroundOnboarding },
});
