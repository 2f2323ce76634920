import type { ServiceIntegrationType } from '@/api/generated/enumerations';
import { useGetCommerceLinkFeesQuery } from '@/api/generated/operations';

/** What a provider charges, in per cent. 0 also while that isn't known: a failed lookup only hides an optional setting. */
export function useFeePercentage(provider: ServiceIntegrationType | undefined): number {
  const { data } = useGetCommerceLinkFeesQuery({ variables: { provider: provider ?? '' }, skip: !provider });
  return (provider && data?.getCommerceLinkFees?.feePercentage) ?? 0;
}
