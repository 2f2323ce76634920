/*
 * Lays out an invitation as a row: the texts and the control that accepts it on the left, a
 * floating illustration on the right, and a close button over the top right corner. It keeps no
 * state, so whether the card shows is up to the component that renders it.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { CloseButton, FloatingAnimation } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ShopIllustration } from './illustrations/ShopIllustration';

type Props = {
  title: string;
  description: string;
  /** The button or link that accepts the invitation. */
  children: ReactNode;
  /**
   * Pressing the close button only calls this. The card stays until its parent stops rendering it.
   */
  onClose: () => void;
};

/** Invites the creator to have a shop. */
export function InvitationCard({ title, description, children, onClose }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.description}>{description}</Text>
        {children}
      </View>
      <FloatingAnimation containerStyles={styles.picture}>
        <ShopIllustration name="claimShop" />
      </FloatingAnimation>
      <CloseButton iconSize={16} onPress={onClose} wrapperStyles={styles.close} />
    </View>
  );
}

/**
 * The texts get 1.6 shares of the free width and the picture 1, so 260 points split into 160 and
 * 100. The picture's height follows from its ratio, here about 143. The close button is positioned
 * absolutely and takes no room in the row.
 */
const themedStyles = ThemedStyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: Spacing.SM,
    marginHorizontal: Spacing.MD,
    marginBottom: Spacing.SM,
    padding: Spacing.MD,
    borderRadius: BorderRadiuses.ML,
    backgroundColor: ThemedColors.container,
  },
  texts: { flex: 1.6, alignItems: 'flex-start', justifyContent: 'center', gap: Spacing.SMD },
  title: { ...ThemedFonts.H1, lineHeight: 26 },
  description: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
  picture: { flex: 1, aspectRatio: 0.7 },
  close: { position: 'absolute', top: Spacing.XS, right: Spacing.XS, backgroundColor: 'transparent' },
});
