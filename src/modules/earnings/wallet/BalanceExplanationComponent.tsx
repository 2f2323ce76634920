/*
 * Shows a bottom sheet that explains the terms on the balance card. The card holds the ref and
 * opens the sheet with it; the sheet uses the same ref to close itself from its header or its
 * button. The texts come from a constant list of translation keys.
 */
import type { RefObject } from 'react';
import { Text, View } from 'react-native';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { BottomSheet, Button, SheetHeader, type BottomSheetHandle } from '@/modules/common';
import { FontFamily, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = { bottomSheetRef: RefObject<BottomSheetHandle | null> };

/** Says what the figures of the balance count. */
export function BalanceExplanationComponent({ bottomSheetRef }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Does nothing while the ref is empty.
  const close = () => bottomSheetRef.current?.dismiss();
  return (
    <BottomSheet ref={bottomSheetRef} dragsByHandleOnly aria-label={t('Wallet:balance')}>
      <SheetHeader hasDivider title={t('Wallet:balance')} onClose={close} />
      <View style={styles.content}>
        {explanations.map(({ term, explanation }) => (
          <Text key={term} style={styles.text}>
            <Text style={styles.term}>{t(term)}: </Text>
            {t(explanation)}
          </Text>
        ))}
        <Button fullWidth title={t('Global:done')} onPress={close} containerStyles={styles.button} />
      </View>
    </BottomSheet>
  );
}

/**
 * The terms are the keys that label the card, so both show the same wording. They also serve as
 * React keys and must stay unique. `satisfies` checks each text key without widening the literals.
 */
const explanations = [
  { term: 'Wallet:balance', explanation: 'Wallet:balanceExplanation' },
  { term: 'Wallet:nextPayout', explanation: 'Wallet:availableExplanation' },
] as const satisfies readonly Record<string, TextKey>[];

const themedStyles = ThemedStyleSheet.create({
  content: { gap: Spacing.MD, padding: Spacing.MD },
  text: ThemedFonts.P1,
  term: { fontFamily: FontFamily.SemiBold },
  button: { marginTop: Spacing.SM },
});
