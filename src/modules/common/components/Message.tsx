import { StyleSheet, Text, View } from 'react-native';
import { MessageCode } from '@/api/generated/enumerations';
import { TouchableOpacity } from '@/platform/TouchableOpacity';
import { Linking } from '@/services/Linking';
import { Colors } from '@/theme/Colors';
import { FontFamily } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ADMIN_SETTINGS_PAGE, SNAPCHAT_HELP_LINK } from '../helpLinks';

type Props = {
  code?: string;
  /** Text between <u> and </u> is underlined like a link, but the whole message is the press target. */
  message?: string;
  heading?: string;
  textSize?: number;
};

const urlByCode: Readonly<Record<string, string>> = {
  [MessageCode.UnhealthyServiceIntegration]: ADMIN_SETTINGS_PAGE,
  [MessageCode.IncompleteSnapchatLink]: SNAPCHAT_HELP_LINK,
};

/**
 * A server message about a link. The text is always dark: callers put it on a light background in both color schemes.
 */
export function Message({ code = '', message = '', heading = '', textSize }: Props) {
  const url = urlByCode[code];
  const content = (
    <View style={styles.box}>
      {heading !== '' && <Text style={styles.heading}>{heading}</Text>}
      <Text testID="message-style-text" style={[styles.message, { fontSize: textSize }]}>
        {withUnderlines(message)}
      </Text>
    </View>
  );
  if (!url) return content;
  return (
    <TouchableOpacity testID="message-container-touchable" role="link" onPress={() => Linking.openURL(url)}>
      {content}
    </TouchableOpacity>
  );
}

/** Only <u> is parsed; other tags render as plain text. */
function withUnderlines(message: string) {
  return message.split(/<u>(.*?)<\/u>/s).map((text, index) =>
    index % 2 === 0 ? (
      text
    ) : (
      <Text key={index} style={styles.underlined}>
        {text}
      </Text>
    ),
  );
}

const styles = StyleSheet.create({
  box: { padding: Spacing.SM, borderRadius: BorderRadiuses.SM },
  heading: { fontFamily: FontFamily.Bold, color: Colors.Black, marginBottom: Spacing.XXS },
  message: { fontFamily: FontFamily.Medium, color: Colors.Black },
  underlined: { textDecorationLine: 'underline' },
});
