/*
 * Offers the coach over GraphQL: a chat mutation, follow-up questions and feedback. chatCompletion
 * checks the last message, stores its text under a new id and answers it; the other two operations
 * use that id to find the question again. The HTML form of an answer is made by escaping first and
 * adding tags afterwards, since the other order would escape the tags as well.
 */
import { randomUUID } from 'node:crypto';
import type { Area } from '../../base/area.ts';
import { invalid, notFound } from '../../base/refusal.ts';
import { accountState } from '../../base/state.ts';
import { adviceOn, questionsAfter } from './advice.ts';

/**
 * Only the last message is read; earlier ones don't influence the answer.
 */
type ChatRequest = { messages: { content: string; role: string }[]; conversationId?: string | null };

/** Answered questions by `questionId`. */
const answeredOf = accountState(() => new Map<string, string>());

const LENGTH_LIMIT = 500;

/** Rough, since the app never shows it: bold text, paragraphs and line breaks. */
const markdownToHtml = (markdown: string): string =>
  markdown
    .replace(/[&<>]/g, (character) => `&#${character.charCodeAt(0)};`)
    .replace(/\*\*(.+?)\*\*/g, '<strong>$1</strong>')
    .split('\n\n')
    .map((paragraph) => `<p>${paragraph.replaceAll('\n', '<br>')}</p>`)
    .join('');

/** A chat bot that answers questions about the account's metrics. */
export const coach: Area = {
  queries: {
    // An unknown or missing id becomes an empty question, which gets the general suggestions
    // instead of an error.
    getFollowUpQuestions: ({ accountUuid, questionId }: { accountUuid: string; questionId?: string | null }, call) => {
      const answered = answeredOf(call, call.ownAccount(accountUuid));
      return questionsAfter(answered.get(questionId ?? '') ?? '').map((question) => ({ question }));
    },
  },
  mutations: {
    chatCompletion: ({ accountUuid, chatRequest }: { accountUuid: string; chatRequest: ChatRequest }, call) => {
      const account = call.ownAccount(accountUuid);
      const question = chatRequest.messages.at(-1);
      // Also refuses an empty list of messages, where `question` is undefined.
      if (question?.role !== 'user' || !question.content.trim())
        throw invalid({ messages: 'The last message holds no question' });
      // The length counts surrounding spaces too.
      if (question.content.length >= LENGTH_LIMIT) throw invalid({ messages: 'This question is too long' });
      const questionId = randomUUID();
      // Keeps the question rather than the suggestions, which are worked out when asked for.
      answeredOf(call, account).set(questionId, question.content);
      const answer = adviceOn(call, account, question.content);
      // A null or empty id starts a new conversation; another is handed back unchanged.
      const conversationId = chatRequest.conversationId || randomUUID();
      return { answer, answerHTML: markdownToHtml(answer), sources: [], questionId, conversationId };
    },
    addFeedback: ({ feedback: { questionId, rating } }: { feedback: { questionId: string; rating: number } }, call) => {
      // Ids come from chatCompletion, so feedback needs an earlier answer.
      if (!answeredOf(call).has(questionId)) throw notFound('Answer');
      if (rating < 1 || rating > 5) throw invalid({ rating: 'From 1 to 5' });
      return true;
    },
  },
};
