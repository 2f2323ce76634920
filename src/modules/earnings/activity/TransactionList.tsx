import type { ReactElement } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ListFrame } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { useRefetchEarnings } from '../shared/useRefetchEarnings';
import { ActivityHeader } from './ActivityHeader';
import type { ActivityRow } from './activityRows';
import { ActivityStatus } from './ActivityStatus';
import { DayHeading } from './DayHeading';
import { TransactionListItem } from './TransactionListItem';
import { useActivity } from './useActivity';

type Props = {
  /** Scrolls with the list, and stays while the activity loads or has failed. */
  header?: ReactElement;
};

/** What the creator has earned and what was paid out, by day. */
export function TransactionList({ header }: Props) {
  const { bottom } = useSafeAreaInsets();
  const refetchEarnings = useRefetchEarnings();
  const { rows, load, onNextPage } = useActivity();
  const hasRows = rows.length > 0;
  return (
    <ListFrame
      data={rows}
      keyExtractor={({ key }) => key}
      getItemType={(row) => ('heading' in row ? 'heading' : 'transaction')}
      renderItem={renderRow}
      ListHeaderComponent={
        <>
          {header}
          <ActivityHeader />
        </>
      }
      footer={hasRows && onNextPage ? null : <ActivityStatus load={load} isEmpty={!hasRows} />}
      onRefresh={refetchEarnings}
      onNextPage={onNextPage}
      // Keys are positions, so the same key is another transaction after a change of filters.
      animatesMoves={false}
      contentContainerStyle={{ paddingBottom: bottom + Spacing.MD }}
    />
  );
}

const renderRow = ({ item }: { item: ActivityRow }) =>
  'heading' in item ? (
    <DayHeading text={item.heading} />
  ) : (
    <TransactionListItem {...item.transaction} hasDivider={!item.isFirstOfDay} />
  );
