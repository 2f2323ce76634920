import { createAccountStore, hookFor } from '@/core/stores';

type State = {
  /** In the order in which they were picked. */
  vendorIds: readonly string[];
  toggleVendor: (id: string) => void;
};

/** The retailers that a new creator likes. They stay picked when the builder closes. */
export const OnboardingVendorSelectionStore = createAccountStore<State>((set) => ({
  vendorIds: [],
  toggleVendor: (id) =>
    set(({ vendorIds }) => ({
      vendorIds: vendorIds.includes(id) ? vendorIds.filter((picked) => picked !== id) : [...vendorIds, id],
    })),
}));

export const useOnboardingVendorSelectionStore = hookFor(OnboardingVendorSelectionStore);
