import type { AvatarMode } from '@/api/generated/enumerations';
import { useUserStore } from '@/core/user/UserStore';
import { useAppearanceStore } from './useAppearanceStore';

/** How the page shows its picture: as accepted last, or until the appearance has loaded, as the user's record says. */
export function useAvatarMode(): AvatarMode | null | undefined {
  const initialMode = useUserStore(({ user }) => user?.selectedAccount?.avatarMode);
  return useAppearanceStore(({ status, state }) => (status === 'loaded' ? state.avatarMode : initialMode));
}
