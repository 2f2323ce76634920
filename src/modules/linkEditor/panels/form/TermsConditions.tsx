/*
 * Shows the switch for the terms and, while it is on, the inputs for their label and URL. All
 * three work on the form passed in. The switch commits only its own value, so closing the section
 * doesn't itself clear what was typed below.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Collapsible, FloatingInput, MultilineInput, Switch } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { PanelSection } from '../parts/PanelSection';
import { trimmedText, type FormLinkForm } from './useFormLinkForm';

export function TermsConditions({ form }: { form: FormLinkForm }) {
  const { t } = useTranslation();
  // Read from the form on each render, so the switch and the collapsible part can't disagree.
  const isOn = form.values.termsConditions;

  return (
    <View>
      <View style={styles.row}>
        <View style={styles.heading}>
          <PanelSection
            title={t('ConfigPanel:FORM_LINK.termsConditionsTitle')}
            description={t('ConfigPanel:FORM_LINK.termsConditionsDescription')}
          />
        </View>
        <Switch
          testID={`Terms Conditions Switch - ${isOn ? 'ON' : 'OFF'}`}
          aria-label={t('ConfigPanel:FORM_LINK.termsConditionsTitle')}
          value={isOn}
          onValueChange={(value) => form.commit('termsConditions', value)}
        />
      </View>
      <Collapsible isOpen={isOn}>
        <View style={styles.fields}>
          <MultilineInput
            label={t('ConfigPanel:FORM_LINK.termsConditionsLabel')}
            {...form.text('termsConditionsLabel')}
          />
          <FloatingInput
            label={t('ConfigPanel:FORM_LINK.termsConditionsUrlLabel')}
            keyboardType="url"
            autoCapitalize="none"
            {...trimmedText(form, 'termsConditionsUrl')}
          />
        </View>
      </Collapsible>
    </View>
  );
}

/**
 * The heading takes the width the switch leaves over, so a long description wraps instead of
 * pushing the switch out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.MD },
  heading: { flex: 1 },
  fields: { gap: Spacing.SMD, paddingTop: Spacing.SMD },
});
