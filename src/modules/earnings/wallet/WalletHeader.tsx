/*
 * Stacks the parts above the transactions and decides from the wallet's state which of them
 * appear. One call of useWalletBalance supplies the load state, the connection and whether a
 * wallet exists. The cards take no props from here.
 */
import { View } from 'react-native';
import { usePressHoldOnResize } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useWalletBalance } from '../shared/useWalletBalance';
import { AffiliateApplicationCard } from './AffiliateApplicationCard';
import { Balance } from './Balance';
import { CommissionBonus } from './CommissionBonus';
import { PaymentErrorComponent } from './PaymentErrorComponent';

/** Everything above the wallet's activity. An account without a wallet has nothing here but the way to set one up. */
export function WalletHeader() {
  const styles = useThemedStyleSheet(themedStyles);
  const { load, connection, walletNotFound } = useWalletBalance();
  // A missing connection tells something only after a load that ended well. Without this check the
  // set-up card could show during loading or after a failure.
  const isLoaded = !load.isLoading && !load.hasFailed;
  // A restricted account has a connection that isn't pending, so it isn't asked to set one up.
  const needsPayoutAccount = !connection || connection.status === 'pending';
  const onLayout = usePressHoldOnResize();
  return (
    <View onLayout={onLayout} style={styles.header}>
      <CommissionBonus />
      {!walletNotFound && <Balance />}
      {isLoaded && !walletNotFound && <AffiliateApplicationCard />}
      {isLoaded && needsPayoutAccount && <PaymentErrorComponent />}
      <View style={styles.activityEdge} />
    </View>
  );
}

/**
 * The edge is an empty strip as tall as its corner radius, in the container colour of the screen
 * below, which gives the activity its rounded top.
 */
const themedStyles = ThemedStyleSheet.create({
  header: { gap: Spacing.SM, paddingTop: Spacing.MD, backgroundColor: ThemedColors.background },
  activityEdge: {
    height: BorderRadiuses.ML,
    borderTopLeftRadius: BorderRadiuses.ML,
    borderTopRightRadius: BorderRadiuses.ML,
    backgroundColor: ThemedColors.container,
  },
});
