/*
 * Lets the creator edit the title and description in the page's metadata. SettingsPage supplies
 * the settings and the function that saves them, and the form keeps two independent text fields,
 * each with its own check, message and save.
 */
import { Text } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { FloatingInput, MultilineInput, useTextField } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { SettingsPage, type SettingsFormProps } from './SettingsPage';

/**
 * Measured with length, which counts UTF-16 units: many emoji take two or more. A text of 255
 * passes, one of 256 gets the message.
 */
const MAX_META_TITLE = 255;
/**
 * Equal to the limit for the title but separate, so either can change alone.
 */
const MAX_META_DESCRIPTION = 255;

/** The title and description that search engines and other platforms show for the page. */
export default function SEOSettingView() {
  return <SettingsPage Form={MetaForm} />;
}

/**
 * pageMeta may be missing, and both fields then start from undefined.
 */
function MetaForm({ settings: { pageMeta }, mutateAccount }: SettingsFormProps) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const title = useTextField({
    saved: pageMeta?.title,
    // Sends the title alone, so saving it can't overwrite a description that is still being
    // edited.
    save: (text) => mutateAccount({ meta_title: text }),
    validate: (text) => (text.length > MAX_META_TITLE ? t('Settings:seoScreen.errorOnTitle') : undefined),
    validateOnChange: true,
    hasOwnQueue: true,
  });
  const description = useTextField({
    saved: pageMeta?.description,
    // Likewise sends only the description.
    save: (text) => mutateAccount({ meta_description: text }),
    validate: (text) => (text.length > MAX_META_DESCRIPTION ? t('Settings:seoScreen.errorOnDescription') : undefined),
    validateOnChange: true,
    hasOwnQueue: true,
  });

  return (
    <>
      <Text role="heading" style={styles.title}>
        {t('Settings:seoScreen.title')}
      </Text>
      <Text style={styles.note}>{t('Settings:seoScreen.description')}</Text>
      <FloatingInput {...title.field} label={t('Settings:seoScreen.titleLabel')} />
      <MultilineInput {...description.field} label={t('Settings:seoScreen.descriptionLabel')} />
    </>
  );
}

const themedStyles = ThemedStyleSheet.create({
  title: ThemedFonts.SubH1,
  note: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
});
