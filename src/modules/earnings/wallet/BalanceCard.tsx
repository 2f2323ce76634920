/*
 * Draws the balance card: the total, a two-coloured bar and the two amounts that the bar compares.
 * The amounts arrive as finished texts and the bar's split as a separate number, so the card
 * itself calculates no money. The info button opens the explanation sheet through a ref that the
 * card owns.
 */
import { useRef } from 'react';
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Dot, Icon, IconButton, type BottomSheetHandle } from '@/modules/common';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { BalanceExplanationComponent } from './BalanceExplanationComponent';

type Props = {
  /**
   * A minimum and not a fixed height, so the card can grow when its content needs more room.
   * `Balance` derives it from the window's width.
   */
  minHeight: number;
  total: string;
  available: string;
  pending: string;
  /**
   * The available part of the bar, from 0 to 1. With 0.25 the segments get flex 0.25 and 0.75, a
   * quarter and three quarters of the width. Undefined leaves the bar empty in its inactive
   * colour, whereas 0 still draws it, entirely as pending.
   */
  availableShare?: number;
};

export function BalanceCard({ minHeight, total, available, pending, availableShare }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // The sheet is mounted along with the card and stays closed until `present` is called on this
  // handle.
  const explanation = useRef<BottomSheetHandle>(null);
  return (
    <View style={[styles.card, { minHeight }]}>
      <View>
        <View style={styles.row}>
          <Text role="heading" style={styles.label}>
            {t('Wallet:balance')}
          </Text>
          <IconButton
            size="xsm"
            icon={<Icon name="info" size={18} color={ThemedColors.iconInactive} />}
            aria-label={t('Global:info')}
            onPress={() => explanation.current?.present()}
            wrapperStyles={styles.info}
          />
        </View>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.total}>
          {total}
        </Text>
      </View>
      <View style={styles.bar}>
        {availableShare !== undefined && (
          <>
            <View style={[styles.available, { flex: availableShare }]} />
            <View style={[styles.pending, { flex: 1 - availableShare }]} />
          </>
        )}
      </View>
      <View style={styles.figures}>
        <Figure label={t('Wallet:nextPayout')} amount={available} color={Colors.Forest} />
        <Figure label={t('Wallet:pending')} amount={pending} color={Colors.Canopy} isAtEnd />
      </View>
      <BalanceExplanationComponent bottomSheetRef={explanation} />
    </View>
  );
}

/**
 * `color` has to be that of the matching bar segment, since nothing else links a figure to its
 * part. `isAtEnd` aligns the right-hand figure with the card's edge.
 */
type FigureProps = { label: string; amount: string; color: string; isAtEnd?: boolean };

/** The dot says which part of the bar it is. */
function Figure({ label, amount, color, isAtEnd = false }: FigureProps) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={[styles.figure, isAtEnd && styles.atEnd]}>
      <View style={styles.row}>
        <Dot isValid dotActiveColor={color} marginRight={Spacing.XSM} />
        <Text style={styles.label}>{label}</Text>
      </View>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
        {amount}
      </Text>
    </View>
  );
}

/**
 * Shared by the card and its figures. The bar needs `overflow: 'hidden'` because its segments have
 * square corners that would otherwise stick out of the rounded ends.
 */
const themedStyles = ThemedStyleSheet.create({
  card: {
    justifyContent: 'space-between',
    gap: Spacing.SM,
    padding: Spacing.MD,
    borderRadius: BorderRadiuses.ML,
    backgroundColor: ThemedColors.container,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
  info: { marginVertical: 0, backgroundColor: 'transparent' },
  total: ThemedFonts.H0,
  bar: {
    flexDirection: 'row',
    height: 12,
    overflow: 'hidden',
    borderRadius: BorderRadiuses.SM,
    backgroundColor: ThemedColors.inactive,
  },
  available: { backgroundColor: Colors.Forest },
  pending: { backgroundColor: Colors.Canopy },
  figures: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.MD },
  figure: { flexShrink: 1, gap: Spacing.XXS },
  atEnd: { alignItems: 'flex-end' },
  amount: ThemedFonts.SubH1,
});
