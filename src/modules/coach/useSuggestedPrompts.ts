import { useGetFollowUpQuestionsQuery } from '@/api/generated/operations';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import { useAiChatStore } from './shared/AiChatStore';
import { useChat } from './useChat';

/** The questions that the service suggests next. Without any, or if they fail to load, the list is empty. */
export function useSuggestedPrompts() {
  const { accountUuid } = useSelectedAccount();
  const useCase = useAiChatStore((state) => state.useCase);
  const { messages, conversationId } = useChat();
  const { data, loading } = useGetFollowUpQuestionsQuery({
    variables: { useCase, accountUuid, questionId: messages.at(-1)?.questionId, conversationId },
    skip: !accountUuid,
  });
  const suggestedPrompts = (data?.getFollowUpQuestions ?? []).flatMap(({ question }) => question ?? []);
  return { suggestedPrompts, isLoading: loading };
}
