/*
 * Tests the coach through its GraphQL mutation, from the question to the text of the answer.
 */
import { createService } from '../../service.ts';
import { callerOf } from '../../testing/caller.ts';

/**
 * Each call creates its own service, so no test sees another's conversation.
 */
async function answerTo(content: string): Promise<string> {
  const maya = callerOf(createService(), 'maya@example.com');
  const { chatCompletion } = await maya.graphql(
    'mutation ($uuid: String!, $chat: ChatRequest!) { chatCompletion(accountUuid: $uuid, chatRequest: $chat) { answer } }',
    { uuid: (await maya.account()).uuid, chat: { useCase: 'analytics', messages: [{ role: 'user', content }] } },
  );
  return chatCompletion.answer;
}

// These are all the questions that topics suggest as the next ones. Each is paired with words from
// its own topic's answer, so a pattern that catches too much fails here.
it.each([
  ['How is my page doing?', 'your page had'],
  ['Which links do best?', 'Your best links'],
  ['Where do my visitors come from?', 'Most visitors come by'],
  ['When should I post?', 'Your busiest day'],
  ['How do I get more subscribers?', 'subscribers**'],
  ['Give me a plan for this week', '## Your plan'],
])('answers the suggested question "%s" on topic', async (question, words) => {
  expect(await answerTo(question)).toContain(words);
});

// Exactly the limit: 499 characters are the most that is accepted.
it('refuses a question of 500 characters', async () => {
  await expect(answerTo('x'.repeat(500))).rejects.toThrow('BAD_USER_INPUT');
});
