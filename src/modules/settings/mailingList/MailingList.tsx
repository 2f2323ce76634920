/*
 * Shows two sign-up blocks, for e-mail and for phone, divided by a line. Both draw on one query:
 * `useMailingListIntegrations` supplies the records, and each block gets the one of its type
 * together with a way to create it.
 */
import { View } from 'react-native';
import { QueryScreen } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { MailingListIntegration } from './MailingListIntegration';
import { useMailingListIntegrations } from './useMailingListIntegrations';

/** The sign-up fields of the page: one for e-mail addresses, one for phone numbers. */
export default function MailingList() {
  const styles = useThemedStyleSheet(themedStyles);
  const { integrations, load, create } = useMailingListIntegrations();
  // A plain function called during rendering, not a component. As a component defined in here it
  // would be a new type on each render, and the blocks would lose their state. `find` gives
  // undefined while no record of the type exists, which the block shows as switched off.
  const block = (type: 'EMAIL' | 'PHONE') => (
    <MailingListIntegration
      type={type}
      integration={integrations.find((known) => known.type === type)}
      onCreate={() => create(type)}
    />
  );
  return (
    <QueryScreen load={load}>
      {block('EMAIL')}
      <View style={styles.rule} />
      {block('PHONE')}
    </QueryScreen>
  );
}

const themedStyles = ThemedStyleSheet.create({
  rule: { height: 1, marginVertical: Spacing.SM, backgroundColor: ThemedColors.divider },
});
