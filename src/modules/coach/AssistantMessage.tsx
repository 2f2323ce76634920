/*
 * Draws one row of the coach's side of the chat: a place for the picture, and a bubble with an
 * answer, a greeting, a failure's text or a progress indicator. What the message carries decides
 * what is added to it: a `questionId` brings the rating buttons, and together with a `dateTime` it
 * allows a time below the row. The retry link depends on `onRetry` alone.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Anchor, LoadingCorvaView } from '@/modules/common';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontSize, ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { ChatMessage } from './CreatorCoachStore';
import { FeedbackButtons } from './FeedbackButtons';
import { Markdown } from './Markdown';
import { Sparkle } from './shared/Sparkle';
import { useChatDateTimestamp } from './useChatDateTimestamp';

type Props = {
  /** Without one, the row shows that the coach is answering. */
  message?: ChatMessage;
  /** Of several messages in a row, only the last has the coach's picture. */
  hasAvatar: boolean;
  /**
   * A wish only: without a `questionId` and a `dateTime` no time is shown, so greetings and
   * failures never have one.
   */
  displayTimestamp: boolean;
  /** For a question that wasn't answered. */
  onRetry?: () => void;
};

export function AssistantMessage({ message, hasAvatar, displayTimestamp, onRetry }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Without a message both are undefined, which keeps the rating buttons and the time away while
  // the coach is answering.
  const { questionId, dateTime } = message ?? {};
  return (
    <View testID="assistantMessage">
      <View style={styles.row}>
        <View style={[styles.avatar, hasAvatar && styles.visibleAvatar]}>
          {hasAvatar && <Sparkle size={18} color={Colors.White} />}
        </View>
        <View style={[styles.bubble, hasAvatar && styles.lastBubble]}>
          {message ? (
            <Markdown>{message.content}</Markdown>
          ) : (
            <View accessible role="progressbar" aria-label={t('Global:loading')}>
              <LoadingCorvaView width={FontSize.Large} />
            </View>
          )}
          {onRetry && (
            <Anchor standalone role="button" onPress={onRetry}>
              {t('Global:tryAgain')}
            </Anchor>
          )}
          {questionId !== undefined && <FeedbackButtons questionId={questionId} />}
        </View>
      </View>
      {displayTimestamp && questionId !== undefined && dateTime && <Timestamp dateTime={dateTime} />}
    </View>
  );
}

/**
 * A component of its own, because its hook needs a date, and hooks can't be called under a
 * condition in `AssistantMessage`.
 */
function Timestamp({ dateTime }: { dateTime: Date }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const timestamp = useChatDateTimestamp(dateTime);
  return <Text style={styles.timestamp}>{t('CreatorCoachScreen:chat.assistantTimestamp', { timestamp })}</Text>;
}

/**
 * Also sets how far the time is indented, so the time stays in line with the bubble if the
 * picture's size changes.
 */
const AVATAR_SIZE = 32;

/**
 * The avatar's box keeps its width without a picture, so all bubbles of a group start at the same
 * place. Only the bubble may shrink, which makes a long text wrap within the row's 80% and leaves
 * the picture round.
 */
const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: Spacing.SM, maxWidth: '80%', marginLeft: Spacing.MD },
  avatar: {
    alignItems: 'center',
    justifyContent: 'center',
    width: AVATAR_SIZE,
    height: AVATAR_SIZE,
    borderRadius: AVATAR_SIZE / 2,
  },
  visibleAvatar: { backgroundColor: Colors.Orchid },
  bubble: {
    flexShrink: 1,
    paddingHorizontal: Spacing.MD,
    paddingVertical: Spacing.SMD,
    borderRadius: BorderRadiuses.MML,
    backgroundColor: ThemedColors.sectionStyleFill,
  },
  // The corner points to the picture.
  lastBubble: { borderBottomLeftRadius: BorderRadiuses.XS },
  timestamp: {
    ...ThemedFonts.Micro,
    marginTop: Spacing.XS,
    marginLeft: Spacing.MD + AVATAR_SIZE + Spacing.SM,
    color: ThemedColors.textSecondary,
  },
});
