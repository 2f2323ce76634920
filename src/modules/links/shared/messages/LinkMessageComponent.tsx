import { useState, type ReactNode } from 'react';
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from '../../../../i18n/useTranslation';
import { ThemedColors } from '../../../../theme/ColorTokens';
import { FontSize } from '../../../../theme/Fonts';
import { BorderRadiuses, Spacing } from '../../../../theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '../../../../theme/ThemedStyleSheet';
import { Message } from '../../../common/components';
import { Icon } from '../../../common/icons/Icon';
import {
  customLevelForMessageCode,
  isDismissable,
  isProblem,
  wordingOfMessage,
  type LinkMessage,
} from './linkMessages';

type Props = {
  message: LinkMessage | undefined;
  linkId: number;
  containerStyle?: StyleProp<ViewStyle>;
  textSize?: number;
  showIcon?: boolean;
  testID?: string;
};

/** What is wrong with a link, or missing. */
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
  if (!message) return null;
  const { code } = message;
  const { heading, body } = wordingOfMessage(code);
  const text = <Message code={code} heading={t(heading)} message={t(body)} textSize={textSize} />;
  return (
    <View
      testID={testID}
      style={[styles.box, styles[customLevelForMessageCode(code) ?? message.level], containerStyle]}
    >
      {showIcon && (
        <Icon name={isProblem(code) ? 'warning' : 'info'} size={20} color={ThemedColors.iconOnLightBackground} />
      )}
      <View style={styles.text}>
        {isDismissable(code) ? (
          <Dismissable key={linkId} linkId={linkId} messageCode={code}>
            {text}
          </Dismissable>
        ) : (
          text
        )}
      </View>
    </View>
  );
}

type DismissableProps = { linkId: number; messageCode: LinkMessage['code']; children: ReactNode };

/** A message that can be put away until the link is shown anew. */
export function Dismissable({ linkId, messageCode, children }: DismissableProps) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const [isShown, setIsShown] = useState(true);
  if (!isShown) return null;
  return (
    <>
      <Pressable
        testID={`dismiss-${messageCode}-${linkId}`}
        accessibilityRole="button"
        accessibilityLabel={t('Global:close')}
        hitSlop={8}
        onPress={() => setIsShown(false)}
        style={styles.close}
      >
        <Icon name="close" size={20} color={ThemedColors.iconOnLightBackground} />
      </Pressable>
      {children}
    </>
  );
}

const themedStyles = ThemedStyleSheet.create({
  box: { flexDirection: 'row', marginTop: Spacing.SM, borderRadius: BorderRadiuses.SM },
  text: { flexShrink: 1 },
  close: { alignItems: 'center', justifyContent: 'center', alignSelf: 'flex-end', width: 28, height: 28 },
  ERROR: { backgroundColor: ThemedColors.alertNegativeContainer },
  WARNING: { backgroundColor: ThemedColors.alertWarningContainer },
  INFO: { backgroundColor: ThemedColors.alertNeutralContainer },
});
