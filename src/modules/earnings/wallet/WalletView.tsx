import { TransactionList } from '../activity/TransactionList';

export default function WalletView() {
  return <TransactionList />;
}
