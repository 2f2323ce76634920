/*
 * Shows the field in which the user writes to the coach, with the suggested prompts above it. The
 * return key, the button and leaving the field all end in the same send function, which checks
 * whether the text may go out and then empties the field. Suggestions go straight to the chat and
 * leave a typed text alone. They are hidden while an answer is awaited, and typing stays possible
 * meanwhile.
 */
import { useNavigation, type ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { FloatingInput, Icon, IconButton } from '@/modules/common';
import { hasLeftField } from '@/platform/focus';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { SuggestedPrompts } from './SuggestedPrompts';
import { useChat } from './useChat';

/** The service refuses a message of this length. */
const LENGTH_LIMIT = 500;

export function MessageInput({ label }: { label: string }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { isLoading, sendMessage } = useChat();
  const [text, setText] = useState('');
  // The limit itself is already too long: 499 characters can be sent and 500 can't.
  const isTooLong = text.length >= LENGTH_LIMIT;
  // The trim serves only this check. The text is sent with its outer spaces.
  const canSend = text.trim() !== '' && !isTooLong && !isLoading;
  const isClosing = useIsClosing();

  // Only the button is disabled when nothing can be sent. The return key and a blur still get
  // here, so the check has to be repeated.
  function send() {
    if (!canSend) return;
    sendMessage({ content: text });
    setText('');
  }

  // Line breaks are removed from whatever is entered, so a pasted text becomes one line: "a\nb"
  // turns into "ab".
  return (
    <View style={styles.area}>
      {!isLoading && (
        <SuggestedPrompts onClick={(question) => sendMessage({ content: question, isSuggestion: true })} />
      )}
      <View style={styles.row}>
        <View style={styles.field}>
          <FloatingInput
            label={label}
            placeholder={t('CreatorCoachScreen:chat.messagePlaceholder')}
            autoCorrect
            returnKeyType="send"
            value={text}
            onChange={(next) => setText(next.replace(/[\r\n]/g, ''))}
            isInvalid={isTooLong}
            invalidMessage={t('CreatorCoachScreen:chat.maxInputLengthError')}
            // The return key sends, and keeps the keyboard open for the next question.
            blurOnSubmit={false}
            onSubmitEditing={send}
            onBlur={(event) => hasLeftField(event) && !isClosing() && send()}
          />
        </View>
        <IconButton
          icon={<Icon name="send" size={16} color={canSend ? Colors.White : ThemedColors.textDisabled} />}
          aria-label={t('CreatorCoachScreen:chat.send')}
          disabled={!canSend}
          onPress={send}
          wrapperStyles={[styles.button, !canSend && styles.disabledButton]}
        />
      </View>
    </View>
  );
}

/** Swiping the screen away closes the keyboard, and so blurs the field, before the screen unmounts. */
function useIsClosing(): () => boolean {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  // A ref and not a state, because the blur handler needs the value of that very moment and no
  // render depends on it.
  const isClosing = useRef(false);
  useEffect(() => {
    // The start of a transition tells whether the screen is closing or opening, so opening it also
    // resets the flag.
    const removers = [
      navigation.addListener('transitionStart', ({ data }) => (isClosing.current = data.closing)),
      // A swipe that the user takes back ends with this event alone.
      navigation.addListener('gestureCancel', () => (isClosing.current = false)),
    ];
    // addListener returns the function that removes the listener.
    return () => removers.forEach((remove) => remove());
  }, [navigation]);
  // Returns a function, so that the caller reads the flag when the blur happens and not when the
  // field was rendered.
  return () => isClosing.current;
}

const themedStyles = ThemedStyleSheet.create({
  area: {
    gap: Spacing.SMD,
    paddingVertical: Spacing.SMD,
    borderTopWidth: 1,
    borderTopColor: ThemedColors.border,
  },
  row: { flexDirection: 'row', gap: Spacing.XS, paddingLeft: Spacing.MD, paddingRight: Spacing.SMD },
  field: { flex: 1 },
  button: { backgroundColor: Colors.Orchid },
  disabledButton: { backgroundColor: ThemedColors.buttonPrimaryDisabled },
});
