import { useGetFollowUpQuestionsQuery } from '@/api/generated/operations';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import { USE_CASE } from './CreatorCoachStore';
import { useChat } from './useChat';

/** The questions that the service suggests next. Without any, or if they fail to load, the list is empty. */
export function useSuggestedPrompts() {
  const { accountUuid } = useSelectedAccount();
  const { messages, conversationId } = useChat();
  const { data, loading } = useGetFollowUpQuestionsQuery({
    variables: { useCase: USE_CASE, accountUuid, questionId: messages.at(-1)?.questionId, conversationId },
    skip: !accountUuid,
  });
  const suggestedPrompts = (data?.getFollowUpQuestions ?? []).flatMap(({ question }) => question ?? []);
  return { suggestedPrompts, isLoading: loading };
}
