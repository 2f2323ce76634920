import type { User } from '@/core/user/User';

/** Up to five accounts fit into a sheet. More of them get a page with a search. */
export const hasAccountSearch = (user: User | null): boolean => (user?.accounts?.length ?? 0) > 5;
