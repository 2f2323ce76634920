import { useEffect, useRef, type ComponentRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { FadeInDown, LayoutAnimationConfig, useReducedMotion } from 'react-native-reanimated';
import { announce } from '@/platform/announce';
import { endAnchored, offsetFromEnd } from '@/platform/endAnchoring';
import { Spacing } from '@/theme/Sizes';
import { AssistantMessage } from './AssistantMessage';
import { CreatorCoachStore } from './CreatorCoachStore';
import { plainText } from './markdownText';
import { useChat } from './useChat';
import { UserMessage } from './UserMessage';

/** The conversation, with its newest message at the bottom. An answer that doesn't fit shows from its question on. */
export function MessageList() {
  const { messages, isLoading } = useChat();
  const newest = messages.at(-1);
  const newestQuestion = messages.map(({ role }) => role).lastIndexOf('user');
  const rows = isLoading ? [...messages, undefined] : messages;

  const isMotionReduced = useReducedMotion();
  const scrollView = useRef<ComponentRef<typeof ScrollView>>(null);
  const sizes = useRef({ viewport: 0, content: 0, questionTop: 0 });

  function showNewest(changed: { content: number } | { questionTop: number }) {
    Object.assign(sizes.current, changed);
    const { viewport, content, questionTop } = sizes.current;
    const distance = Math.max(0, content - questionTop - viewport);
    scrollView.current?.scrollTo({ y: offsetFromEnd(distance), animated: isLoading && !isMotionReduced });
  }

  useEffect(
    () =>
      CreatorCoachStore.subscribe((state) => {
        const added = state.messages.at(-1);
        if (added?.role === 'assistant') announce(plainText(added.content));
      }),
    [],
  );

  return (
    <ScrollView
      ref={scrollView}
      keyboardShouldPersistTaps="handled"
      onLayout={({ nativeEvent }) => (sizes.current.viewport = nativeEvent.layout.height)}
      style={endAnchored.scrollView}
    >
      <View
        role="log"
        onLayout={({ nativeEvent }) => showNewest({ content: nativeEvent.layout.height })}
        style={[styles.messages, endAnchored.content]}
      >
        <LayoutAnimationConfig skipEntering>
          {rows.map((message, index) => (
            // The answer takes the place of the typing indicator, so it has the same key.
            <Animated.View
              key={index}
              entering={FadeInDown}
              onLayout={({ nativeEvent }) => {
                if (index === newestQuestion) showNewest({ questionTop: nativeEvent.layout.y - Spacing.MD });
              }}
              style={message?.role !== messages[index - 1]?.role && styles.turn}
            >
              {message?.role === 'user' ? (
                <UserMessage message={message} displayTimestamp={message === newest} />
              ) : (
                <AssistantMessage
                  message={message}
                  hasAvatar={messages[index + 1]?.role !== 'assistant'}
                  displayTimestamp={message === newest}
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
