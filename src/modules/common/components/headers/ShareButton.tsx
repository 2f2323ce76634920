/*
 * Renders a bordered share button for headers. A press runs the caller's action if there is one,
 * and otherwise navigates to the share route.
 */
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { hitSlopProps } from '@/platform/hitSlop';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Icon } from '../../icons/Icon';
import { PressableHighlight } from '../PressableHighlight';

type Props = {
  /** Replaces the default action, which opens the share screen. */
  inputOnPress?: () => void;
  /** Names what that action shares. */
  'aria-label'?: string;
  /**
   * Applied after the button's own style, so it can override the size, the border or the
   * background.
   */
  wrapperStyles?: StyleProp<ViewStyle>;
};

/**
 * The label and the action are replaced separately: with inputOnPress alone, a screen reader still
 * announces the default text. The action is called without the press event, so it can't depend on
 * one.
 */
export function ShareButton({ inputOnPress, 'aria-label': ariaLabel, wrapperStyles }: Props) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <PressableHighlight
      aria-label={ariaLabel ?? t('ShareScreens:shareYourCorvessa')}
      {...hitSlopProps(2)}
      onPress={() => (inputOnPress ? inputOnPress() : navigate(RootRoutes.Share))}
      style={[styles.button, wrapperStyles]}
    >
      <Icon name="share" size={20} />
    </PressableHighlight>
  );
}

/**
 * The box is fixed at 40 by 40 points including border and padding, so a larger icon would not
 * make it grow. The hidden overflow clips what is drawn inside to the rounded corners.
 */
const themedStyles = ThemedStyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    width: 40,
    height: 40,
    paddingHorizontal: Spacing.SM,
    paddingVertical: Spacing.XS,
    borderWidth: 1,
    borderColor: ThemedColors.border,
    borderRadius: BorderRadiuses.ML,
    backgroundColor: ThemedColors.container,
  },
});
