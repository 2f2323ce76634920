/*
 * Shows the settings of a code or age lock: the input for its rule, the explanation for visitors
 * and a box with the lock's state. What is being edited lives in the row's form, while the line
 * about the rule in force is read from the stored gate, so the two can differ during an edit. All
 * changes go back through the form.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, MultilineInput } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { PanelSection } from '../parts/PanelSection';
import { AgeSelectInput } from './AgeSelectInput';
import type { Gate } from './gateRules';
import { PassCodeInput } from './PassCodeInput';
import { StateBox } from './StateBox';
import type { LockRow } from './useLockRow';

/**
 * Sensitive content has no fields and is left out of the type, because whatever isn't a passcode
 * is treated as an age below.
 */
type Props = { gateType: 'passcode' | 'age'; gate: Gate | null | undefined; row: LockRow };

/** The body of a code or age lock. */
export function LockFields({ gateType, gate, row: { form, isActive, inactiveReason } }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // From the link, not the form: an unsaved code isn't the one that visitors need.
  const activeText =
    gateType === 'passcode'
      ? t('ConfigPanel:GATED_LINK.lockInput.passcode.active', { code: gate?.passcode?.code ?? '' })
      : t('ConfigPanel:GATED_LINK.lockInput.age.active', { age: gate?.age?.minAge ?? '' });

  // A digit is merely set in the form, as a code is incomplete for most of its typing; the field's
  // onBlur runs once the focus has left the boxes. An age is complete with one choice, so it is
  // committed right away.
  return (
    <>
      <PanelSection
        title={t(`ConfigPanel:GATED_LINK.lockInput.${gateType}.heading`)}
        description={t(`ConfigPanel:GATED_LINK.lockInput.${gateType}.description`)}
      >
        {gateType === 'passcode' ? (
          <PassCodeInput
            codes={form.values.codes}
            setCodes={(codes) => form.set('codes', codes)}
            onBlur={form.field('codes').onBlur}
          />
        ) : (
          <AgeSelectInput minAge={form.values.minAge} onChange={(minAge) => form.commit('minAge', minAge)} />
        )}
        {isActive && (
          <View style={styles.active}>
            <Icon name="checkCircle" size={16} color={ThemedColors.textSuccess} />
            <Text style={styles.activeText}>{activeText}</Text>
          </View>
        )}
      </PanelSection>
      <PanelSection
        title={t('ConfigPanel:GATED_LINK.customMessage.heading')}
        description={t('ConfigPanel:GATED_LINK.customMessage.description')}
      >
        <MultilineInput
          label={t('ConfigPanel:GATED_LINK.customMessage.placeholder')}
          {...form.text('message')}
          // Without a code or an age it can't be saved yet, which is no mistake.
          isInvalid={isActive && form.message('message') !== undefined}
        />
      </PanelSection>
      <StateBox isActive={isActive} message={inactiveReason} />
    </>
  );
}

/**
 * flexShrink lets a long text wrap beside the icon, where it would otherwise run past the edge of
 * the row.
 */
const themedStyles = ThemedStyleSheet.create({
  active: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XSM },
  activeText: { ...ThemedFonts.P2, flexShrink: 1, color: ThemedColors.textSuccess },
});
