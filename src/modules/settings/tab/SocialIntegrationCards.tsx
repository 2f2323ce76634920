/*
 * Shows one card for each social integration that has a type, or a single status row while they
 * load or after a failure, with a retry. On mount it also measures where its first row sits, and
 * holds presses if that is within the window's height, because content appearing there moves the
 * rows below it under the user's finger.
 */
import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { Dimensions, View, type HostInstance } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ActivityIndicator, SectionFrame, useHoldIfVisible } from '@/modules/common';
import { useSocialIntegrations } from '@/modules/shop/shared/useSocialIntegrations';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { SocialIntegrationInfoCard } from '../socialIntegrations/SocialIntegrationInfoCard';
import { DividedRows } from './DividedRows';

/** The social accounts that the selected account is connected to. */
export function SocialIntegrationCards() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { socialIntegrations, isLoading, hasFailed, retry } = useSocialIntegrations();
  // Sits on the status row or on the first card, whichever is rendered, so that either can be
  // measured.
  const start = useRef<HostInstance>(null);
  const holdPresses = useHoldIfVisible();

  // They come late, and move what is below them. All that is below the screen, unless it has been scrolled.
  const onArrival = useEffectEvent(() => {
    // With no row to measure, as when the list is empty or its first entry has no type, this is 0
    // and presses are held.
    const top = start.current?.getBoundingClientRect().top ?? 0;
    // In a window 800 high, a start at 650 holds presses and one at 900 does not.
    if (top < Dimensions.get('window').height) holdPresses();
  });
  // Runs once, after the rows are laid out and before they are painted. The change from the status
  // row to the cards does not run it again.
  useLayoutEffect(() => onArrival(), []);

  if (isLoading || hasFailed)
    return (
      <View ref={start} style={[styles.row, styles.status]}>
        {isLoading ? (
          <ActivityIndicator aria-label={t('Global:loading')} />
        ) : (
          <SectionFrame isInline hasFailed onRetry={retry} />
        )}
      </View>
    );
  return (
    <DividedRows>
      {socialIntegrations.map(
        (integration, index) =>
          integration.type && (
            <View key={integration.id} ref={index === 0 ? start : undefined} style={styles.row}>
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
  status: { justifyContent: 'center', minHeight: 70 },
  card: { alignSelf: 'stretch', gap: Spacing.MD, paddingHorizontal: Spacing.SM, borderWidth: 0 },
});
