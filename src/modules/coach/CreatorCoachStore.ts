import { createAccountStore, hookFor } from '@/core/stores';

export type Question = {
  content: string;
  /** Chosen from the suggested ones instead of typed. */
  isSuggestion?: true;
};

export type ChatMessage = {
  role: 'user' | 'assistant';
  /** Markdown, if it is an answer. */
  content: string;
  /** The greetings have none. */
  dateTime?: Date;
  /** Only answers from the service have these two, so a failure's text can't be rated. */
  questionId?: string;
  conversationId?: string;
  /** Only on a failure's text: what to ask again. */
  unanswered?: Question;
};

type CreatorCoachState = {
  /** Oldest first, without the greetings. */
  messages: readonly ChatMessage[];
};

/** The one conversation with the coach. It stays when the screen closes. */
export const CreatorCoachStore = createAccountStore<CreatorCoachState>(() => ({ messages: [] }));

export const useCreatorCoachStore = hookFor(CreatorCoachStore);

/** The first answer's id names the conversation. Until then it is empty. */
export const conversationIdOf = (messages: readonly ChatMessage[]): string =>
  messages.find(({ conversationId }) => conversationId)?.conversationId ?? '';

/** Every question gets a reply, even if it only says that there is no answer. */
export const isAnswerAwaited = (messages: readonly ChatMessage[]): boolean => messages.at(-1)?.role === 'user';
