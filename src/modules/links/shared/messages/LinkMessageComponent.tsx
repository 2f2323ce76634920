/*
 * Draws a coloured box with a link message's texts, an optional icon and, for dismissable codes, a
 * close button. The code decides the texts, the icon and whether it can be closed; the colour
 * follows the code's custom level, or else the message's own. `renderBox` is either called
 * directly or handed to `Dismissable`, which passes in the button and hides the box once it is
 * pressed.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, Message } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontSize } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Dismissable } from './Dismissable';
import { customLevelForMessageCode, isDismissable, isProblem, getMessageTexts, type LinkMessage } from './linkMessages';

type Props = {
  message: LinkMessage | undefined;
  linkId: number;
  containerStyle?: StyleProp<ViewStyle>;
  textSize?: number;
  showIcon?: boolean;
  testID?: string;
};

/** Shows a link's error, warning or hint. */
export function LinkMessageComponent({
  message,
  linkId,
  containerStyle,
  textSize = FontSize.Small,
  showIcon = false,
  testID,
}: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Comes after the hooks, which must run in the same order with or without a message.
  if (!message) return null;
  const { code } = message;
  const { heading, body } = getMessageTexts(code);
  const renderBox = (closeButton?: ReactNode) => (
    <View
      testID={testID}
      style={[styles.box, styles[customLevelForMessageCode(code) ?? message.level], containerStyle]}
    >
      {showIcon && (
        <View style={styles.icon}>
          <Icon name={isProblem(code) ? 'warning' : 'info'} size={20} color={ThemedColors.iconOnLightBackground} />
        </View>
      )}
      <View style={styles.text}>
        <Message code={code} heading={t(heading)} message={t(body)} textSize={textSize} />
      </View>
      {closeButton}
    </View>
  );
  if (!isDismissable(code)) return renderBox();
  // The key resets the dismissal when this component is reused for another link: without it,
  // closing the message of link 7 would also hide that of link 8 shown in its place.
  return (
    <Dismissable key={linkId} linkId={linkId} messageCode={code}>
      {renderBox}
    </Dismissable>
  );
}

/**
 * `ERROR`, `WARNING` and `INFO` are looked up by level, so they must match the level names.
 */
const themedStyles = ThemedStyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    marginTop: Spacing.SMD,
    borderRadius: BorderRadiuses.SM,
  },
  icon: { marginLeft: Spacing.SM },
  text: { flexShrink: 1 },
  ERROR: { backgroundColor: ThemedColors.alertNegativeContainer },
  WARNING: { backgroundColor: ThemedColors.alertWarningContainer },
  INFO: { backgroundColor: ThemedColors.alertNeutralContainer },
});
