import { createAccountStore, hookFor } from '@/core/stores';

/** What the coach is asked about. */
export const USE_CASE = 'analytics';

export type ChatMessage = {
  role: 'user' | 'assistant';
  /** Markdown, if it is an answer. */
  content: string;
  /** The greetings have none. */
  dateTime?: Date;
  /** Only answers from the service have these two, so a failure's text can't be rated. */
  questionId?: string;
  conversationId?: string;
};

type CreatorCoachState = {
  /** Oldest first, without the greetings. The last one is a question only while its answer is awaited. */
  messages: readonly ChatMessage[];
};

/** The one conversation with the coach. It stays when the screen closes. */
export const CreatorCoachStore = createAccountStore<CreatorCoachState>(() => ({ messages: [] }));

export const useCreatorCoachStore = hookFor(CreatorCoachStore);

/** The first answer's id names the conversation. Until then it is empty. */
export const conversationIdOf = (messages: readonly ChatMessage[]): string =>
  messages.find(({ conversationId }) => conversationId)?.conversationId ?? '';
