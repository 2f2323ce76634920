import { CommissionTypeFilter, TransactionStatusFilter, WalletSortMethod } from '../shared/commissionFilters';
import type { WalletFilters } from './WalletFilterStore';

export type FilterOption = WalletSortMethod | TransactionStatusFilter | CommissionTypeFilter;

export type FilterViewName = 'sortBy' | 'status' | 'type';

type FilterView = {
  options: readonly FilterOption[];
  /** One option is chosen, not any number of them. */
  isSingle?: boolean;
  chosenIn: (filters: WalletFilters) => readonly FilterOption[];
  /** The options stay in their order, so that the same choice finds the same commissions in the cache. */
  toFilters: (isChosen: (option: FilterOption) => boolean) => Partial<WalletFilters>;
};

const sortMethods = Object.values(WalletSortMethod);
const statuses = Object.values(TransactionStatusFilter);
const types = Object.values(CommissionTypeFilter);

/** What the filter sheet can show. */
export const filterViews: Record<FilterViewName, FilterView> = {
  sortBy: {
    options: sortMethods,
    isSingle: true,
    chosenIn: ({ sortBy }) => [sortBy],
    toFilters: (isChosen) => ({ sortBy: sortMethods.find(isChosen) }),
  },
  status: {
    options: statuses,
    chosenIn: ({ transactionTypeFilters }) => transactionTypeFilters,
    toFilters: (isChosen) => ({ transactionTypeFilters: statuses.filter(isChosen) }),
  },
  type: {
    options: types,
    chosenIn: ({ commissionTypeFilters }) => commissionTypeFilters,
    toFilters: (isChosen) => ({ commissionTypeFilters: types.filter(isChosen) }),
  },
};
