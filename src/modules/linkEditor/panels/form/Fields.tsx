/*
 * Lists the form's fields and turns a change in one row into a complete new list for the caller.
 * The changed field is copied with its changes merged in and keeps its position, while the others
 * are passed on as they are, so the array received is never mutated.
 */
import { Text, View } from 'react-native';
import type { FormLinkFieldInput } from '@/api/generated/types';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { PanelSection } from '../parts/PanelSection';
import { FieldItem } from './FieldItem';

type Props = { fields: FormLinkFieldInput[]; onChange: (fields: FormLinkFieldInput[]) => void };

/** What the form asks visitors for. At least one field stays on. */
export function Fields({ fields, onChange }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Counts over the whole list. With name on and country off the count is 1 and name is locked;
  // turning country on makes it 2 and frees both.
  const hasOneEnabled = fields.filter(({ enabled }) => enabled).length === 1;

  return (
    <PanelSection
      title={t('ConfigPanel:FORM_LINK.fieldsTitle')}
      description={t('ConfigPanel:FORM_LINK.fieldsDescription')}
    >
      <View>
        <Text style={styles.caption}>{t('ConfigPanel:FORM_LINK.requiredLabel')}</Text>
        {fields.map((field) => (
          <FieldItem
            key={field.name}
            field={field}
            isOnlyEnabledField={field.enabled && hasOneEnabled}
            onChange={(changes) =>
              onChange(fields.map((other) => (other === field ? { ...field, ...changes } : other)))
            }
          />
        ))}
      </View>
    </PanelSection>
  );
}

const themedStyles = ThemedStyleSheet.create({
  caption: { ...ThemedFonts.Micro, textAlign: 'right', color: ThemedColors.textSecondary },
});
