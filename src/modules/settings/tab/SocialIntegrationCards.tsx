import { View } from 'react-native';
import { SectionFrame } from '@/modules/common';
import { useSocialIntegrations } from '@/modules/shop/shared/useSocialIntegrations';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { SocialIntegrationInfoCard } from '../socialIntegrations/SocialIntegrationInfoCard';
import { DividedRows } from './DividedRows';

/** The social accounts that the selected account is connected to. */
export function SocialIntegrationCards() {
  const styles = useThemedStyleSheet(themedStyles);
  const { socialIntegrations, hasFailed, retry } = useSocialIntegrations();
  if (hasFailed)
    return (
      <View style={styles.row}>
        <SectionFrame isInline hasFailed onRetry={retry} />
      </View>
    );
  return (
    <DividedRows>
      {socialIntegrations.map(
        (integration) =>
          integration.type && (
            <View key={integration.id} style={styles.row}>
              <SocialIntegrationInfoCard
                integrationId={integration.id}
                authType={integration.type}
                displayName={integration.displayName ?? ''}
                socialIntegrationStatus={integration.status}
                style={styles.card}
              />
            </View>
          ),
      )}
    </DividedRows>
  );
}

const themedStyles = ThemedStyleSheet.create({
  row: { padding: Spacing.SM },
  card: { alignSelf: 'stretch', gap: Spacing.MD, paddingHorizontal: Spacing.SM, borderWidth: 0 },
});
