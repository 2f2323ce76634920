/*
 * Tests the coach's chat through the whole app: questions are typed or picked on the screen, and
 * the results are checked on the screen, in the store and in the requests that the service
 * received. `openCoach` comes first in each test and gives the controls that hold or refuse
 * answers. A held answer lets a test act while the coach is still busy, such as closing the
 * screen, signing out or typing on.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { Authentication } from '@/services/authentication/Authentication';
import { goBack, navigate, renderApp } from '@test/renderApp';
import { switchAccount } from '@test/switchAccount';
import { trackedEvents } from '@test/trackedEvents';
import { press } from '@test/userActions';
import { CreatorCoachStore } from './CreatorCoachStore';

const operation = 'ChatCompletion';
const failure = 'Something went wrong. Please try again later.';
/**
 * The store doesn't hold these two, but they are shown, and each request sends them ahead of the
 * conversation.
 */
const greetings = [
  { role: 'assistant', content: 'Hiya 👋 Let me know how I can help!' },
  { role: 'assistant', content: 'I know everything about your Corvessa and can give you personalized advice ✨' },
];

const field = () => screen.getByLabelText('Ask a question');
const button = (name: string) => screen.findByRole('button', { name });
const open = () => navigate(RootRoutes.CreatorCoach, undefined);

async function ask(question: string) {
  await fireEvent.changeText(field(), question);
  await press('Send');
}

/**
 * Waiting for a suggestion makes sure that the screen is ready for input. `requests` looks the
 * bodies up anew at each call, so it can be used before and after a question.
 */
async function openCoach(user?: string) {
  const { service, toasts } = await renderApp({ user });
  await open();
  await button('How is my page doing?');
  const requests = () => service.controls.sent({ operation }).map(({ body }) => body);
  return { service, controls: service.controls, toasts, requests };
}

test('a conversation keeps its id and its messages, also while the screen is closed', async () => {
  const { service, controls, requests } = await openCoach();
  const release = controls.hold({ operation });
  await ask('When should I post?');
  expect(screen.getByText('Just now')).toBeOnTheScreen();
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
  await goBack();
  release();
  // The question and its answer, which came while no chat screen was open to receive it.
  await waitFor(() => expect(CreatorCoachStore.getState().messages).toHaveLength(2));

  await open();
  expect(screen.getByText('AI powered • Just now')).toBeOnTheScreen();
  await press('How do I get more subscribers?');
  await screen.findByText(/^You have/);
  // Two greetings and two answers.
  expect(screen.getAllByTestId('assistantMessage')).toHaveLength(4);

  const conversation = CreatorCoachStore.getState().messages;
  const spoken = [...greetings, ...conversation.map(({ role, content }) => ({ role, content }))];
  // The first request has the greetings and the first question, 3 messages. The second adds the
  // first answer and the new question, which makes 5. Its own answer is stored by now, but can't
  // have been sent.
  const chatRequest = { useCase: 'analytics', conversationId: '', messages: spoken.slice(0, 3) };
  // Index 0 is the question, so the id comes from the first answer.
  const conversationId = conversation[1]?.conversationId;
  expect(requests()).toMatchObject([
    { chatRequest },
    { chatRequest: { ...chatRequest, conversationId, messages: spoken.slice(0, 5) } },
  ]);
  // The count includes the question that is being reported.
  const interactionFeatures = { title: 'Creator Coach question', conversationId, userMessageCount: 2 };
  expect(trackedEvents(service)).toContainEqual({
    eventType: 'ScreenInteracted',
    interactionType: 'Creator Coach Input',
    interactionFeatures: { ...interactionFeatures, isSuggestion: true, message: 'How do I get more subscribers?' },
  });
});

test('a conversation keeps the id of its first answer, and sends it as a text', async () => {
  const { controls, requests } = await openCoach();
  // The service names a different conversation each time, and as a number. If the latest id won,
  // the third request would have "43".
  for (const conversationId of [42, 43]) {
    const chatCompletion = { answer: `Answer ${conversationId}`, questionId: 7, conversationId };
    // With status 200 this is no failure: it only puts the given body in place of the usual
    // answer.
    controls.refuse({ operation, status: 200, body: { data: { chatCompletion } } });
    await ask('When should I post?');
    await screen.findByText(chatCompletion.answer);
  }
  await ask('And then?');
  const withId = (conversationId: string) => ({ chatRequest: { conversationId } });
  await waitFor(() => expect(requests()).toMatchObject([withId(''), withId('42'), withId('42')]));
});

