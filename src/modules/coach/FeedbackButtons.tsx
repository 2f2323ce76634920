import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, PressableHighlight, type IconName } from '@/modules/common';
import { hitSlopProps } from '@/platform/hitSlop';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useFeedback } from './useFeedback';

export function FeedbackButtons({ questionId }: { questionId: string }) {
  const { t } = useTranslation();
  const { selected, sendFeedback } = useFeedback(questionId);
  return (
    <View style={styles.buttons}>
      <FeedbackButton
        icon="thumbsUp"
        label={t('CreatorCoachScreen:chat.helpful')}
        selected={selected === 'positive'}
        onClick={() => sendFeedback('positive')}
      />
      <FeedbackButton
        icon="thumbsDown"
        label={t('CreatorCoachScreen:chat.notHelpful')}
        selected={selected === 'negative'}
        onClick={() => sendFeedback('negative')}
      />
    </View>
  );
}

type Props = { icon: IconName; label: string; selected: boolean; onClick: () => void };

function FeedbackButton({ icon, label, selected, onClick }: Props) {
  const themed = useThemedStyleSheet(themedStyles);
  return (
    <PressableHighlight
      aria-label={label}
      aria-selected={selected}
      {...hitSlopProps(6)}
      onPress={onClick}
      style={[styles.button, selected && themed.selected]}
    >
      <Icon name={icon} size={16} />
    </PressableHighlight>
  );
}

const styles = StyleSheet.create({
  // The gap keeps the touch areas apart.
  buttons: { flexDirection: 'row', gap: Spacing.SMD, marginTop: Spacing.SM, marginLeft: -Spacing.SM },
  button: { padding: Spacing.SM, borderRadius: BorderRadiuses.ML },
});

const themedStyles = ThemedStyleSheet.create({ selected: { backgroundColor: ThemedColors.midGrey } });
