import { createAccountStore, hookFor } from '@/core/stores';

/** What the coach is asked about. */
type UseCase = 'faq' | 'creator_coach' | 'sorvane' | 'analytics';

/** Set by the control that opens the coach, and sent with every request. */
export const AiChatStore = createAccountStore<{ useCase: UseCase }>(() => ({ useCase: 'analytics' }));

export const useAiChatStore = hookFor(AiChatStore);
