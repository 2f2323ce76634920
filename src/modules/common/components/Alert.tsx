/*
 * Renders a notice as a colored box with a title, a message and free children, each of them
 * optional. The `type` picks the background and the default icon from `alertVariants`. The icon
 * stands beside the title or, without one, beside the message, and what comes below a title is
 * indented to line up with it. The alert keeps no state: a press on the dismiss button only calls
 * `onDismissPress`, and the parent must then stop rendering it.
 */
import { memo, type ReactElement, type ReactNode } from 'react';
import { Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { hitSlopProps } from '@/platform/hitSlop';
import { Pressable } from '@/platform/Pressable';
import { holdPresses } from '@/platform/pressHold';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Icon } from '../icons/Icon';
import { alertVariants, type AlertType } from './AlertType';
import { AnchorColor } from './Anchor';

type Props = {
  type?: AlertType;
  size?: 'standard' | 'small';
  title?: string;
  message?: string;
  /** Replaces `message`, for example with text that contains links. */
  messageComponent?: ReactElement;
  children?: ReactNode;
  /** Replaces the default icon of the `type`. */
  icon?: ReactElement;
  /**
   * Wins over `icon` too, and also removes the indent that makes room for it.
   */
  hideIcon?: boolean;
  /**
   * The dismiss button shows only if this is given.
   */
  onDismissPress?: () => void;
  titleStyle?: StyleProp<TextStyle>;
  messageStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * Also sets the indent below the title, which is this width plus the icon's right margin. A custom
 * `icon` of another width doesn't line up with the text below.
 */
const iconSize = 20;

/** An inline notice. Toasts render one too. */
export const Alert = memo(function Alert({
  type = 'warning',
  size = 'standard',
  title = '',
  message = '',
  messageComponent,
  children,
  icon,
  hideIcon = false,
  onDismissPress,
  titleStyle,
  messageStyle,
  containerStyle,
  testID = 'Alert',
}: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  // The null also serves as a flag: the styles below indent only if there is an icon.
  const leadingIcon = hideIcon ? null : <View style={styles.icon}>{icon ?? <TypeIcon type={type} />}</View>;
  // An element is used as it is, so `messageStyle` doesn't reach it. With neither an element nor a
  // text this is `false`, and the whole row is left out, including its margin.
  const messageContent =
    messageComponent ?? (message !== '' && <Text style={[styles.message, messageStyle]}>{message}</Text>);
  // The order of the styles decides: `containerStyle` can change the padding that the size sets,
  // but the background of the type comes last and wins.
  return (
    <View testID={testID} style={[styles[size], containerStyle, styles[type]]}>
      <AnchorColor value={ThemedColors.textOnContainer}>
        <View style={styles.fill}>
          {title !== '' && (
            <View style={styles.row}>
              {leadingIcon}
              <Text style={[styles.fill, styles.title, titleStyle]}>{title}</Text>
            </View>
          )}
          {messageContent && (
            <View
              style={[styles.row, title !== '' && styles.belowTitle, title !== '' && leadingIcon && styles.besideIcon]}
            >
              {title === '' && leadingIcon}
              <View style={styles.fill}>{messageContent}</View>
            </View>
          )}
          {children ? <View style={leadingIcon && styles.besideIcon}>{children}</View> : null}
        </View>
      </AnchorColor>
      {onDismissPress && <DismissButton onPress={onDismissPress} />}
    </View>
  );
});

// The backgrounds are light in both color schemes, so the icon is always dark.
function TypeIcon({ type }: { type: AlertType }) {
  return <Icon name={alertVariants[type].icon} size={iconSize} color={ThemedColors.iconOnLightBackground} />;
}

function DismissButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // What is below moves up under the finger.
  const dismiss = () => {
    // Comes before `onPress`, so that the hold is in place by the time the parent removes the
    // alert and the layout shifts.
    holdPresses();
    onPress();
  };
  // The icon's 20 plus 12 on both sides makes a touch target of 44.
  return (
    <Pressable
      onPress={dismiss}
      {...hitSlopProps(12)}
      role="button"
      aria-label={t('Global:close')}
      style={styles.dismiss}
    >
      <Icon name="close" size={20} color={ThemedColors.iconOnLightBackground} />
    </Pressable>
  );
}

/**
 * The first six keys are the values of `size` and `type`, which look up their style by name, so a
 * new value needs an entry here. Only `standard` claims the full width; the width of a `small`
 * alert is left to its parent.
 */
const themedStyles = ThemedStyleSheet.create({
  standard: { flexDirection: 'row', width: '100%', padding: Spacing.MD, borderRadius: BorderRadiuses.SM },
  small: { paddingVertical: Spacing.XS, paddingHorizontal: Spacing.SM },
  info: { backgroundColor: alertVariants.info.background },
  warning: { backgroundColor: alertVariants.warning.background },
  error: { backgroundColor: alertVariants.error.background },
  success: { backgroundColor: alertVariants.success.background },
  row: { flexDirection: 'row', alignItems: 'center' },
  belowTitle: { marginTop: Spacing.SM },
  besideIcon: { marginLeft: iconSize + Spacing.SM },
  icon: { marginRight: Spacing.SM },
  // Not `flex: 1`: that has no width in an alert that is as wide as its text.
  fill: { flexGrow: 1, flexShrink: 1 },
  title: { ...ThemedFonts.SubH2, color: ThemedColors.textOnContainer, textAlign: 'left' },
  message: { ...ThemedFonts.P2, color: ThemedColors.textOnContainer },
  dismiss: { marginHorizontal: Spacing.XS },
});
