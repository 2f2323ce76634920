/*
 * Shows a switch for one kind of sign-up field and, below it, the settings of its record. The
 * first time it is switched on, the record is created through `onCreate`; from then on the switch
 * changes the record's `active` flag. The settings need a record to work on, so they are rendered
 * once it exists and folded up while the switch is off.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Collapsible, HelpLink, Switch, useChoice, type SaveResult } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { Integration } from './integrationRecord';
import { MailingListIntegrationDetails } from './MailingListIntegrationDetails';
import { MailingListStorage } from './MailingListStorage';
import { MailingListTermsAndConditions } from './MailingListTermsAndConditions';
import { useIntegrationChanges } from './useIntegrationChanges';

type Props = {
  /**
   * Tied to the keys of `names`, so a new type can't be passed in without wording for it.
   */
  type: keyof typeof names;
  /** Missing until the user has switched it on for the first time. */
  integration: Integration | undefined;
  /**
   * Resolves to the same kind of result as saving an existing record, so that the switch can treat
   * both alike.
   */
  onCreate: () => Promise<SaveResult<{ value: boolean }>>;
};

/**
 * Maps the type of a record to its part of the translation keys: `PHONE` leads to
 * "MailingListScreen:sms.title". `as const` keeps the exact words in the type, so the composed
 * keys are more than plain strings to the compiler.
 */
const names = { EMAIL: 'email', PHONE: 'sms' } as const;

/** One sign-up field: a switch, and its settings while it is on. */
export function MailingListIntegration({ type, integration, onCreate }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { save } = useIntegrationChanges();
  const activation = useChoice({
    saved: integration?.active ?? false,
    // A missing record counts as off, so the first change can only be to on. That is why
    // `onCreate` needs no value.
    save: (active) => (integration ? save(integration, { active }) : onCreate()),
    hasOwnQueue: true,
  });
  // Serves as the heading and also as the label of the switch, which has no text of its own for
  // screen readers.
  const title = t(`MailingListScreen:${names[type]}.title`);
  const help = t(`MailingListScreen:helpLink.${names[type]}`);

  // Unfolding follows `activation.value`, the switch's own value, and not `integration.active`, so
  // switch and settings move together. A record that is switched off keeps its settings mounted
  // inside the closed `Collapsible`.
  return (
    <View testID={`mail-item-${type}`}>
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <HelpLink href={help} size={20} testID={`help-link-${type}`} />
        <Switch value={activation.value} onValueChange={activation.choose} aria-label={title} />
      </View>
      <Text style={styles.description}>{t(`MailingListScreen:${names[type]}.description`)}</Text>
      {integration && (
        <Collapsible isOpen={activation.value}>
          <View style={styles.settings}>
            <MailingListIntegrationDetails integration={integration} />
            <MailingListTermsAndConditions integration={integration} />
            <MailingListStorage integration={integration} help={help} />
          </View>
        </Collapsible>
      )}
    </View>
  );
}

/**
 * The title's `flex: 1` pushes the help link and the switch to the right edge. The top padding of
 * `settings` lies inside the collapsible part, so a closed block leaves no gap.
 */
const themedStyles = ThemedStyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SM, minHeight: 36 },
  title: { ...ThemedFonts.SubH1, flex: 1 },
  description: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
  settings: { gap: Spacing.L, paddingTop: Spacing.L },
});
