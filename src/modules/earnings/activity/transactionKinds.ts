/*
 * Gives each transaction in the activity list its label, icon and title. The label and icon are
 * looked up by the transaction's `type`, and a type outside the map yields undefined, so a caller
 * has to cope with a transaction of no known kind. Payouts carry no title of their own, so theirs
 * is built from the payment processor.
 */
import type { LucideIcon } from 'lucide-react-native';
import { i18nInstance } from '@/i18n/language';
import type { TextKey } from '@/i18n/TextKey';
import type { IconName } from '@/modules/common';
import { shopIcons } from '@/modules/shop/shared/shopIcons';
import type { WalletTransaction } from '../shared/WalletTransaction';

type TransactionKind = { label: TextKey; icon: IconName | LucideIcon };

/** By the `type` of a transaction. */
export const transactionKinds: Readonly<Record<string, TransactionKind | undefined>> = {
  link: { label: 'Settings:walletScreen.linksCommission', icon: 'link' },
  shop: { label: 'Settings:walletScreen.shopsCommission', icon: shopIcons.product },
  payout: { label: 'Settings:walletScreen.payout', icon: 'banknote' },
};

/** What was sold, or who paid out. */
export const titleOf = ({ type, title, paymentProcessor }: WalletTransaction): string | null | undefined =>
  type === 'payout'
    ? i18nInstance.t('Settings:walletScreen.payoutTitle', { processor: paymentProcessor ?? '' })
    : title;
