/*
 * Offers the storage services as checkboxes of which at most one matches the choice, and unfolds
 * the set-up of the chosen one. The table of storages drives the rendering, and one choice hook
 * holds the current service for all rows. Choosing saves the service together with emptied
 * credentials; the set-up component of that service then collects new ones from the same
 * integration record.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert, Anchor, Checkbox, Collapsible, useChoice } from '@/modules/common';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { GoogleSheetsStorage } from './GoogleSheetsStorage';
import type { Integration, StorageService } from './integrationRecord';
import { MailchimpStorage } from './MailchimpStorage';
import { useIntegrationChanges } from './useIntegrationChanges';
import { ZapierStorage } from './ZapierStorage';

/**
 * The order here is the order on the screen. Because of "as const", each service keeps its literal
 * type, so the lookup below yields a StorageService rather than any string. An undefined notice
 * leaves out the alert for that row.
 */
const storages = [
  {
    service: 'MAILCHIMP',
    label: 'MailingListScreen:storage.mailChimp',
    notice: 'MailingListScreen:storage.mailChimpInfo',
    SetUp: MailchimpStorage,
    testID: 'mail-chimp-check-box',
  },
  {
    service: 'GOOGLE_SHEETS',
    label: 'MailingListScreen:storage.google',
    notice: undefined,
    SetUp: GoogleSheetsStorage,
    testID: 'google-sheets-check-box',
  },
  {
    service: 'ZAPIER',
    label: 'MailingListScreen:storage.zapier',
    notice: 'MailingListScreen:storage.zapierInfo',
    SetUp: ZapierStorage,
    testID: 'zapier-check-box',
  },
] as const;

type Props = {
  integration: Integration;
  /** The URL of the help article about this sign-up field. */
  help: string;
};

/** Where sign-ups are stored: with one of three services, or nowhere. */
export function MailingListStorage({ integration, help }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { save } = useIntegrationChanges();
  // Empty text stands for no storage, also when the record has null or a service that isn't in the
  // table. The empty accessToken must be sent explicitly: toInput leaves the stored token out, and
  // the service keeps one that it isn't given. Going from MAILCHIMP to ZAPIER thus sends service
  // "ZAPIER" with three empty credentials.
  const storage = useChoice<StorageService | ''>({
    saved: storages.find(({ service }) => service === integration.service)?.service ?? '',
    // The next service must not get the key or the URL of this one.
    save: (service) => save(integration, { service, context: { storageKey: '', webhookUrl: '', accessToken: '' } }),
    hasOwnQueue: true,
  });
  // All rows compare themselves with the same value, so checking one closes the set-up of another.
  // Unchecking the current row chooses empty text, which saves that sign-ups are stored nowhere.
  return (
    <View style={styles.section}>
      <Text style={styles.title}>{t('MailingListScreen:storage.title')}</Text>
      {storages.map(({ service, label, notice, SetUp, testID }) => (
        <View key={service}>
          <Checkbox
            label={t(label)}
            defaultChecked={storage.value === service}
            onChange={(isChecked) => storage.choose(isChecked ? service : '')}
            testID={testID}
          />
          <Collapsible isOpen={storage.value === service}>
            <View style={styles.setUp}>
              {notice && (
                <Alert
                  title={t('MailingListScreen:storage.infoTitle')}
                  messageComponent={
                    <Text style={styles.notice}>
                      {t(notice)}
                      <Anchor onPress={() => navigateTo(RootRoutes.Webview, { url: help, presentation: 'modal' })}>
                        {t('MailingListScreen:storage.here')}
                      </Anchor>
                    </Text>
                  }
                />
              )}
              <SetUp integration={integration} />
            </View>
          </Collapsible>
        </View>
      ))}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  section: { gap: Spacing.MD },
  title: ThemedFonts.SubH2,
  setUp: { gap: Spacing.SMD, paddingTop: Spacing.SMD },
  notice: { ...ThemedFonts.P2, color: ThemedColors.textOnContainer },
});
