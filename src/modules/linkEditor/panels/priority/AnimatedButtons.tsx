/*
 * Draws the animation choices as a column of outline buttons. It keeps no selection itself: a
 * press hands the value to the caller, and the mark moves once the animation prop changes. The
 * selected button differs in its icon, border, test ID and accessibility label.
 */
import { View } from 'react-native';
import type { ButtonHighlightType } from '@/api/generated/enumerations';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, Icon } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { animations } from './priorityRules';

type Props = { animation: ButtonHighlightType | null; onPress: (animation: ButtonHighlightType) => void };

/** One button for each animation, with the current one marked. */
export function AnimatedButtons({ animation, onPress }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.buttons}>
      {animations.map((value) => {
        // The translated title also goes into the test ID and the label, so both vary with the
        // language.
        const title = t(`ConfigPanel:PRIORITY_LINK.types.${value}`);
        // With null or Spotlight no button is marked, as neither is in the list.
        const isSelected = value === animation;
        return (
          <Button
            key={value}
            testID={isSelected ? `${title} Button Selected` : undefined}
            type="outline"
            fullWidth
            title={title}
            aria-label={isSelected ? `${title} ${t('uiMobile:Radiobutton.selected')}` : title}
            Icon={isSelected ? SelectedIcon : undefined}
            onPress={() => onPress(value)}
            containerStyles={isSelected && styles.selected}
          />
        );
      })}
    </View>
  );
}

/**
 * Defined outside the component so that its identity is stable; a function created inside would be
 * a new component type on each render and would remount the icon.
 */
const SelectedIcon = () => <Icon name="check" size={16} strokeWidth={3} />;

const themedStyles = ThemedStyleSheet.create({
  // Closer to the "Animation" option above than to the next one.
  buttons: { gap: Spacing.SM, marginTop: -Spacing.SMD },
  selected: { borderColor: ThemedColors.selectionSelectedBorder },
});
