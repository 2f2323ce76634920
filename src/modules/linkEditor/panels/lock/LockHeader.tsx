/*
 * Draws the top line of a lock over a pressable area that fills it. The parts that come later lie
 * above that area, so the checkbox and the help link take their own presses, while the texts and
 * the chevron let theirs through. It holds no state: the checkbox reports to onToggle, the area to
 * onPress, and the parent decides what follows.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Checkbox, HelpLink, Icon, PressableHighlight } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { LockType } from './gateRules';

type Props = {
  checkboxId: string;
  gateType: LockType;
  isChecked: boolean;
  /**
   * A lock can be checked without being active, such as a new code lock whose digits aren't
   * complete. It then shows the other state text, in the warning colour.
   */
  isActive: boolean;
  isOpen: boolean;
  /**
   * Applies to the checkbox and the pressable area; the help link still works.
   */
  disabled: boolean;
  onToggle: (isChecked: boolean) => void;
  onPress: () => void;
};

export function LockHeader({ checkboxId, gateType, isChecked, isActive, isOpen, disabled, onToggle, onPress }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const label = t(`ConfigPanel:GATED_LINK.gateTypeRadio.${gateType}`);
  // Worked out for an unchecked row too, but neither shown nor read out there.
  const state = t(`ConfigPanel:GATED_LINK.state.${isActive ? 'active' : 'invalid'}.radio`);
  return (
    <View style={styles.header}>
      {/* Behind the checkbox and the help link, not around them: screen readers can't reach nested controls. */}
      <PressableHighlight
        aria-label={isChecked ? `${label}, ${state}` : label}
        aria-expanded={isOpen}
        disabled={disabled}
        onPress={onPress}
        style={StyleSheet.absoluteFill}
      />
      <Checkbox
        id={checkboxId}
        accessibilityOptionText={label}
        defaultChecked={isChecked}
        disabled={disabled}
        onChange={onToggle}
      />
      <View aria-hidden style={styles.texts}>
        <Text style={[styles.label, disabled && styles.disabled]}>{label}</Text>
        {isChecked && <Text style={[styles.state, isActive ? styles.active : styles.incomplete]}>{state}</Text>}
      </View>
      {/* Not right after the label: in the middle of the row it would take the presses meant for the header. */}
      <HelpLink href={t(`ConfigPanel:GATED_LINK.gateHelpLink.${gateType}`)} />
      <View aria-hidden style={styles.chevron}>
        <Icon
          name={isOpen ? 'chevronUp' : 'chevronDown'}
          size={20}
          color={disabled ? ThemedColors.textDisabled : ThemedColors.iconDefault}
        />
      </View>
    </View>
  );
}

/**
 * The texts and the chevron need pointerEvents 'none': they lie above the pressable area without
 * being inside it, so a press that they caught would never reach it. The label's flex of 1 pushes
 * the state to the right.
 */
const themedStyles = ThemedStyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: Spacing.MD, paddingVertical: Spacing.SMD },
  texts: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.SM,
    marginLeft: Spacing.SMD,
    pointerEvents: 'none',
  },
  label: { ...ThemedFonts.SubH2, flex: 1 },
  disabled: { color: ThemedColors.textDisabled },
  chevron: { marginLeft: Spacing.SMD, pointerEvents: 'none' },
  state: ThemedFonts.P2,
  active: { color: ThemedColors.textSuccess },
  incomplete: { color: ThemedColors.textWarning },
});
