import type { ReactElement } from 'react';
import { View } from 'react-native';

type Props = {
  /** Scrolls with the list. */
  header?: ReactElement;
};

export function TransactionList({ header }: Props) {
  return <View>{header}</View>;
}
