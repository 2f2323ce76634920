/*
 * Renders one translated message with the alert role, so that screen readers can announce it, and
 * an anchor in it that opens the appeals link. The anchor gets the same style as the text around
 * it, so both have the error colour.
 */
import { Text } from 'react-native';
import { appLinks } from '@/core/settings/appLinks';
import { RichText } from '@/i18n/RichText';
import { Anchor } from '@/modules/common';
import { Linking } from '@/services/Linking';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** Says that the service refuses a URL, and where to appeal. */
export function UnsafeUrlErrorMessage() {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <Text role="alert" style={styles.text}>
      <RichText
        text="Shop:invalidUrl.unsafeUrlMessage"
        components={{ 1: <Anchor onPress={() => Linking.openURL(appLinks.APPEALS)} style={styles.text} /> }}
      />
    </Text>
  );
}

const themedStyles = ThemedStyleSheet.create({ text: { ...ThemedFonts.P2, color: ThemedColors.textError } });
