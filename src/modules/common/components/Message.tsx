import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { MessageCode } from '@/api/generated/enumerations';
import { Linking } from '@/services/Linking';
import { Colors } from '@/theme/Colors';
import { FontFamily } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ADMIN_SETTINGS_PAGE, SNAPCHAT_HELP_LINK } from '../helpLinks';

type Props = {
  code?: string;
  /** Words between <u> and </u> are underlined: they invite a tap on the whole block. */
  message?: string;
  heading?: string;
  textSize?: number;
};

const pageOfCode: Readonly<Record<string, string>> = {
  [MessageCode.UnhealthyServiceIntegration]: ADMIN_SETTINGS_PAGE,
  [MessageCode.IncompleteSnapchatLink]: SNAPCHAT_HELP_LINK,
};

/** What the service says about a link. Its texts stay dark: the caller lays them on a pale box in both schemes. */
export function Message({ code = '', message = '', heading = '', textSize }: Props) {
  const page = pageOfCode[code];
  const texts = (
    <View style={styles.box}>
      {heading !== '' && <Text style={styles.heading}>{heading}</Text>}
      <Text testID="message-style-text" style={[styles.message, { fontSize: textSize }]}>
        {withUnderlines(message)}
      </Text>
    </View>
  );
  if (!page) return texts;
  return (
    <TouchableOpacity
      testID="message-container-touchable"
      accessibilityRole="link"
      onPress={() => Linking.openURL(page)}
    >
      {texts}
    </TouchableOpacity>
  );
}

/** Any other tag is text like the rest. */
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
