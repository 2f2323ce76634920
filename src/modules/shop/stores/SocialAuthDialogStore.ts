import type { SocialIntegrationType } from '@/api/generated/enumerations';
import { createAccountStore, hookFor } from '@/core/stores';

type State = {
  /** The dialog is open while there is one. */
  bottomSheetSocialAuth: SocialIntegrationType | null;
  setBottomSheetSocialAuth: (type: SocialIntegrationType) => void;
  dismissBottomSheetSocialAuth: () => void;
};

/** The kind of social account that the user is connecting. */
export const SocialAuthDialogStore = createAccountStore<State>((set) => ({
  bottomSheetSocialAuth: null,
  setBottomSheetSocialAuth: (type) => set({ bottomSheetSocialAuth: type }),
  dismissBottomSheetSocialAuth: () => set({ bottomSheetSocialAuth: null }),
}));

export const useSocialAuthDialogStore = hookFor(SocialAuthDialogStore);
