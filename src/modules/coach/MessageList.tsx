/*
 * Draws the greetings, questions and answers from useChat as one scrolling log and reads new
 * answers out to screen readers. While an answer is awaited, an extra row without a message stands
 * at the end. useQuestionInView gets the layouts of the content and of the newest question, and
 * supplies the props of the scroll view.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { FadeInDown, LayoutAnimationConfig } from 'react-native-reanimated';
import { announce } from '@/platform/announce';
import { endAnchored } from '@/platform/endAnchoring';
import { Spacing } from '@/theme/Sizes';
import { AssistantMessage } from './AssistantMessage';
import { CreatorCoachStore } from './CreatorCoachStore';
import { plainText } from './markdownText';
import { useChat } from './useChat';
import { useQuestionInView } from './useQuestionInView';
import { UserMessage } from './UserMessage';

/** The conversation, with its newest message at the bottom. */
export function MessageList() {
  const { messages, isLoading, sendMessage } = useChat();
  const newest = messages.at(-1);
  // Only the reply to a failed request carries the question that got no answer. It is what a retry
  // sends again.
  const unanswered = newest?.unanswered;
  // It is -1 before the first question, and then no row reports its layout as a question.
  const newestQuestion = messages.map(({ role }) => role).lastIndexOf('user');
  const rows = isLoading ? [...messages, undefined] : messages;

  const { scrollViewProps, onContentLayout, onQuestionLayout } = useQuestionInView(isLoading);

  useEffect(
    () =>
      CreatorCoachStore.subscribe((state) => {
        // A question also changes the store, but then the last message is the user's and nothing
        // is announced. An emptied conversation has no last message.
        const added = state.messages.at(-1);
        if (added?.role === 'assistant') announce(plainText(added.content));
      }),
    [],
  );

  // Rows that exist when the list mounts appear without an animation, and later ones slide in. A
  // row whose speaker differs from the one before gets extra space. In a run of assistant messages
  // only the last has the avatar, and only the newest message shows its time or offers a retry.
  return (
    <ScrollView {...scrollViewProps} keyboardShouldPersistTaps="handled" style={endAnchored.scrollView}>
      <View role="log" onLayout={onContentLayout} style={[styles.messages, endAnchored.content]}>
        <LayoutAnimationConfig skipEntering>
          {rows.map((message, index) => (
            // The answer takes the place of the typing indicator, so it has the same key.
            <Animated.View
              key={index}
              entering={FadeInDown}
              onLayout={index === newestQuestion ? onQuestionLayout : undefined}
              style={message?.role !== messages[index - 1]?.role && styles.turn}
            >
              {message?.role === 'user' ? (
                <UserMessage message={message} displayTimestamp={message === newest} />
              ) : (
                <AssistantMessage
                  message={message}
                  hasAvatar={messages[index + 1]?.role !== 'assistant'}
                  displayTimestamp={message === newest}
                  onRetry={unanswered && message === newest ? () => sendMessage(unanswered) : undefined}
                />
              )}
            </Animated.View>
          ))}
        </LayoutAnimationConfig>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  messages: { gap: Spacing.XSM, paddingVertical: Spacing.SM },
  /** Sets the speakers apart. */
  turn: { marginTop: Spacing.SM },
});
