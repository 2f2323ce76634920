import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useMemo } from 'react';
import { ChatCompletionDocument } from '@/api/generated/operations';
import { UserStore } from '@/core/user/UserStore';
import { EventTracking } from '@/eventTracking/EventTracking';
import { i18nInstance } from '@/i18n/language';
import type { Lookup } from '@/i18n/translate';
import { useTranslation } from '@/i18n/useTranslation';
import {
  conversationIdOf,
  CreatorCoachStore,
  isAnswerAwaited,
  useCreatorCoachStore,
  type ChatMessage,
  type Question,
} from './CreatorCoachStore';
import { AiChatStore } from './shared/AiChatStore';

export function useChat() {
  const client = useApolloClient();
  const lookup = useTranslation();
  const greetings = useMemo(() => greetingsIn(lookup), [lookup]);
  const messages = useCreatorCoachStore((state) => state.messages);
  return {
    messages: [...greetings, ...messages],
    conversationId: conversationIdOf(messages),
    isLoading: isAnswerAwaited(messages),
    sendMessage: (question: Question) => void sendMessage(client, question),
  };
}

const greetingsIn = ({ list }: Lookup): ChatMessage[] =>
  list('CreatorCoachScreen:chat.initialAssistantMessages').map((content) => ({ role: 'assistant', content }));

/** As long as iOS waits for a response. */
const ANSWER_TIMEOUT_MS = 60_000;

/** Adds the question to the conversation, and then the coach's answer, or a text that says that there is none. */
async function sendMessage(client: ApolloClient, question: Question): Promise<void> {
  const accountUuid = UserStore.getState().user?.selectedAccount?.uuid;
  const earlier = CreatorCoachStore.getState().messages;
  // The return key and a blur can both send a text before the field has re-rendered.
  if (!accountUuid || isAnswerAwaited(earlier)) return;
  const { content: message, isSuggestion } = question;
  const messages: ChatMessage[] = [...earlier, { role: 'user', content: message, dateTime: new Date() }];
  const conversationId = conversationIdOf(messages);
  const { useCase } = AiChatStore.getState();
  CreatorCoachStore.setState({ messages });

  // A sign-out or an account switch ends the conversation, and an answer that comes later is dropped.
  const isObsolete = () => CreatorCoachStore.getState().messages !== messages;
  const spoken = [...greetingsIn(i18nInstance), ...messages].map(({ content, role }) => ({ content, role }));
  const completion = await client
    .mutate({
      mutation: ChatCompletionDocument,
      variables: { accountUuid, chatRequest: { useCase, messages: spoken, conversationId } },
      fetchPolicy: 'no-cache',
      context: { isObsolete, timeoutMs: ANSWER_TIMEOUT_MS },
    })
    .then(({ data }) => data?.chatCompletion)
    .catch(() => undefined);
  if (isObsolete()) return;

  const reply = (answer: Omit<ChatMessage, 'role' | 'dateTime'>) =>
    CreatorCoachStore.setState({ messages: [...messages, { role: 'assistant', dateTime: new Date(), ...answer }] });

  if (!completion?.answer) {
    reply({ content: i18nInstance.t('CreatorCoachScreen:chat.messageSendError'), unanswered: question });
    return;
  }
  reply({
    content: completion.answer,
    questionId: textOfId(completion.questionId),
    conversationId: textOfId(completion.conversationId),
  });
  EventTracking.trackEvent('ScreenInteracted', {
    interactionType: 'Creator Coach Input',
    interactionFeatures: {
      title: 'Creator Coach question',
      isSuggestion,
      conversationId,
      message,
      userMessageCount: messages.filter(({ role }) => role === 'user').length,
    },
  });
}

/** The service may send its ids as numbers, but takes them only as texts. */
const textOfId = (id: string | number | null): string | undefined => (id === null ? undefined : String(id));
