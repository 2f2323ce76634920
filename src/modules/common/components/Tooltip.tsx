import type { PropsWithChildren } from 'react';
import { Pressable, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { hitSlopProps } from '@/platform/hitSlop';
import { shadow } from '@/platform/shadow';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Icon } from '../icons/Icon';

type Props = PropsWithChildren<{
  height: number;
  width: number;
  /** Where the card stands in its parent. */
  right?: number;
  top?: number;
  tipDirection?: 'up' | 'down';
  /** How far the tip moves from the middle under the card: to the left, and down. */
  xOffset?: number;
  yOffset?: number;
  onDismiss?: () => void;
}>;

/** A card that points at something. Its content brings the background. */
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
  const tipPlace = { transform: [{ translateX: -xOffset }, { translateY: yOffset }] };
  return (
    <View style={[styles.container, { right, top }]}>
      <View style={styles.shadow}>
        <View style={[styles.card, { height, width }]}>{children}</View>
      </View>
      <Pressable
        onPress={onDismiss}
        {...hitSlopProps(Spacing.L)}
        accessibilityRole="button"
        accessibilityLabel={t('Global:close')}
        style={({ pressed }) => [styles.dismiss, pressed && styles.pressed]}
      >
        <Icon name="close" size={16} color={ThemedColors.buttonPrimaryFilledOnBackground} />
      </Pressable>
      <View style={[styles.tip, styles[tipDirection], tipPlace]} />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  container: { position: 'absolute', alignItems: 'center' },
  // A view that clips its content clips its own shadow too.
  shadow: { borderRadius: BorderRadiuses.MD, ...shadow({ opacity: 0.2, radius: 36, elevation: 0 }) },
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
