import { useGetCommerceCommissionsByAccountUuid } from '../shared/useGetCommerceCommissionsByAccountUuid';

/** False if there has never been a commission. */
export const useCanFilter = (): boolean => useGetCommerceCommissionsByAccountUuid().commissions?.length !== 0;
