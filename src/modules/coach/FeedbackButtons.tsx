/*
 * Shows the two thumbs under an answer and sends a rating when one is pressed. `useFeedback` holds
 * the choice, so the buttons only draw what it reports and keep no state of their own.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, PressableHighlight, type IconName } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useFeedback } from './useFeedback';

export function FeedbackButtons({ questionId }: { questionId: string }) {
  const { t } = useTranslation();
  // At most one thumb is chosen, because both compare the same value.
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

/**
 * The choice is given as `aria-selected` as well as by colour, so a screen reader can tell it too.
 * A chosen thumb remains pressable.
 */
function FeedbackButton({ icon, label, selected, onClick }: Props) {
  const themed = useThemedStyleSheet(themedStyles);
  return (
    <PressableHighlight aria-label={label} aria-selected={selected} onPress={onClick} style={styles.button}>
      <View style={[styles.circle, selected && themed.selected]}>
        <Icon name={icon} size={ICON_SIZE} />
      </View>
    </PressableHighlight>
  );
}

/**
 * The area that reacts to a finger is larger than the icon, which sits in its middle.
 */
const TOUCH_SIZE = 44;
const ICON_SIZE = 16;

/**
 * The left margin is (16 - 44) / 2 = -14, which is the empty space beside a centred icon. A change
 * to either size moves the row along with it.
 */
const styles = StyleSheet.create({
  // Aligns the first icon with the text.
  buttons: {
    flexDirection: 'row',
    marginTop: Spacing.XS,
    marginBottom: -Spacing.SM,
    marginLeft: (ICON_SIZE - TOUCH_SIZE) / 2,
  },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: TOUCH_SIZE,
    height: TOUCH_SIZE,
    borderRadius: BorderRadiuses.ML,
    overflow: 'hidden',
  },
  circle: { padding: Spacing.SM, borderRadius: BorderRadiuses.ML },
});

/**
 * Kept apart from `styles` because this colour depends on the theme, while the sizes above do not.
 */
const themedStyles = ThemedStyleSheet.create({ selected: { backgroundColor: ThemedColors.midGrey } });
