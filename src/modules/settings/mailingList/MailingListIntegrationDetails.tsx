/*
 * Lets a creator edit the title, message and position of one sign-up field. The stored values come
 * from contextOf, the form hooks hold what is being edited, and every edit goes to the same save
 * function as a change that names a single setting.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { FloatingInput, OptionList, useChoice, useTextField } from '@/modules/common';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { contextOf, type Integration } from './integrationRecord';
import { useIntegrationChanges } from './useIntegrationChanges';

/** What visitors read on the sign-up field, and where on the page it is. */
export function MailingListIntegrationDetails({ integration }: { integration: Integration }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { save } = useIntegrationChanges();
  // Settings that the record lacks come out as empty text or false, so the hooks below needn't
  // deal with null.
  const stored = contextOf(integration);
  const title = useTextField({
    saved: stored.title,
    // Names only the title. The service takes the whole record, so toInput completes such a change
    // with the stored settings.
    save: (text) => save(integration, { context: { title: text } }),
    hasOwnQueue: true,
  });
  const message = useTextField({
    saved: stored.message,
    save: (text) => save(integration, { context: { message: text } }),
    hasOwnQueue: true,
  });
  // A record without a position gives empty text here. That equals neither BOTTOM nor TOP, so no
  // option matches until one is chosen.
  const position = useChoice({
    saved: stored.position,
    save: (value) => save(integration, { context: { position: value } }),
    hasOwnQueue: true,
  });

  return (
    <>
      <View style={styles.group}>
        <Text style={styles.title}>{t('MailingListScreen:description.title')}</Text>
        <FloatingInput {...title.field} label={t('MailingListScreen:description.placeHolderButton')} />
        <FloatingInput {...message.field} label={t('MailingListScreen:description.placeHolderSuccess')} />
      </View>
      <View>
        <Text style={styles.title}>{t('MailingListScreen:description.position')}</Text>
        <OptionList
          label={t('MailingListScreen:description.position')}
          options={[
            { value: 'BOTTOM', label: t('MailingListScreen:description.bottom') },
            { value: 'TOP', label: t('MailingListScreen:description.top') },
          ]}
          selected={position.value}
          onSelect={position.choose}
        />
      </View>
    </>
  );
}

const themedStyles = ThemedStyleSheet.create({
  group: { gap: Spacing.SMD },
  title: ThemedFonts.SubH2,
});
