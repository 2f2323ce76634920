/*
 * Draws one field of the form as a row: its name, a switch for having it on, and a checkbox for
 * making it required. The component declares no state of its own. Each control passes just the
 * property it changes to onChange, and the parent merges that into its list.
 */
import { Text, View } from 'react-native';
import type { FormLinkFieldInput } from '@/api/generated/types';
import { findText } from '@/i18n/findText';
import { useTranslation } from '@/i18n/useTranslation';
import { Checkbox, Switch } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = {
  field: FormLinkFieldInput;
  /**
   * Locks the switch, so that the only field still on can't be turned off from here.
   */
  isOnlyEnabledField: boolean;
  onChange: (changes: Partial<FormLinkFieldInput>) => void;
};

export function FieldItem({ field: { label, name, enabled, required }, isOnlyEnabledField, onChange }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // A label of '' has to fall through as well, hence || for the first step. With label '' and name
  // 'country', findText is asked for the text of 'country', and the bare name is shown if it gives
  // null or undefined.
  const text = label || (findText(`ConfigPanel:FORM_LINK.defaultFields.${name}`) ?? name);

  return (
    <View style={styles.row}>
      <Text style={styles.text}>{text}</Text>
      <Switch
        testID={`Form Field Switch - ${enabled ? 'ON' : 'OFF'}`}
        size="compact"
        aria-label={text}
        value={enabled}
        disabled={isOnlyEnabledField}
        onValueChange={(isOn) => onChange({ enabled: isOn })}
      />
      <Checkbox
        testID="Form Field Checkbox"
        accessibilityOptionText={`${t('ConfigPanel:FORM_LINK.requiredLabel')}: ${text}`}
        defaultChecked={required}
        disabled={!enabled}
        onChange={(isChecked) => onChange({ required: isChecked })}
        style={styles.required}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.SMD,
    minHeight: 52,
    paddingVertical: Spacing.SM,
    borderBottomWidth: 1,
    borderColor: ThemedColors.border,
  },
  text: { ...ThemedFonts.SubH2, lineHeight: ThemedFonts.P2.lineHeight, flex: 1 },
  // Centres the box under the column's caption. Android clips a touch slop at the parent's edge.
  required: { padding: Spacing.SMD, marginVertical: -Spacing.SM },
});
