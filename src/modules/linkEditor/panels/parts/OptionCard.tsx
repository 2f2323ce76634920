import type { PropsWithChildren, ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { RadioMark } from '@/modules/common';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontFamily, ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = PropsWithChildren<{
  label: string;
  subLabel?: string;
  checked: boolean;
  onPress: () => void;
  /** Rendered inside the card but outside its press target, so that it can hold a button of its own. */
  footer?: ReactNode;
}>;

/** A radio option as a bordered card. The children, usually a preview, stand below the label. */
export function OptionCard({ label, subLabel, checked, onPress, footer, children }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const state = t(checked ? 'uiMobile:Radiobutton.selected' : 'uiMobile:Radiobutton.notSelected');
  return (
    <View style={[styles.card, checked && styles.checked]}>
      <Pressable
        role="radio"
        aria-checked={checked}
        aria-label={`${label} ${state}`}
        accessibilityHint={subLabel}
        onPress={onPress}
        style={styles.body}
      >
        <View style={styles.heading}>
          <RadioMark checked={checked} />
          <View style={styles.texts}>
            <Text style={styles.label}>{label}</Text>
            {subLabel ? <Text style={styles.subLabel}>{subLabel}</Text> : null}
          </View>
        </View>
        {children}
      </Pressable>
      {footer ? <View style={styles.footer}>{footer}</View> : null}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  // The padding makes up for the thinner border, so that nothing shifts when the card is selected.
  card: {
    padding: 1,
    borderWidth: 1,
    borderColor: ThemedColors.selectionDefaultBorder,
    borderRadius: BorderRadiuses.MD,
  },
  checked: { padding: 0, borderWidth: 2, borderColor: ThemedColors.selectionSelectedBorder },
  body: { gap: Spacing.MD, padding: Spacing.MD },
  heading: { flexDirection: 'row', gap: Spacing.MD },
  texts: { flex: 1 },
  label: { ...ThemedFonts.SubH1, lineHeight: 24 },
  subLabel: { ...ThemedFonts.P2, fontFamily: FontFamily.Regular, color: ThemedColors.textSecondary },
  footer: { paddingHorizontal: Spacing.MD, paddingBottom: Spacing.MD },
});
