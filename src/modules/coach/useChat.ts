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
  USE_CASE,
  useCreatorCoachStore,
  type ChatMessage,
} from './CreatorCoachStore';

export function useChat() {
  const client = useApolloClient();
  const lookup = useTranslation();
  const greetings = useMemo(() => greetingsIn(lookup), [lookup]);
  const messages = useCreatorCoachStore((state) => state.messages);
  return {
    messages: [...greetings, ...messages],
    conversationId: conversationIdOf(messages),
    isLoading: messages.at(-1)?.role === 'user',
    sendMessage: (content: string, isSuggestion?: true) => void sendMessage(client, content, isSuggestion),
  };
}

const greetingsIn = ({ list }: Lookup): ChatMessage[] =>
  list('CreatorCoachScreen:chat.initialAssistantMessages').map((content) => ({ role: 'assistant', content }));

/** Adds the question to the conversation, and then the coach's answer, or a text that says that there is none. */
async function sendMessage(client: ApolloClient, message: string, isSuggestion?: true): Promise<void> {
  const accountUuid = UserStore.getState().user?.selectedAccount?.uuid;
  if (!accountUuid) return;
  const question: ChatMessage = { role: 'user', content: message, dateTime: new Date() };
  const messages = [...CreatorCoachStore.getState().messages, question];
  const conversationId = conversationIdOf(messages);
  CreatorCoachStore.setState({ messages });

  // A sign-out or an account switch ends the conversation, and an answer that comes later is dropped.
  const isObsolete = () => CreatorCoachStore.getState().messages !== messages;
  const spoken = [...greetingsIn(i18nInstance), ...messages].map(({ content, role }) => ({ content, role }));
  const completion = await client
    .mutate({
      mutation: ChatCompletionDocument,
      variables: { accountUuid, chatRequest: { useCase: USE_CASE, messages: spoken, conversationId } },
      fetchPolicy: 'no-cache',
      context: { isObsolete },
    })
    .then(({ data }) => data?.chatCompletion)
    .catch(() => undefined);
  if (isObsolete()) return;

  const reply = (answer: Omit<ChatMessage, 'role' | 'dateTime'>) =>
    CreatorCoachStore.setState({ messages: [...messages, { role: 'assistant', dateTime: new Date(), ...answer }] });

  if (!completion?.answer) {
    reply({ content: i18nInstance.t('CreatorCoachScreen:chat.messageSendError') });
    return;
  }
  reply({
    content: completion.answer,
    questionId: completion.questionId ?? undefined,
    conversationId: completion.conversationId ?? undefined,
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