test.each([
  ['a failure', { status: 500 }],
  ['an answer without a completion', { status: 200, body: { data: { chatCompletion: null } } }],
])('%s shows in the conversation, can’t be rated, and the question can be asked again', async (_, refusal) => {
  const { controls, requests } = await openCoach();
  controls.refuse({ operation, ...refusal });
  await ask('When should I post?');
  await screen.findByText(failure);
  // A failure's text has no `questionId`, and the rating buttons appear only with one.
  expect(screen.queryByRole('button', { name: 'Helpful' })).toBeNull();

  await press('Try Again');
  await screen.findByText(/Your busiest day/);
  expect(screen.queryByRole('button', { name: 'Try Again' })).toBeNull();
  // The failure's text stays in the conversation and goes to the service with the repeated
  // question.
  const messages = expect.arrayContaining([{ role: 'assistant', content: failure }]);
  expect(requests()[1]).toMatchObject({ chatRequest: { messages } });
});

test.each([
  ['a sign-out', () => act(() => Authentication.logout())],
  ['an account switch', switchAccount],
])('%s ends the conversation, and drops an answer that comes later', async (_, end) => {
  const { controls, requests } = await openCoach('theo@example.com');
  const release = controls.hold({ operation });
  await ask('When should I post?');
  // The request has to be under way before the conversation ends, or there would be no late answer
  // to drop.
  await waitFor(() => expect(requests()).toHaveLength(1));
  await end();
  await act(async () => release());
  // Nothing visible happens when an answer is dropped, so there is no condition to wait for. The
  // pause gives a wrongly kept answer time to reach the store.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(CreatorCoachStore.getState().messages).toEqual([]);
});

test('an answer’s thumbs are sent at every press, and a refused one does not stay chosen', async () => {
  const { controls, toasts } = await openCoach();
  await ask('When should I post?');
  await press('Helpful');
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'success', title: 'Thank you for your feedback' }]));
  await press('Helpful');

  // Holding the answer leaves time to see the thumb chosen before the refusal takes it back.
  const release = controls.hold({ operation: 'addFeedback' });
  controls.refuse({ operation: 'addFeedback', status: 500 });
  await press('Not helpful');
  expect(await button('Not helpful')).toBeSelected();
  release();
  await waitFor(() => expect(toasts.at(-1)).toMatchObject({ type: 'error' }));
  expect(await button('Not helpful')).not.toBeSelected();
  // The choice falls back to the last accepted rating, not to none.
  expect(await button('Helpful')).toBeSelected();
  // "Helpful" sends 5 and "Not helpful" 1. The second 5 is the repeated press on a thumb that was
  // already chosen.
  const ratings = [5, 5, 1].map((rating) => ({ body: { feedback: { rating } } }));
  expect(controls.sent({ operation: 'addFeedback' })).toMatchObject(ratings);
});

test('leaving the field sends a text of up to 499 characters, on one line, unless the coach is answering', async () => {
  const { controls, requests } = await openCoach();
  // One character over the limit, so neither leaving the field nor the button may send it.
  await fireEvent.changeText(field(), 'x'.repeat(500));
  expect(screen.getByText('Message too long. Please try again.')).toBeOnTheScreen();
  await fireEvent(field(), 'blur');
  expect(await button('Send')).toBeDisabled();
  expect(requests()).toEqual([]);

  const release = controls.hold({ operation });
  // 501 characters as typed, but 499 once the line break is taken out: 498 + 1. It is sent, so the
  // limit applies to the text without the break.
  await fireEvent.changeText(field(), `${'x'.repeat(498)}\r\ny`);
  await fireEvent(field(), 'blur');
  // Typed while the first answer is held. Leaving the field now sends nothing, and the text stays
  // as a draft.
  await fireEvent.changeText(field(), 'And then?');
  await fireEvent(field(), 'blur');
  // Suggestions are hidden while an answer is awaited, so they can't get round the wait.
  expect(screen.queryByRole('button', { name: 'How is my page doing?' })).toBeNull();
  await waitFor(() => expect(requests()).toHaveLength(1));
  expect(screen.getByText(`${'x'.repeat(498)}y`)).toBeOnTheScreen();

  release();
  // A suggestion sends only itself.
  await press('How is my page doing?');
  await screen.findByText(/your page had/);
  expect(requests()).toHaveLength(2);
  // Pressing the suggestion also left the draft alone.
  expect(field()).toHaveDisplayValue('And then?');
});
