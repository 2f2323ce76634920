/*
 * Shows a message of the user in a bubble on the right, with its time below if the caller asks for
 * it. The content is drawn as plain text, so any markdown the user types stays visible as typed.
 */
import { Text, View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { ChatMessage } from './CreatorCoachStore';
import { useChatDateTimestamp } from './useChatDateTimestamp';

/**
 * The message list sets displayTimestamp for the newest message only. A message without a dateTime
 * shows no time even then.
 */
type Props = { message: ChatMessage; displayTimestamp: boolean };

export function UserMessage({ message: { content, dateTime }, displayTimestamp }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View testID="userMessage" style={styles.row}>
      <View style={styles.bubble}>
        <Text selectable style={styles.text}>
          {content}
        </Text>
      </View>
      {displayTimestamp && dateTime && <Timestamp dateTime={dateTime} />}
    </View>
  );
}

/**
 * A component of its own, because a hook can't be called conditionally. This way the timer behind
 * the timestamp exists only for a message that shows it.
 */
function Timestamp({ dateTime }: { dateTime: Date }) {
  const styles = useThemedStyleSheet(themedStyles);
  return <Text style={styles.timestamp}>{useChatDateTimestamp(dateTime)}</Text>;
}

const themedStyles = ThemedStyleSheet.create({
  row: { alignItems: 'flex-end' },
  bubble: {
    maxWidth: '80%',
    marginRight: Spacing.MD,
    paddingHorizontal: Spacing.MD,
    paddingVertical: Spacing.SMD,
    borderRadius: BorderRadiuses.MML,
    borderBottomRightRadius: BorderRadiuses.XS,
    backgroundColor: ThemedColors.buttonPrimaryFill,
  },
  text: { ...ThemedFonts.P1, color: ThemedColors.textOnLightContainer },
  timestamp: {
    ...ThemedFonts.Micro,
    marginTop: Spacing.XS,
    marginRight: Spacing.MD,
    color: ThemedColors.textSecondary,
  },
});
