/*
 * Hands the wallet's header to the transaction list, which makes up the whole screen, and reports
 * the visit to event tracking.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { SchemaEventTracking } from '@/eventTracking/SchemaEventTracking';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { TransactionList } from '../activity/TransactionList';
import { WalletHeader } from './WalletHeader';

/** What the creator has earned: a screen of its own, or the Earnings tab. */
export default function WalletView() {
  const styles = useThemedStyleSheet(themedStyles);
  // With no dependencies the event goes out when the view mounts. A new render, or a return to a
  // view that stayed mounted, doesn't send it again.
  useEffect(() => {
    SchemaEventTracking.trackEvent('ScreenViewedGolden', { screen: { screenTitle: 'Wallet' } });
  }, []);
  return (
    <View style={styles.screen}>
      <TransactionList header={<WalletHeader />} />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({ screen: { flex: 1, backgroundColor: ThemedColors.container } });
